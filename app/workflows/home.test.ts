import { analytics } from '../core/analytics/analytics';
import type { Confirmation } from '../core/dialogs/dialog';
import { perform } from '../core/dialogs/dialog';
import global, { FLAG_STATUS } from '../core/global';
import auth from '../state/auth';
import flags from '../state/flags';
import home from '../state/home';
import myProfile from '../state/myProfile';
import navigation from '../state/navigation';
import { homeWorkers } from './home';
import { withWorkers } from './testing';

const { next, signIn, startPhone } = withWorkers(homeWorkers);
const timeline = { method: 'GET', path: '/api/user/timeline' };

const openAsLucia = async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const deck = () => lucia.state().home;
  const ids = () => deck().timeline.map(({ id }) => id);
  return { lucia, deck, ids };
};

test('the deck pages, a reload brings all that showed, and new cards are read once', async () => {
  const trackEvent = jest.spyOn(analytics, 'trackEvent').mockClear();
  const { lucia, deck, ids } = await openAsLucia();
  expect(await lucia.run(home.fetch())).toBe(true);
  expect(ids()).toHaveLength(30);
  expect(trackEvent).toHaveBeenCalledTimes(3);
  expect(deck()).toMatchObject({ notifications: 0, isFetching: false });
  expect(deck().isScreenSpinnerVisible).toBe(false);
  expect(lucia.sent(auth.addDevice)).toHaveLength(1);
  expect(lucia.sent(myProfile.get)).toHaveLength(1);

  expect(await lucia.run(home.fetchMore())).toBe(true);
  const all = ids();
  expect(all).toHaveLength(deck().total);
  expect(new Set(all).size).toBe(all.length);
  lucia.dispatch(global.setTrue(FLAG_STATUS.FIRST_SESSION));
  expect(await lucia.run(home.refresh())).toBe(true);
  expect(ids()).toEqual(all);
  expect(trackEvent).toHaveBeenCalledTimes(3);
  expect(lucia.sent(flags.get)).toHaveLength(2);
});

test('a next page that comes after a reload does not double its cards', async () => {
  const { lucia, ids } = await openAsLucia();
  await lucia.run(home.fetch());
  await next({ ...timeline, delay: 80 });
  const late = lucia.run(home.fetchMore());
  await new Promise((resolve) => setTimeout(resolve, 30));
  await lucia.run(home.refresh());
  expect(await late).toBe(false);
  expect(new Set(ids()).size).toBe(ids().length);
});

test.each([500, 0])('a deck that fails to load (%j) stays as it was', async (status) => {
  const { lucia, deck, ids } = await openAsLucia();
  await lucia.run(home.fetch());
  const before = ids();
  await next({ ...timeline, status, times: 2 });
  expect(await lucia.run(home.fetch())).toBe(false);
  expect(await lucia.run(home.fetchMore())).toBe(false);
  expect(ids()).toEqual(before);
  expect(deck()).toMatchObject({ isFetching: false, isFetchingMore: false, hasFailed: true });
  // The page that was missed is the next one.
  expect(await lucia.run(home.fetchMore())).toBe(true);
  expect(ids()).toHaveLength(deck().total);
});

test('a card that was swiped away goes for good, comes back on undo or when that fails', async () => {
  const { lucia, deck, ids } = await openAsLucia();
  await lucia.run(home.fetch());
  const before = ids();
  const [, swiped = 0, closed = 0] = before;
  const swipe = () => {
    lucia.dispatch(home.deleteCard(swiped));
    lucia.dispatch(home.setDiscardingCardId(swiped));
  };

  swipe();
  await lucia.run(home.fetch());
  expect(ids()).not.toContain(swiped);
  lucia.dispatch(home.recoverDeletedCard());
  expect(ids().slice(0, 3)).toEqual(before.slice(0, 3));

  swipe();
  await next({ path: '/api/user/timeline/cards/*', method: 'DELETE', status: 500 });
  expect(await lucia.run(home.discard(swiped))).toBe(false);
  expect(ids()).toContain(swiped);

  // Closing another card meanwhile leaves the undo of the first.
  swipe();
  expect(await lucia.run(home.discard(closed))).toBe(true);
  expect(deck()).toMatchObject({ deletedCard: { id: swiped }, discardingCardId: swiped });
  expect(ids()).not.toContain(closed);
  expect(await lucia.run(home.discard(swiped))).toBe(true);
  expect(deck()).toMatchObject({ deletedCard: null, discardingCardId: null });
  expect(ids()).not.toContain(swiped);
});

test('a card may be closed while another is still being deleted', async () => {
  const { lucia, deck, ids } = await openAsLucia();
  await lucia.run(home.fetch());
  const [, swiped = 0, closed = 0] = ids();
  lucia.dispatch(home.deleteCard(swiped));
  await next({ path: `/api/user/timeline/cards/${swiped}`, delay: 80 });
  await Promise.all([lucia.run(home.discard(swiped)), lucia.run(home.discard(closed))]);
  expect(deck().deletedCard).toBeNull();
  expect(ids()).not.toContain(swiped);
  expect(ids()).not.toContain(closed);
});

test('what the back-end has to tell shows once, and its button follows the link', async () => {
  const visitor = await startPhone();
  expect(await visitor.run(home.showParametricModalIfNeeded())).toBe(false);

  const sara = await signIn('sara@yorbel.test');
  expect(await sara.run(home.showParametricModalIfNeeded())).toBe(true);
  const question = sara.state().global.modalRequest as Confirmation;
  expect(question).toMatchObject({ title: 'El barrio se mueve', image: 'gifts', secondary: true });
  await perform(sara.dispatch, question.action);
  expect(sara.sent(navigation.followLink)).toMatchObject([{ url: 'yorbel://yorbel/publish' }]);
  expect(await sara.run(home.showParametricModalIfNeeded())).toBe(false);
});
