import type { ActivityItem } from '../../core/records';
import { targetOf } from './chatLists';

test.each<[Partial<ActivityItem>, 'Products' | 'Wishes', string]>([
  [{ primaryRequestStatus: 'requested' }, 'Products', 'RequestList'],
  [{ primaryRequestStatus: 'completed' }, 'Products', 'Chat'],
  [{ primaryRequestStatus: 'completed', multiple: true }, 'Products', 'RequestList'],
  [{ type: 'wish', activeRequests: 2 }, 'Wishes', 'OffersList'],
  [{ type: 'wish', activeRequests: 1 }, 'Wishes', 'Chat'],
  // A gift of somebody else's that the member has asked for
  [{ type: 'product', activeRequests: 2 }, 'Wishes', 'Chat'],
])('%j among %s opens the route %s', (item, side, route) => {
  expect(targetOf(item as ActivityItem, side)).toBe(route);
});
