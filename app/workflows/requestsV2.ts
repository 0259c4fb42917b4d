import type { ActivityItem } from '../core/records';
import requestsV2 from '../state/requestsV2';
import type { Side } from '../state/shared/requestLists';
import { type ChatList, requestsOnce, requestWorkers } from './shared/requestLists';
import { bind } from './shared/steps';

const listOf = (side: Side): ChatList<ActivityItem> => ({
  slice: requestsV2,
  side,
  ask: ({ productsRequests }, query) =>
    side === 'Wishes'
      ? productsRequests.listWishes({ ...query, type: 'WISHES' })
      : productsRequests.listProducts({ ...query, type: 'PRODUCTS' }),
  read: ({ requestsV2: lists }) => ({
    pagination: lists[`pagination${side}`],
    count: (side === 'Wishes' ? lists.wishes : lists.products).length,
  }),
  set: requestsV2[`set${side}`],
  load: requestsV2[`load${side}`],
});
/** The member's gifts in process, and the wishes, each with its chats. */
export const giftsInProcess = listOf('Products');
export const wishesInProcess = listOf('Wishes');

export const requestsV2Workers = bind(
  requestsV2,
  requestWorkers(requestsV2, giftsInProcess, wishesInProcess),
  { once: requestsOnce },
);
