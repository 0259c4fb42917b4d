import type { RequestListEntry } from '../core/records';
import requests from '../state/requests';
import { normalize } from '../state/shared/normalizers';
import type { Side } from '../state/shared/requestLists';
import { type ChatList, requestsOnce, requestWorkers } from './shared/requestLists';
import { bind } from './shared/steps';

const listOf = (side: Side): ChatList<RequestListEntry> => ({
  slice: requests,
  side,
  ask: (api, query) =>
    api.productsRequests.list({ ...query, type: side === 'Wishes' ? 'WISHES' : 'PRODUCTS' }),
  read: (state) => ({
    pagination: state.requests[`pagination${side}`],
    count: state.requests[`ids${side}`].length,
  }),
  set(rows) {
    const { ids, byId } = normalize(rows);
    return requests[`set${side}`](ids, byId);
  },
  load(rows) {
    const { ids, byId } = normalize(rows);
    return requests[`load${side}`](ids, byId);
  },
});
/** The chats about the member's gifts, and those about the member's wishes. */
export const giftChats = listOf('Products');
export const wishChats = listOf('Wishes');

export const requestsWorkers = bind(requests, requestWorkers(requests, giftChats, wishChats), {
  once: requestsOnce,
});
