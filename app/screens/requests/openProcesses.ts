import type { IconName } from '../../assets/glyphs';
import type { ProductSummary } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { Colors } from '../../theme/colors';

/** Nobody has answered yet, or the member has something to do; earlier than that there is no mark. */
export function markOf(status: number, isMine: boolean): [IconName, string] | undefined {
  const start = isMine ? PRODUCT.OPEN : PRODUCT.REQUESTED;
  if (status === start) return ['clock', Colors.black];
  return status > start ? ['error-full-circle', Colors.red] : undefined;
}

/** How many ask for a gift of the member's, until one of them gets it. */
export const requestsOf = ({ status, requestCount }: ProductSummary) =>
  status <= PRODUCT.REQUESTED ? requestCount || 1 : undefined;
