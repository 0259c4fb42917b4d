/*
 * Keeps two lists of groups with a cursor each: the member's own and those of the finder. Most
 * changes name a `tab`, from which `listOf` and `cursorOf` pick the list and the cursor to
 * rewrite. Rows and cursors change through separate actions, so loading a page takes both `set` or
 * `add` and `updatePagination`. Joining, leaving and the like are commands, whose outcome reaches
 * the lists through `setStatus`, `remove` or `addOrReplace`.
 */
import { defineSlice } from '../core/kit/slice';
import { DEFAULT_PAGINATION, type Pagination } from '../core/pagination';
import { type Group, type Id, sameId } from '../core/records';
import { addOrReplace } from './shared/lists';

/** A group as lists show it. */
export interface GroupItem
  extends Pick<Group, 'id' | 'name' | 'isMine' | 'admin' | 'private' | 'idSlug'> {
  /** The address of its picture. */
  image?: string;
  /** Empty once an invitation was rejected. */
  status?: Group['status'] | '';
}

/** The member's groups, and those found or suggested. */
interface GroupsState {
  /**
   * `addOrReplace` writes to this list whatever the tab, as its action carries none.
   */
  groups: GroupItem[];
  pagination: Pagination;
  groupsFinder: GroupItem[];
  paginationFinder: Pagination;
  /** The heading of the suggestions. */
  suggestionsText?: string;
  /** How many there are on the whole service. */
  yorbelGroupsCount: number;
  /**
   * Common to both lists, unlike the cursors, so it doesn't tell which of them is loading.
   */
  isFetching: boolean;
  isFetchingMore: boolean;
}
const initialState: GroupsState = {
  groups: [],
  pagination: DEFAULT_PAGINATION,
  groupsFinder: [],
  paginationFinder: DEFAULT_PAGINATION,
  yorbelGroupsCount: 0,
  isFetching: false,
  isFetchingMore: false,
};

/** "groups" are the member's own; anything else stands for the finder. */
type Tab = string | undefined;
/**
 * An action without a tab lands in the finder, so a change to the member's own groups has to say
 * "groups".
 */
const listOf = (tab: Tab) => (tab === 'groups' ? 'groups' : 'groupsFinder');
/**
 * Must split the tabs just as `listOf` does, or rows would go to one list and their page to the
 * other.
 */
export const cursorOf = (tab: Tab) => (tab === 'groups' ? 'pagination' : 'paginationFinder');

/**
 * Copies the matching group and keeps the other objects as they are; if no id matches, the result
 * is a new array with the same groups.
 */
const withStatus = (list: GroupItem[], id: Id, status: GroupItem['status']) =>
  list.map((group) => (sameId(group.id, id) ? { ...group, status } : group));

const slice = defineSlice('GROUPS_', initialState, ({ on, put, patch, command }) => {
  // `add` appends what it gets without looking for repeated ids, so pages that overlap would show
  // a group twice.
  const ofTab = (groups: GroupItem[], tab?: string) => ({ groups, tab });
  const search = command((searchTerm?: string, page?: number) => ({ searchTerm, page }));
  const ofGroup = (id: Id, tab?: string) => ({ id, tab });
  return {
    set: on(ofTab, (state, { groups, tab }) => ({ ...state, [listOf(tab)]: groups })),
    add: on(ofTab, (state, { groups, tab }) => ({
      ...state,
      [listOf(tab)]: [...state[listOf(tab)], ...groups],
    })),
    addOrReplace: on(
      (group: GroupItem) => ({ group }),
      (state, { group }) => ({ ...state, groups: addOrReplace(state.groups, group) }),
    ),
    setStatus: on(
      (id: Id, status: GroupItem['status'], tab?: string) => ({ id, status, tab }),
      (state, { id, status, tab }) => ({
        ...state,
        [listOf(tab)]: withStatus(state[listOf(tab)], id, status),
      }),
    ),
    // The finder keeps the card of a public group, which then offers to join again.
    remove: on(ofGroup, (state, { id, tab }) => {
      const list = listOf(tab);
      // Keeps every other group, and the matching one only if it is public and in the finder.
      // Removing public group 5 there leaves its card; removing it from "groups", or a private one
      // from either list, takes it out.
      const stays = (group: GroupItem) =>
        !sameId(group.id, id) || (list === 'groupsFinder' && !group.private);
      // The filter comes first, so the empty status reaches the matching card only if it has
      // stayed; with the card gone this step changes nothing.
      return { ...state, [list]: withStatus(state[list].filter(stays), id, '') };
    }),
    updatePagination: on(
      (pagination: Partial<Pagination>, tab?: string) => ({ pagination, tab }),
      (state, { pagination, tab }) => ({
        ...state,
        [cursorOf(tab)]: { ...state[cursorOf(tab)], ...pagination },
      }),
    ),
    setSuggestionsText: on(
      (text?: string) => ({ text }),
      (state, { text }) => ({ ...state, suggestionsText: text || undefined }),
    ),
    ...patch({ cleanSuggestionsText: { suggestionsText: undefined } }),
    setYorbelTotal: put('yorbelGroupsCount'),
    setFetching: put('isFetching'),
    clean: on(() => initialState),

    fetchMyGroups: search,
    search,
    suggestions: command(),
    accept: command(ofGroup),
    join: command(ofGroup),
    reject: command(ofGroup),
    quit: command(ofGroup),
  };
});
export const { types: GroupsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
