import { StyleSheet, View } from 'react-native';
import { RoundButton } from '../../components/basics/RoundButton';
import { Spacer } from '../../components/basics/Spacer';
import { StatusButton } from '../../components/basics/StatusButton';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { ItemCondition } from '../../components/items/ItemCondition';
import { ItemText } from '../../components/items/ItemText';
import { RequiredAddress } from '../../components/members/RequiredAddress';
import type { Product } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import products from '../../state/products';
import requests from '../../state/requests';
import { Metrics } from '../../theme/metrics';
import { GiftFooter } from './GiftFooter';
import { isArchivedUnasked, isOffered } from './giftRules';
import { ItemActions } from './ItemActions';
import { ItemFrame } from './ItemFrame';
import { ItemGallery } from './ItemGallery';
import { ItemPlace } from './ItemPlace';
import { idOf } from './itemRules';
import { gift } from './kinds';
import { useOfferChat } from './useOfferChat';

/** The page of a gift. */
export default function ProductScreen({ params }: ScreenProps<'Product'>) {
  const { product, refresh } = params;
  return (
    <ItemFrame
      key={idOf(product)}
      kind={gift}
      given={product}
      refresh={refresh}
      footer={(shown) => <GiftFooter gift={shown} />}
    >
      {(shown, mine) => <Gift gift={shown} mine={mine} refresh={refresh} />}
    </ItemFrame>
  );
}

interface GiftProps {
  gift: Product;
  mine: boolean;
  /** Reloads the list that the gift was opened from. */
  refresh?: () => void;
}

function Gift({ gift: item, mine, refresh }: GiftProps) {
  const isArchived = isArchivedUnasked(item);
  return (
    <>
      <Status gift={item} mine={mine} />
      <ItemGallery item={item} />
      {isArchived ? (
        <Spacer heightSpacing={1} />
      ) : (
        <ItemActions kind={gift} item={item}>
          {mine && item.multiple && <Unlist gift={item} refresh={refresh} />}
        </ItemActions>
      )}
      <ItemText {...item}>
        <ItemCondition gift={item} />
      </ItemText>
      {!mine && <CancelRequest gift={item} />}
      <ItemPlace item={item} mine={mine} />
    </>
  );
}

/** Where the gift stands, if it can't be had in the usual way. */
function Status({ gift: item, mine }: { gift: Product; mine: boolean }) {
  const openOfferChat = useOfferChat(item);
  if (isArchivedUnasked(item)) {
    return (
      <View style={styles.status}>
        <StatusButton text={trans('product.status.archive')} iconRight={null} />
      </View>
    );
  }
  if (!isOffered(item, mine)) return null;
  return (
    <View style={styles.status}>
      <RequiredAddress action={openOfferChat}>
        {(open) => <StatusButton text={trans('wish.offered')} fn={open} />}
      </RequiredAddress>
    </View>
  );
}

/** Takes a gift off the lists of which there is nothing left. */
function Unlist({ gift: { id }, refresh }: Pick<GiftProps, 'gift' | 'refresh'>) {
  const { back } = useNavigation();
  const ask = useQuestion();
  const [send, isBusy] = useCommand({ tells: true });
  async function unlist() {
    const question = {
      ...titled('product.unlistModal'),
      titleStyle: 'size22',
      okText: trans('product.unlistModal.btn'),
      hideCancel: true,
    };
    if ((await ask(question)) && (await send(products.unListProduct(id)))) {
      refresh?.();
      back();
    }
  }
  return (
    <RoundButton
      types="xsmall outline pb0"
      text={trans('product.unlist')}
      busy={isBusy}
      onPress={unlist}
    />
  );
}

function CancelRequest({ gift: { id, myRequest } }: { gift: Product }) {
  const ask = useQuestion();
  const [send, isCancelling] = useCommand({ tells: true });
  const [reload, isLoading] = useCommand();
  if (myRequest?.status !== 'requested') return null;
  const { id: requestId } = myRequest;
  async function cancel() {
    const isSure = await ask(modalCatalogue.PRODUCT_CANCEL_REQUEST);
    if (isSure && (await send(requests.reject(requestId)))) reload(products.getProduct(id));
  }
  return (
    <RoundButton
      types="outline small"
      text={trans('product.cancelRequest')}
      busy={isCancelling || isLoading}
      onPress={cancel}
    />
  );
}

const styles = StyleSheet.create({
  status: { paddingTop: Metrics.grid.baseSpacing },
});
