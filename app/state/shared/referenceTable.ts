import { defineSlice } from '../../core/kit/slice';
import { noRows, type Rows } from '../../core/pagination';
import type { Id } from '../../core/records';
import { switches } from './tableLines';

/** The slice that holds one of the application's own tables. */
export function referenceTable<Row>(prefix: string) {
  const initialState = { ...(noRows as Rows<Row>), isFetching: false };
  return defineSlice(prefix, initialState, (kit) => ({
    set: kit.on(
      (ids: Id[], byId: Record<Id, Row>) => ({ ids, byId }),
      (state, { ids, byId }) => ({ ...state, ids, byId }),
    ),
    get: kit.command(),
    // Nothing sends these yet: the tables are there at once, and the same for every member.
    ...switches(kit, 'Fetching'),
    clean: kit.on(() => initialState),
  }));
}
