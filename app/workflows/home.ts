import type { ImageName } from '../assets/images';
import { analytics } from '../core/analytics/analytics';
import type { Confirmation } from '../core/dialogs/dialog';
import global, { FLAG_STATUS } from '../core/global';
import { run } from '../core/kit/runner';
import {
  type Page,
  type ServerDialog,
  type ServerEvent,
  sameId,
  type TimelineCard,
} from '../core/records';
import system from '../core/system';
import auth, { getIfUserExists } from '../state/auth';
import flags from '../state/flags';
import home from '../state/home';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { bind, busyWith, type Steps } from './shared/steps';

async function markAsRead({ api, wait }: Steps, cards: TimelineCard[]) {
  const unread = cards.filter(({ read }) => !read);
  for (const { name } of unread) {
    analytics.trackEvent({ category: 'Home', action: `Home - Card - Read - ${name}` });
  }
  if (unread.length) await wait(api.profile.markAsRead({ cards: unread.map(({ id }) => id) }));
}

/** Loads the next page, or all the cards shown so far anew. */
const loadCards = (steps: Steps, isNext: boolean) =>
  busyWith(steps, isNext ? home.setFetchingMore : home.setFetching, async () => {
    const { api, dispatch, getState, wait } = steps;
    const { pagination, timeline } = getState().home;
    const { page, perPage } = pagination;
    const query = isNext ? { perPage, page: page + 1 } : { perPage: perPage * page, page: 1 };
    const { ok, data } = await wait(api.profile.timeline(query));
    if (!isNext) dispatch(home.setFailed(!ok || !data));
    if (!ok || !data) return false;
    // A deck that was loaded or changed meanwhile is followed by other cards.
    if (isNext && getState().home.timeline !== timeline) return false;
    // The next visit loads all of these pages anew.
    if (isNext && data.data.length) dispatch(home.incrementPage());
    setCards(steps, data, isNext);
    await markAsRead(steps, data.data);
    return true;
  });

function setCards({ dispatch }: Steps, { data, meta }: Page<TimelineCard>, isNext = false) {
  dispatch(home.setTotal(meta?.total ?? 0));
  dispatch(home.setTimeline(data, isNext));
}

/** Lets home open with the cards that the start has asked for; it then loads them by itself. */
export async function openWithCards(
  steps: Steps,
  asked: ReturnType<Steps['api']['profile']['timeline']>,
) {
  const { getState, wait } = steps;
  const { timeline } = getState().home;
  const { ok, data } = await wait(asked);
  if (ok && data && getState().home.timeline === timeline) setCards(steps, data);
}

async function load(steps: Steps, isNext = false) {
  const { dispatch, getState } = steps;
  const isFirstSession = getState().global.flag[FLAG_STATUS.FIRST_SESSION];
  dispatch(system.getAppStatus());
  const isLoaded = await loadCards(steps, isNext);
  dispatch(myProfile.get());
  dispatch(home.toggleScreenSpinner(false));
  if (!isFirstSession) dispatch(flags.get());
  dispatch(home.checkSummary());
  return isLoaded;
}

async function open(steps: Steps) {
  const isLoaded = await load(steps);
  steps.dispatch(auth.addDevice());
  return isLoaded;
}

const track = (event?: ServerEvent) => () => {
  if (event) analytics.trackEvent(event);
};
const dialogOf = ({
  title,
  description,
  illustration,
  accept,
  cancel,
}: ServerDialog): Confirmation => ({
  title,
  text: description,
  okText: accept?.text,
  cancelText: cancel?.text,
  hideCancel: true,
  secondary: true,
  image: illustration as ImageName | undefined,
  imageStyle: illustration ? { resizeMode: 'contain', height: 150, marginBottom: 20 } : undefined,
  action: accept && [track(accept.event), navigation.followLink(accept.action.deepLink)],
  cancel: cancel && track(cancel.event),
});

/** Shows what the back-end wants to tell the member, and has it told only once. */
export async function showServerDialog(
  { api, dispatch, wait }: Steps,
  asked: ReturnType<Steps['api']['home']['getParametricModal']>,
) {
  const { ok, data } = await wait(asked);
  if (!ok || !data) return false;
  track(data.opening_event)();
  dispatch(global.modalRequest(dialogOf(data)));
  await wait(api.home.notifyShowedModal(data.id));
  return true;
}

export const homeWorkers = bind(
  home,
  {
    get: (steps, { isFetchingMore }) => load(steps, isFetchingMore),
    fetch: open,
    refresh: (steps) => load(steps),
    fetchMore: (steps) => load(steps, true),

    async discard(steps, { cardId, executeFetch = true }) {
      const { api, dispatch, getState, wait } = steps;
      const { ok } = await wait(api.profile.discard({ cardId }));
      if (!executeFetch) return ok;
      // Another card that was swiped away since can still be brought back.
      const isHeld = () => sameId(getState().home.deletedCard?.id, cardId);
      if (!ok && isHeld()) dispatch(home.recoverDeletedCard());
      await wait(run(dispatch, home.fetch()));
      if (isHeld()) {
        dispatch(home.cleanDeletedCard());
        dispatch(home.setDiscardingCardId(null));
      }
      return ok;
    },

    async checkSummary({ api, dispatch, wait }) {
      const { ok, data } = await wait(api.profile.cardsSummary());
      if (!ok || data?.notifications === undefined) return false;
      dispatch(home.setNotifications(data.notifications));
      return true;
    },

    async showParametricModalIfNeeded(steps) {
      if (!getIfUserExists(steps.getState())) return false;
      return showServerDialog(steps, steps.api.home.getParametricModal());
    },
  },
  { apart: 'cardId' }, // One card is discarded while another still is.
);
