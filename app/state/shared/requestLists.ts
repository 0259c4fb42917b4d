import type { Kit } from '../../core/kit/slice';
import { firstPage, type PagePagination } from '../../core/pagination';
import type { Id, ProblemReport, ProductRequest, RejectData } from '../../core/records';
import { merge, suffixed, switches } from './tableLines';

/**
 * What the older and the newer chat lists share. Each has a side for the member's gifts, "products",
 * and one for the member's wishes, with requests on the one and offers on the other.
 */
export const initialLists = {
  paginationProducts: firstPage(12),
  paginationWishes: firstPage(12),
  isProductsFetching: true,
  isProductsFetchingLoadmore: false,
  isWishesFetching: true,
  isWishesFetchingLoadmore: false,

  /** The one loaded last. */
  request: null as ProductRequest | null,
  /** What the member still has to rate. */
  pendings: [] as ProductRequest[],
  /** The gifts to be shipped. */
  shippingRequests: [] as Id[],
  isFetching: false,
  isSending: false,
};
type Lists = typeof initialLists;

export type Side = 'Products' | 'Wishes';

/** How the cursor of a side moves. */
function cursorOf<State extends Lists, Name extends Side>({ on, command }: Kit<State>, side: Name) {
  const key = `pagination${side}` as const;
  const move = (state: State, change: Partial<PagePagination>) => ({
    ...state,
    [key]: { ...state[key], ...change },
  });
  return suffixed(side, {
    incrementPage: on((state) => move(state, { page: state[key].page + 1 })),
    setNoMore: on(
      (noMore: boolean) => ({ noMore }),
      (state, { noMore }) => move(state, { noMore }),
    ),
    list: command(),
    loadMore: command(),
    // Nothing sends this one yet.
    cleanPagination: on((state) => move(state, initialLists[key])),
  });
}

const ofRequest = (requestId: Id) => ({ requestId });
const ofProduct = (productId: Id) => ({ productId });

export const requestLists = <State extends Lists>(kit: Kit<State>, initialState: State) => {
  const { on, put, patch, command } = kit;
  const restartWith = (side: Side) =>
    on(
      (perPage: number) => ({ perPage }),
      (state, { perPage }) => ({ ...state, [`pagination${side}`]: firstPage(perPage) }),
    );
  return {
    clean: on(() => initialState),
    ...cursorOf(kit, 'Products'),
    ...cursorOf(kit, 'Wishes'),
    setProductsPerPage: restartWith('Products'),
    setWishesPerPage: restartWith('Wishes'),
    setFetching: put('isFetching'),
    setProductsFetching: put('isProductsFetching', 'isFetching'),
    setProductsFetchingLoadmore: put('isProductsFetchingLoadmore', 'isFetching'),
    setWishesFetching: put('isWishesFetching', 'isFetching'),
    setWishesFetchingLoadmore: put('isWishesFetchingLoadmore', 'isFetching'),
    ...switches(kit, 'Sending'),

    setRequest: put('request'),
    updateRequest: merge(kit, 'request'),
    ...patch({ cleanRequest: { request: null } as Partial<State> }),
    setPendings: put('pendings', 'requests'),
    setShipping: on(ofProduct, (state, { productId }) => ({
      ...state,
      shippingRequests: [...state.shippingRequests, productId],
    })),

    seen: command(ofRequest),
    accept: command((requestId: Id, data?: { productId?: Id; wishId?: Id }) => ({
      requestId,
      data,
    })),
    reject: command((requestId: Id, data?: RejectData) => ({ requestId, data })),
    confirm: command(ofRequest),
    showPending: command((request: ProductRequest) => ({ request })),
    requestShipping: command(ofProduct),
    reportProblem: command((requestId: Id, params: ProblemReport) => ({ requestId, params })),

    // Nothing sends these yet, nor is there a worker for the last one.
    get: command(ofRequest),
    check: command(ofRequest),
    deleteRequest: command(ofRequest),
  };
};
