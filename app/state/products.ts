import { defineSlice } from '../core/kit/slice';
import { noPages, without } from '../core/pagination';
import {
  type Id,
  type Presence,
  type Product,
  type ProductRequest,
  type ProductSummary,
  sameId,
} from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';
import { merge, switches } from './shared/tableLines';

/** The gifts near the member, and the one that is open with its requests. */
interface ProductsState extends PagedList<ProductSummary> {
  product: Product | null;
  /** What the owners of the gifts opened last see. */
  requests: ProductRequest[];
  /** The text being written to tell that the open gift lacks something. */
  flagAsIncomplete: { message: string };
  isRequestsFetching: boolean;
}
const initialState: ProductsState = {
  ...emptyList(20),
  product: null,
  requests: [],
  flagAsIncomplete: { message: '' },
  isRequestsFetching: false,
};

const ofProduct = (productId: Id) => ({ productId });
const withMessage = (productId: Id, message: string) => ({ productId, message });

const slice = defineSlice('PRODUCTS_', initialState, (kit) => {
  const { on, put, patch, command, asking } = kit;
  return {
    // Nothing loads this list yet: the feeds show what a search has found.
    ...pagedList(kit, initialState),
    ...switches(kit, 'RequestsFetching'),
    setRequests: put('requests'),
    setProduct: put('product'),
    updateProduct: merge(kit, 'product'),
    /** Drops the open gift, unless another one has been opened since. */
    cleanProduct: on(ofProduct, (state, { productId }) =>
      sameId(state.product?.id, productId) ? { ...state, product: null } : state,
    ),
    setProductBlockedRequests: on(
      (blockedRequests: boolean) => ({ blockedRequests }),
      (state, change) => ({ ...state, product: { ...state.product, ...change } as Product }),
    ),
    removeProduct: on(ofProduct, (state, { productId }) => ({
      ...state,
      ids: without(state.ids, productId),
    })),
    ...patch({ cleanFlagAsIncomplete: { flagAsIncomplete: initialState.flagAsIncomplete } }),

    getProduct: asking<Presence>()((productId: Id, isIdSlug?: boolean) => ({
      productId,
      isIdSlug,
    })),
    getRequests: command(ofProduct),
    /** Gives the id of the new chat. */
    request: asking<Id>()((productId: Id, message: string, bid: number) => ({
      productId,
      message,
      bid,
    })),
    updateBlockedRequests: command((blockedRequests: boolean) => ({ blockedRequests })),
    approveAllRequests: command(ofProduct),
    toggleLike: command(ofProduct),
    report: command(withMessage),
    unListProduct: command(ofProduct),
    reactivate: command(ofProduct),
    delete: command(ofProduct),

    // Nothing sends these yet, nor is there a worker for the last one.
    ...patch({ cleanProducts: noPages(20), cleanRequests: { requests: [] } }),
    updateFlagAsIncomplete: on(
      (message: string) => ({ message }),
      (state, flagAsIncomplete) => ({ ...state, flagAsIncomplete }),
    ),
    flagAsIncomplete: command(withMessage),
    privatize: command((productId: Id, value: boolean) => ({ productId, value })),
    republish: command(ofProduct),
    reactivateAll: command(),
    cancelRequest: command(ofProduct),
  };
});
export const { types: ProductsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
