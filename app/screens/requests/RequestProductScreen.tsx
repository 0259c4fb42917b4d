import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { SText } from '../../components/basics/SText';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { TextArea } from '../../components/forms/TextArea';
import { analytics } from '../../core/analytics/analytics';
import type { InteractionButton } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { photoOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import { canPay } from './keyRules';
import { RequestHeader } from './RequestHeader';

const { giftProcess } = analytics.events;
const noMessage = {
  title: trans('product.request.errorModal'),
  text: trans('product.request.messageRequired'),
  button: trans('product.request.ok'),
};

/** Tells what a gift costs and asks the member why they want it. */
export default function RequestProductScreen({ params }: ScreenProps<'RequestProduct'>) {
  const dispatch = useDispatch();
  const { navigate, back } = useNavigation();
  const { product, isWish = false, fromOfferHandler } = params;
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [message, setMessage] = useState('');
  const hasPoints = canPay(product, me, isWish);

  function goOn() {
    if (!message) return dispatch(global.error(noMessage));
    const request = { message, id: product.id, points: isWish ? 0 : product.requiredPoints };
    if (fromOfferHandler) return fromOfferHandler(request);
    analytics.trackEvent(giftProcess.clickPreviewRequest);
    navigate('RequestPreview', { action: { itsMe: true, ...request } });
  }
  function getPoints() {
    analytics.trackEvent(giftProcess.getPoints);
    navigate('GetPoints');
  }
  const button: InteractionButton = hasPoints
    ? { type: 'red', text: trans('product.request.continue'), onPress: goOn }
    : { type: 'white', text: trans('product.request.howToGetPoints'), onPress: getPoints };
  return (
    <InteractionContainer
      {...interactions.INTERACTION_REQUEST(
        { ...product, photo: photoOf(product)?.thumbnail.url },
        hasPoints,
        isWish,
      )}
      onClickBacker={back}
      headerComponent={<RequestHeader gift={product} isWish={isWish} />}
      contentComponent={
        hasPoints && <RequestContent name={product.user.name} onChangeText={setMessage} />
      }
      buttons={[button]}
    />
  );
}

interface ContentProps {
  /** Of the gift's owner. */
  name: string;
  onChangeText: (text: string) => void;
}
function RequestContent({ name, onChangeText }: ContentProps) {
  const question = trans('product.request.whyYouNeed', { name });
  return (
    <Box types="pl-spacing pr-spacing">
      <SText cls="bold">{question}</SText>
      <TextArea
        aria-label={question}
        maxLength={320}
        onChangeText={onChangeText}
        textAreaContainerStyle={styles.field}
      />
    </Box>
  );
}

const styles = StyleSheet.create({ field: { borderRadius: 8, backgroundColor: 'white' } });
