import { defineSlice } from '../core/kit/slice';
import { noPages } from '../core/pagination';
import {
  type Id,
  type Presence,
  type ProductRequest,
  sameId,
  type Wish,
  type WishSummary,
} from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';
import { merge } from './shared/tableLines';

/** The wishes near the member, and the one that is open with its offers. */
interface WishesState extends PagedList<WishSummary> {
  wish: Wish | null;
  /** What the owners of the wishes opened last see. */
  offers: ProductRequest[];
  /** The offer being prepared: which of the member's gifts for which wish. */
  offer: { wishId: Id | null; productId: Id | null; message: string };
}
const initialState: WishesState = {
  ...emptyList(20),
  wish: null,
  offers: [],
  offer: { wishId: null, productId: null, message: '' },
};

const ofWish = (wishId: Id) => ({ wishId });

const slice = defineSlice('WISHES_', initialState, (kit) => {
  const { on, put, patch, command, asking } = kit;
  return {
    // Nothing loads this list yet: the feeds show what a search has found.
    ...pagedList(kit, initialState),
    setWish: put('wish'),
    updateWish: merge(kit, 'wish'),
    /** Drops the open wish, unless another one has been opened since. */
    cleanWish: on(ofWish, (state, { wishId }) =>
      sameId(state.wish?.id, wishId) ? { ...state, wish: null } : state,
    ),
    setOffers: put('offers'),
    setOffer: merge(kit, 'offer'),
    ...patch({ cleanOffer: { offer: initialState.offer } }),

    getWish: asking<Presence>()((wishId: Id, isIdSlug?: boolean) => ({ wishId, isIdSlug })),
    getOffers: command(ofWish),
    /** Gives the id of the new chat. */
    offer: asking<Id>()((wishId: Id, productId: Id, message: string) => ({
      wishId,
      productId,
      message,
    })),
    toggleLike: command(ofWish),
    report: command((wishId: Id, message: string) => ({ wishId, message })),
    unList: command(ofWish),
    reactivate: command(ofWish),
    delete: command(ofWish),

    // Nothing sends these yet.
    ...patch({ cleanWishes: noPages(20), cleanOffers: { offers: [] } }),
    privatize: command((wishId: Id, value: boolean) => ({ wishId, value })),
    repost: command(ofWish),
    reactivateAll: command(),
  };
});
export const { types: WishesTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
