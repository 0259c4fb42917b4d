import { useCommand } from '../../components/basics/useCommand';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { analytics } from '../../core/analytics/analytics';
import type { InteractionButton } from '../../core/dialogs/dialog';
import { photoOf } from '../../core/pictures';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { useSelector } from '../../state/hooks';
import products from '../../state/products';
import { canPay } from './keyRules';
import { RequestHeader } from './RequestHeader';
import { useMessage } from './useMessage';

const { giftProcess } = analytics.events;

/** Tells what a gift costs and asks the member why they want it. */
export default function RequestProductScreen({ params }: ScreenProps<'RequestProduct'>) {
  const { navigate, back } = useNavigation();
  const { product, isWish = false, onRequested } = params;
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const [send] = useCommand({ tells: true });
  const hasPoints = canPay(product, me, isWish);
  const { id, user, requiredPoints } = product;
  const { field, goOn } = useMessage(
    'product',
    id,
    trans('product.request.whyYouNeed', { name: user.name }),
  );

  async function request(message: string) {
    const points = isWish ? 0 : requiredPoints;
    if (onRequested) {
      const chatId = await send(products.request(id, message, points));
      if (chatId !== false) onRequested(chatId);
      return;
    }
    analytics.trackEvent(giftProcess.clickPreviewRequest);
    navigate('RequestPreview', { action: { message, id, points } });
  }
  function getPoints() {
    analytics.trackEvent(giftProcess.getPoints);
    navigate('GetPoints');
  }
  const button: InteractionButton = hasPoints
    ? { type: 'red', text: trans('product.request.continue'), onPress: () => goOn(request) }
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
      contentComponent={hasPoints && field}
      buttons={[button]}
    />
  );
}
