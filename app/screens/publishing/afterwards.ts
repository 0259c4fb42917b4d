import type { UnknownAction } from '@reduxjs/toolkit';
import { filled } from '../../core/dialogs/dialog';
import global from '../../core/global';
import { navigate } from '../../core/navigator/navigator';
import type { Ref } from '../../core/navigator/params';
import { photosOf } from '../../core/pictures';
import type { Product, Wish } from '../../core/records';
import { interactions } from '../../state/dialogs/interactions';
import navigation from '../../state/navigation';

const share = (item: Product | Wish) => {
  const page = 'title' in item ? 'INTERACTION_SHARE_WISH' : 'INTERACTION_SHARE_GIFT';
  return global.modalRequest(filled(interactions[page](), () => import('./SharePage'), { item }));
};

/** Where a published gift leads: to the wish that it answers, if there is one. */
export const afterGift = (gift: Product, isTold: boolean, wish?: Ref): UnknownAction[] => [
  ...(wish && !isTold ? [] : [share(gift)]),
  wish
    ? navigate('OfferProduct', { wish, gift })
    : gift.isFirstProduct
      ? navigate('WizardPublishProductSuccess', { product: gift })
      : navigation.product({ product: gift }),
];

/** Where a published wish leads: its page lies below what is to be done first. */
export function afterWish(wish: Wish): UnknownAction[] {
  const match = wish.matches ? wish.match : undefined;
  const page = interactions.INTERACTION_WISH_MATCH(match && photosOf(match)[0]?.thumbnail.url);
  return [
    match
      ? global.modalRequest(filled(page, () => import('./MatchPage'), { wish, match }))
      : share(wish),
    navigation.wish({ wish }),
  ];
}
