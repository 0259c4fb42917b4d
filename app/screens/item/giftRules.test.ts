import type { Product, ProductRequest, RequestStatus, UserSummary } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { footerOf, obstacleOf } from './giftRules';

const me = { id: 1, anonymous: false, canRequest: true };
const owner = { id: 2, activeRecently: true } as UserSummary;
const mine = { user: { id: 1 } as UserSummary };
const request = (status: RequestStatus) => ({ id: 9, status }) as ProductRequest;
const gift = (changes: Partial<Product>) => ({
  user: owner,
  status: PRODUCT.OPEN,
  requestCount: 0,
  openForRequests: true,
  overRequested: false,
  available_at: '01/06/2026 10:00',
  myRequest: null,
  primaryRequest: null,
  ...changes,
});

test.each<[string, Partial<Product>, string[] | undefined]>([
  ['open', {}, ['mayRequest']],
  ['closed', { openForRequests: false }, undefined],
  ['asked for', { myRequest: request('requested') }, ['tracked']],
  ['promised to the member', { myRequest: request('accepted') }, ['tracked']],
  ['refused to the member', { myRequest: request('rejected') }, ['mayRequest']],
  ['given to another after all', { myRequest: request('closed') }, ['tracked']],
  ['of the member, unasked', mine, undefined],
  ['of the member, wanted by three', { ...mine, requestCount: 3 }, ['interested']],
  [
    'of the member, promised',
    { ...mine, requestCount: 3, primaryRequest: request('accepted') },
    ['tracked', 'interested'],
  ],
  [
    'of the member, offered for a wish',
    { ...mine, requestCount: 3, status: PRODUCT.OFFERED, wish: { id: 5 } },
    ['offered'],
  ],
])('the foot of a gift %s', (_, changes, parts) => {
  const foot = footerOf(gift(changes), me);
  const shown = foot && Object.entries(foot).flatMap(([name, part]) => (part ? name : []));
  expect(shown).toEqual(parts);
});

describe('what stands before a request', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 1, 9, 1) }));
  afterEach(() => jest.useRealTimers());

  const inactive = { user: { ...owner, activeRecently: false } };
  test.each<[string | undefined, Partial<Product>, Partial<typeof me>]>([
    // 59 minutes are no whole hour.
    [undefined, {}, {}],
    ['newGift', { available_at: '01/06/2026 10:01' }, {}],
    ['inactiveOwner', { ...inactive, available_at: '01/06/2026 10:01' }, {}],
    ['overRequested', { ...inactive, overRequested: true }, {}],
    ['tooManyGifts', { overRequested: true }, { canRequest: false }],
    ['anonymous', {}, { canRequest: false, anonymous: true }],
  ])('%s', (name, changes, member) => {
    expect(obstacleOf(gift(changes), { ...me, ...member })?.name).toBe(name);
  });
});
