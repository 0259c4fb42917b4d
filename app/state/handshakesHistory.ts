import { defineSlice } from '../core/kit/slice';
import { type Id, type MonthlyExchangeCount, sameId } from '../core/records';
import { switches } from './shared/tableLines';

/** Completed exchanges by month, the latest first: a member's and those of the friends. */
const initialState = {
  /** Whose they are. */
  userId: null as Id | null,
  handshakes: [] as MonthlyExchangeCount[],
  groupshakes: [] as MonthlyExchangeCount[],
  isFetching: false,
  isFetchingLoadmore: false,
};

const slice = defineSlice('HANDSHAKES_HISTORY_', initialState, (kit) => {
  const reversed = (key: 'handshakes' | 'groupshakes') =>
    kit.on(
      (months: MonthlyExchangeCount[]) => ({ months }),
      (state, { months }) => ({ ...state, [key]: [...months].reverse() }),
    );
  const ofUser = kit.command((userId: Id) => ({ userId }));
  return {
    setUser: kit.on(
      (userId: Id) => ({ userId }),
      (state, { userId }) => (sameId(state.userId, userId) ? state : { ...initialState, userId }),
    ),
    setHandshakes: reversed('handshakes'),
    setGroupshakes: reversed('groupshakes'),
    clean: kit.on(() => initialState),
    getHandshakes: ofUser,
    getGroupshakes: ofUser,
    // Nothing sends these yet.
    ...switches(kit, 'Fetching'),
  };
});
export const { types: HandshakesHistoryTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
