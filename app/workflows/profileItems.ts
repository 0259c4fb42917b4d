import type { Id } from '../core/records';
import myProfile from '../state/myProfile';
import profileItems from '../state/profileItems';
import { gift, itemCalls, wish } from './shared/items';
import { bind, busyWith, type Steps } from './shared/steps';

interface Tab {
  userId: Id;
  filter?: string;
  itemsTab?: string;
}

async function load({ api, dispatch, wait }: Steps, tab: Tab) {
  const { userId, filter, itemsTab } = tab;
  const { getWishes, getGifts } = api.profileItems;
  const getItems = itemsTab === 'wishes' ? getWishes : getGifts;
  const [summary, items] = await wait(
    Promise.all([api.profileItems.getSummary(userId), getItems({ userId, filter })]),
  );
  if (summary.ok && summary.data) {
    dispatch(profileItems.setSummary(userId, summary.data.summary));
  }
  if (!items.ok || !items.data) return false;
  dispatch(profileItems.setItems({ userId, filter, itemsTab }, items.data));
  return true;
}

const show = (steps: Steps, tab: Tab) =>
  busyWith(
    steps,
    (isBusy) => profileItems.setFetching(tab.userId, isBusy),
    () => load(steps, tab),
  );

async function showChanged(steps: Steps, tab: Tab) {
  // The profile counts the items.
  steps.dispatch(myProfile.get());
  await show(steps, tab);
  return true;
}

const kindOf = ({ itemsTab }: Tab) => (itemsTab === 'wishes' ? wish : gift);

const changeItem =
  (call: 'reactivate' | 'delete') =>
  async (steps: Steps, { itemId, ...tab }: Tab & { itemId: Id }) => {
    const { ok, problem } = await itemCalls[call](steps, kindOf(tab), itemId);
    // Another phone may have deleted it.
    if (problem === 'CLIENT_ERROR') await load(steps, tab);
    return ok && showChanged(steps, tab);
  };

export const profileItemsWorkers = bind(
  profileItems,
  {
    getItems: (steps, { isRefill, ...tab }) => (isRefill ? load : show)(steps, tab),
    reactivate: changeItem('reactivate'),
    deleteItem: changeItem('delete'),
    async reactivateAll(steps, tab) {
      const { ok } = await itemCalls.reactivateAll(steps, kindOf(tab));
      return ok && showChanged(steps, tab);
    },
  },
  { queued: ['reactivate', 'deleteItem'], apart: 'userId' },
);
