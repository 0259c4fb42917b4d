import type { Rows } from '../core/pagination';
import type { Id } from '../core/records';

/** A list as ids in its order and a record for each; rows of one id become one record. */
export function normalize<Row extends { id: Id }>(list: Row[]): Rows<Row> {
  const rows = list.filter(({ id }) => id != null);
  const byId: Record<Id, Row> = {};
  for (const row of rows) byId[row.id] = { ...byId[row.id], ...row };
  return { ids: rows.map(({ id }) => id), byId };
}

export {
  normalize as normalizeAddresses,
  normalize as normalizeCategories,
  normalize as normalizeChats,
  normalize as normalizeConditions,
  normalize as normalizeFriends,
  normalize as normalizeHandshakes,
  normalize as normalizeMessages,
  normalize as normalizeNotificationSettings,
  normalize as normalizeNotifications,
  normalize as normalizeRequests,
  normalize as normalizeState,
  normalize as normalizeSummaryProducts,
  normalize as normalizeSummaryWishes,
};

/** The first name. */
export const normalizeName = (name: string) => name.replace(/ .*/s, '');
