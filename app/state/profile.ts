import { defineSlice } from '../core/kit/slice';
import { noRows, type Rows, updateRow } from '../core/pagination';
import type { Id, ItemsSummary, ProblemReport, UserProfile } from '../core/records';
import { switches } from './shared/tableLines';

/** The other members whose profiles were opened. */
interface ProfileState extends Rows<UserProfile> {
  isFetching: boolean;
  isRefreshing: boolean;
  /** Where a visitor wanted to go before signing in, and what it opens with. */
  registerRoute: string | null;
  registerParams?: object;
  /** Of the member whose lists were loaded last. */
  summary?: ItemsSummary;
}
const initialState: ProfileState = {
  ...noRows,
  isFetching: false,
  isRefreshing: false,
  registerRoute: null,
};

/** From a chat, the profile isn't loaded again. */
type BlockedFrom = { from?: 'chat'; chatId?: Id };

const slice = defineSlice('PROFILE_', initialState, (kit) => {
  const { on, put, patch, command, asking } = kit;
  const block = command((profileId: Id, params?: BlockedFrom) => ({ profileId, params }));
  return {
    set: on(
      (profile: UserProfile) => ({ profile }),
      (state, { profile }) => ({
        ...state,
        ids: [...new Set([...state.ids, profile.id])],
        byId: { ...state.byId, [profile.id]: profile },
      }),
    ),
    update: on(
      (profile: Partial<UserProfile> & { id: Id }) => ({ profile }),
      (state, { profile }) => ({ ...state, byId: updateRow(state.byId, profile.id, profile) }),
    ),
    ...switches(kit, 'Fetching', 'Refreshing'),
    setSummary: put('summary'),
    setRegisterRoutename: on(
      (registerRoute: string, registerParams?: object) => ({ registerRoute, registerParams }),
      (state, { registerRoute, registerParams }) => ({ ...state, registerRoute, registerParams }),
    ),
    ...patch({ unsetRegisterRoutename: { registerRoute: null, registerParams: undefined } }),
    clean: on(() => initialState),

    register: command((routeName: string) => ({ routeName })),
    /** Gives the member's id, which a link doesn't know; null if there is no such member. */
    get: asking<Id | null>()((profileId: Id, isUsername?: boolean) => ({ profileId, isUsername })),
    refresh: command((profileId: Id) => ({ profileId })),
    follow: command((profileId: Id, reason?: string) => ({ profileId, reason })),
    reportProblem: command((profileId: Id, params: ProblemReport) => ({ profileId, params })),
    block,
    unblock: block,
    /** `points` as typed. */
    givePoints: command((profileId: Id, points: string) => ({ profileId, points })),

    // Nothing sends this one yet.
    report: command((profileId: Id, message: string) => ({ profileId, message })),
  };
});
export const { types: ProfileTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
