import { defineSlice } from '../core/kit/slice';
import { type ActivityItem, type Id, type ItemsSummary, sameId } from '../core/records';

/** What one member's profile lists. */
export interface ProfileItems {
  /** By tab and filter: the same profile can lie open twice, each time with another list. */
  lists: Record<string, ActivityItem[]>;
  summary?: ItemsSummary;
  /** True until the first load has ended. */
  isFetching: boolean;
}
const noItems: ProfileItems = { lists: {}, isFetching: true };
const none: ActivityItem[] = [];
const nameOf = (itemsTab = 'gifts', filter = '') => `${itemsTab} ${filter}`;

const mapValues = <Value>(table: Record<Id, Value>, change: (value: Value) => Value) =>
  Object.fromEntries(Object.entries(table).map(([key, value]) => [key, change(value)]));

/** By member: profiles can lie open one over another. */
const initialState: Record<Id, ProfileItems> = {};
type ProfileItemsState = typeof initialState;

export const getProfileItems = (
  { profileItems }: { profileItems: ProfileItemsState },
  userId: Id,
) => profileItems[userId] ?? noItems;
export const getProfileList = (items: ProfileItems, itemsTab?: string, filter?: string) =>
  items.lists[nameOf(itemsTab, filter)] ?? none;

const slice = defineSlice('PROFILE_ITEMS_', initialState, ({ on, command }) => {
  const change = (state: ProfileItemsState, userId: Id, fields: Partial<ProfileItems>) => ({
    ...state,
    [userId]: { ...noItems, ...state[userId], ...fields },
  });
  const put = <Key extends keyof ProfileItems>(key: Key) =>
    on(
      (userId: Id, value: ProfileItems[Key]) => ({ userId, value }),
      (state, { userId, value }) => change(state, userId, { [key]: value }),
    );
  // `itemsTab` is "wishes"; anything else stands for the gifts.
  const ofTab = (userId: Id, filter?: string, itemsTab?: string) => ({ userId, filter, itemsTab });
  const ofItem = command((userId: Id, filter: string, itemsTab: string, itemId: Id) => ({
    ...ofTab(userId, filter, itemsTab),
    itemId,
  }));
  return {
    setItems: on(
      (tab: ReturnType<typeof ofTab>, items: ActivityItem[]) => ({ tab, items }),
      (state, { tab: { userId, itemsTab, filter }, items }) => {
        const { lists } = getProfileItems({ profileItems: state }, userId);
        return change(state, userId, { lists: { ...lists, [nameOf(itemsTab, filter)]: items } });
      },
    ),
    setSummary: put('summary'),
    setFetching: put('isFetching'),
    clean: on(() => initialState),
    /** Takes an item out of all lists. */
    drop: on(
      (kind: ActivityItem['type'], id: Id) => ({ kind, id }),
      (state, { kind, id }) =>
        mapValues(state, (items) => ({
          ...items,
          lists: mapValues(items.lists, (rows) =>
            rows.filter((row) => row.type !== kind || !sameId(row.id, id)),
          ),
        })),
    ),

    /** A refill reloads what is shown without a sign of it. */
    getItems: command((userId: Id, filter?: string, itemsTab?: string, isRefill?: boolean) => ({
      ...ofTab(userId, filter, itemsTab),
      isRefill,
    })),
    reactivate: ofItem,
    deleteItem: ofItem,
    reactivateAll: command(ofTab),
  };
});
export const { types: ProfileItemsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
