import type { Rows } from '../../core/pagination';
import type { Id } from '../../core/records';

/** A list as ids in its order and a record for each; rows of one id become one record. */
export function normalize<Row extends { id: Id }>(list: Row[]): Rows<Row> {
  const rows = list.filter(({ id }) => id != null);
  const byId: Record<Id, Row> = {};
  for (const row of rows) byId[row.id] = { ...byId[row.id], ...row };
  return { ids: rows.map(({ id }) => id), byId };
}

/** The first name. Nothing shows it yet. */
export const normalizeName = (name: string) => name.replace(/ .*/s, '');
