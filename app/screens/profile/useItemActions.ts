import type { UnknownAction } from '@reduxjs/toolkit';
import { useQuestion } from '../../components/basics/useQuestion';
import type { ActivityItem } from '../../core/records';
import { useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import handshakes from '../../state/handshakes';
import { useSelector } from '../../state/hooks';
import { isGift, type ListOf, type Tool } from './activityRules';
import type { ItemActions } from './ItemRow';

interface Sending {
  send: (command: UnknownAction) => unknown;
  /** The command that deletes an item of the member's own, or puts an expired one back on offer. */
  change?: (tool: Exclude<Tool, 'edit'>, item: ActivityItem) => UnknownAction;
}

/** What the touches on a list of items do. */
export function useItemActions(
  { tab, filter, isMine }: ListOf,
  { send, change }: Sending,
): ItemActions {
  const { navigate, push } = useNavigation();
  const ask = useQuestion();
  const myId = useSelector(({ auth }) => auth.user?.id);
  return {
    open(item) {
      const { id, title, photo, handshakes: done } = item;
      if (filter === 'handshakes') {
        if (tab === 'gifts') send(handshakes.getGiftList(id, isMine, myId));
        else if (done?.receivedId) send(handshakes.get({ id: done.receivedId }, isMine, myId));
      } else if (isGift(item)) {
        push('Product', { product: { id, name: title, photo } });
      } else push('Wish', { wish: { id } });
    },
    openInterested(item) {
      if (tab === 'gifts') push('RequestList', { product: item });
      else push('OffersList', { wish: item, numOffers: item.numOffers });
    },
    async use(tool, item) {
      if (tool === 'edit') {
        if (isGift(item)) navigate('PublishProductIndex', { product: item });
        else navigate('PublishWishIndex', { product: item });
        return;
      }
      const { PROFILE_PRODUCT_DELETE, PROFILE_WISH_DELETE } = modalCatalogue;
      const question = isGift(item) ? PROFILE_PRODUCT_DELETE : PROFILE_WISH_DELETE;
      if (change && (tool === 'reactivate' || (await ask(question)))) send(change(tool, item));
    },
  };
}
