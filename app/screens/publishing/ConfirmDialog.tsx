import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { type TextKey, trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { useNavigation } from '../../navigation/screen';
import { Metrics } from '../../theme/metrics';

interface Props {
  visible: boolean;
  dismiss: () => void;
  isWish: boolean;
  onConfirm: () => void;
}

/** What a member agrees to before an item is published. */
export function ConfirmDialog({ visible, dismiss, isWish, onConfirm }: Props) {
  const { navigate } = useNavigation();
  const link = (text: TextKey, page: string) => (
    <SText
      cls="size12 accent"
      onPress={() => {
        dismiss();
        navigate('Webview', { url: getFullUrl(page, true), title: trans(text) });
      }}
    >
      {trans(text)}
    </SText>
  );
  return (
    <Modal
      visible={visible}
      dismiss={dismiss}
      image="reviewPictures"
      resizeMode="contain"
      imageStyle={{ height: Metrics.scale.horizontal(140), marginBottom: 10 }}
      title={trans('publish.publishModal.title')}
      titleStyle="size26 semibold"
      text={trans(isWish ? 'publish.publishModal.wish.text' : 'publish.publishModal.text')}
    >
      <RoundButton
        types="semibold small-padded"
        text={trans('publish.publishModal.btn')}
        onPress={onConfirm}
      />
      <SText cls="size12 secondary center">
        {trans('publish.publishModal.terms.one')}
        {link('publish.publishModal.terms.termsLink', 'terminos-de-uso')}
        {trans('publish.publishModal.terms.two')}
        {link('publish.publishModal.terms.privacyLink', 'politica-de-privacidad')}
      </SText>
    </Modal>
  );
}
