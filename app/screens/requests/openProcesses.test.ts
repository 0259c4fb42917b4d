import type { ProductSummary } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { markOf, requestsOf } from './openProcesses';

test.each([
  ['REJECTED', undefined, 2, undefined],
  ['OPEN', 'clock', 2, undefined],
  ['OFFERED', 'error-full-circle', 2, undefined],
  ['REQUESTED', 'error-full-circle', 2, 'clock'],
  ['ASSIGNED', 'error-full-circle', undefined, 'error-full-circle'],
] as const)(
  '%s: what a gift shows to its giver, and to who asks',
  (name, mine, requests, asked) => {
    const status = PRODUCT[name];
    expect(markOf(status, true)?.[0]).toBe(mine);
    expect(requestsOf({ status, requestCount: 2 } as ProductSummary)).toBe(requests);
    expect(markOf(status, false)?.[0]).toBe(asked);
  },
);
