import { defineSlice } from '../core/kit/slice';
import { appendRepeated } from '../core/pagination';
import type { UserSummary } from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';

/** The member among their friends, by completed exchanges, the best first. */
interface RankingState extends PagedList<UserSummary> {
  summary: { total: number; wishes: number; products: number };
}
const initialState: RankingState = {
  ...emptyList(10),
  summary: { total: 0, wishes: 0, products: 0 },
};

const slice = defineSlice('RANKING_', initialState, (kit) => ({
  ...pagedList(kit, initialState, appendRepeated),
  setSummary: kit.put('summary'),
  getSummary: kit.command(),
  // Nothing sends this one yet.
  cleanRanking: kit.on(({ summary }) => ({ ...initialState, summary })),
}));
export const { types: RankingTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
