import { useDispatch } from 'react-redux';
import type { ImageName } from '../../assets/images';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import profile from '../../state/profile';
import { Metrics } from '../../theme/metrics';
import { RoundButton } from '../basics/RoundButton';
import { InteractionContainer } from './InteractionContainer';
import { Modal } from './Modal';

type Invitation = { image: ImageName; texts: 'product' | 'wish' | 'other' };

/** What guests are told, by the route that they see it on. */
const invitations: Record<string, Invitation | undefined> = {
  PublishProductIndex: { image: 'tutorials.publish', texts: 'product' },
  PublishWishIndex: { image: 'tutorials.wish', texts: 'wish' },
  Product: { image: 'tutorials.publish', texts: 'other' },
  Wish: { image: 'tutorials.wish', texts: 'other' },
};
const anywhere: Invitation = { image: 'welcome', texts: 'other' };

interface Props {
  visible?: boolean;
  /** Closes the dialog; without it the invitation fills the screen. */
  dismiss?: () => void;
}

/** Stands in the place of what needs an account. */
export function Register({ visible, dismiss }: Props) {
  const dispatch = useDispatch();
  const route = useSelector(({ routeName }) => routeName.routeName);
  const { image, texts } = invitations[route] ?? anywhere;
  const { title, text } = titled(`register.${texts}`);
  const button = trans('register.button');
  const signUp = () => void dispatch(profile.register(route));
  if (!dismiss) {
    return (
      <InteractionContainer
        hideCircle
        headerStyle={{ marginTop: 30 }}
        contentImage={image}
        contentImageIsLocal
        contentTitle={title}
        text={text}
        buttons={[{ type: 'red', text: button, onPress: signUp }]}
      />
    );
  }
  return (
    <Modal
      visible={visible}
      dismiss={dismiss}
      image={image}
      resizeMode="contain"
      imageStyle={{ height: Metrics.screenWidth - Metrics.screenHeight / 4, marginBottom: 30 }}
      title={title}
      titleStyle="size20"
      text={text}
    >
      <RoundButton types="pb0" text={button} onPress={signUp} />
    </Modal>
  );
}
