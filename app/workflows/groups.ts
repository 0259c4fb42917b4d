/*
 * Loads the own groups and the finder, and lets the member join or leave a group. The lists share
 * load, which moves a tab's cursor, asks for a page and stores it, unless another search has taken
 * the tab over meanwhile. Two factories build the four membership workers: enter for accept and
 * join, leave for reject and quit. They change state after the back-end has agreed, and enter also
 * updates the open group and discover.
 */
import {
  DEFAULT_PAGINATION,
  extractListAndPaginationFromData,
  paginationError,
  paginationStartFetching,
} from '../core/pagination';
import { photoOf } from '../core/pictures';
import { type Group, type Id, type Page, sameId } from '../core/records';
import type { Api } from '../core/rest/api';
import type { ApiResponse } from '../core/rest/client';
import { titled } from '../core/texts/titled';
import { trans } from '../core/texts/trans';
import discover from '../state/discover';
import group from '../state/group';
import groups, { cursorOf, type GroupItem } from '../state/groups';
import myProfile from '../state/myProfile';
import { found, goneOr, NOT_FOUND, settle } from './shared/lostAnswers';
import { bind, busyWith, fail, type Steps } from './shared/steps';

/** A group as lists show it. */
export const itemOf = ({ image, ...fields }: Group): GroupItem => ({
  ...fields,
  image: photoOf({ photo: image })?.image.url,
});

type Tab = 'groups' | 'groupsFinder';
interface Search {
  searchTerm?: string;
  page?: number;
}

/** Loads a page of one of the two lists. Gives the answer, or false when it failed or came late. */
async function load<Answer extends Page<Group>>(
  { dispatch, getState, wait }: Steps,
  tab: Tab,
  { searchTerm, page = 1 }: Search,
  ask: (query: Search & { perPage: number }) => Promise<ApiResponse<Answer>>,
) {
  const { perPage } = DEFAULT_PAGINATION;
  // A function, because the cursor has to be read afresh after the request.
  const cursor = () => getState().groups[cursorOf(tab)];
  // Noted before the cursor moves: from page 2, a failed request for page 3 puts it back to 2.
  const before = cursor().page;
  const query = { searchTerm, page, perPage };
  dispatch(groups.updatePagination(paginationStartFetching(cursor(), query), tab));
  const { ok, data } = await wait(ask(query));
  // Searches and suggestions fill the same list.
  if (cursor().searchTerm !== searchTerm) return false;
  if (!ok || !data) {
    // The page that failed is the one to ask for again.
    dispatch(groups.updatePagination({ ...paginationError(cursor()), page: before }, tab));
    return false;
  }
  const { list, pagination } = extractListAndPaginationFromData(data, query);
  // Page 1 replaces the rows, later pages are added to them.
  dispatch((page > 1 ? groups.add : groups.set)(list.map(itemOf), tab));
  dispatch(groups.updatePagination(pagination, tab));
  return data;
}

async function find(steps: Steps, tab: Tab, search: Search, ask: Api['groups']['search']) {
  const data = await load(steps, tab, search, ask);
  if (data) steps.dispatch(groups.setYorbelTotal(data.yorbelGroupsCount ?? 0));
  return data;
}

/** The member's groups in the menu, one more or one less. */
function count({ dispatch, getState }: Steps, change: number) {
  // An unknown count starts from 0, and the result stays at 0 or above: 7 becomes 8 on joining,
  // while quitting at 0 leaves 0.
  const known = getState().myProfile.summary.groups ?? 0;
  dispatch(myProfile.setSummaryGroups(Math.max(0, known + change)));
}

interface Chosen {
  id: Id;
  tab?: string;
}

/** Takes the member into a group. */
export const joinGroup = (steps: Steps, id: Id, call: 'accept' | 'join' = 'join') =>
  settle(steps, steps.api.groups[call](id), () =>
    found(steps.api.groups.get(id), ({ status }) => status === 'accepted'),
  );

const enter =
  (call: 'accept' | 'join') =>
  async (steps: Steps, { id, tab }: Chosen) => {
    const { dispatch, getState } = steps;
    const { ok, status } = await joinGroup(steps, id, call);
    // Has to come before the test of ok, which would give a plain false and leave the row of a
    // missing group in the list.
    if (status === NOT_FOUND) {
      dispatch(groups.remove(id, tab));
      return fail(steps, { ...titled('groups.notFound'), button: trans('groups.notFound.ok') });
    }
    if (!ok) return false;
    dispatch(groups.setStatus(id, 'accepted', tab));
    // Read after the request, as another group may have been opened since.
    const { group: open, discover: feeds } = getState();
    if (sameId(open.data.id, id)) dispatch(group.setStatus('accepted'));
    if (sameId(feeds.group.group?.id, id)) dispatch(discover.setGroupStatus('accepted'));
    // Counted here and not in joinGroup, so whoever calls joinGroup directly gets neither this nor
    // the changes to the lists.
    count(steps, 1);
    return true;
  };

const leave =
  (call: 'reject' | 'quit') =>
  async (steps: Steps, { id, tab }: Chosen) => {
    const { api, dispatch } = steps;
    // A public group can still be read after leaving, so there the missing status is the proof.
    const { ok } = await settle(steps, api.groups[call](id), () =>
      // Who has left a private group finds nothing there.
      goneOr(api.groups.get(id), ({ status }) => !status),
    );
    if (!ok) return false;
    dispatch(groups.remove(id, tab));
    // Refusing an invitation changes no count, since it was added on entering and not on being
    // invited.
    if (call === 'quit') count(steps, -1);
    return true;
  };

export const groupsWorkers = bind(
  groups,
  {
    // Raises the busy flag of the slice, which the two workers for the finder don't.
    fetchMyGroups: (steps, search) =>
      busyWith(steps, groups.setFetching, () =>
        find(steps, 'groups', search, steps.api.groups.myGroups),
      ),
    search(steps, search) {
      // Cleared before the request, because the text goes with suggestions and the finder is about
      // to show results.
      steps.dispatch(groups.cleanSuggestionsText());
      return find(steps, 'groupsFinder', search, steps.api.groups.search);
    },
    async suggestions(steps) {
      const { api, dispatch } = steps;
      // The empty search leaves the term undefined, and the call itself takes no page.
      const data = await load(steps, 'groupsFinder', {}, () => api.groups.suggestions());
      if (data) dispatch(groups.setSuggestionsText(data.text));
      return data;
    },

    accept: enter('accept'),
    join: enter('join'),
    reject: leave('reject'),
    quit: leave('quit'),
  },
  { once: ['accept', 'join', 'reject', 'quit'] },
);
