/*
 * Loads three lists of handshakes for each member, toggles likes and opens the screens of a
 * handshake or a gift list. The table of kinds ties each list to its place in the state, its api
 * call and its actions, and load and listsWith both work from it, so a further kind starts there.
 * A like is stored in each loaded list that holds the handshake, which keeps their counts in step.
 */
import { analytics } from '../core/analytics/analytics';
import { push } from '../core/navigator/navigator';
import { Handshakes } from '../core/pagination';
import type { Id } from '../core/records';
import handshakes from '../state/handshakes';
import { insist } from './shared/lostAnswers';
import { flagOf, loadKeyedPage, type Which } from './shared/pagedLists';
import { bind, busy, type Steps } from './shared/steps';

/** The lists that each member has; the names of their busy flags end in these keys. */
const kinds = {
  '': {
    lists: 'instances',
    call: 'getList',
    set: handshakes.set,
    clean: handshakes.cleanHandshakes,
  },
  Ratings: {
    lists: 'ratingsInstances',
    call: 'getRatings',
    set: handshakes.setRatings,
    clean: handshakes.cleanRatings,
  },
  Thanks: {
    lists: 'thanksInstances',
    call: 'getThanks',
    set: handshakes.setThanks,
    clean: handshakes.cleanThanks,
  },
} as const;

const load =
  (which: Which, kind: keyof typeof kinds) =>
  async (steps: Steps, { userId }: { userId: Id }) => {
    const { lists, call, set, clean } = kinds[kind];
    // A first page empties the member's list beforehand, so old rows don't stay on show if the
    // request fails. Further pages must keep what is there.
    if (which === 'first') steps.dispatch(clean(userId));
    // The flag is put together from the page and the kind, so loading thanks doesn't mark ratings
    // as busy.
    return busy(steps, handshakes, `${flagOf(which)}${kind}`, () =>
      loadKeyedPage(
        steps,
        which,
        userId,
        (state) => state.handshakes[lists],
        (query) => steps.api.handshakes[call]({ userId, ...query }),
        set,
      ),
    );
  };

/** Every list that holds a handshake, and how to store it. */
const listsWith = ({ getState }: Steps, id: Id) =>
  Object.values(kinds).flatMap(({ lists, set }) =>
    Object.values(getState().handshakes[lists])
      .filter(({ byId }) => byId[id])
      .map((list) => ({ list, set })),
  );

export const handshakesWorkers = bind(
  handshakes,
  {
    async get({ api, follow, wait }, { idOrSlug: { id, idSlug = '' }, isMyProfile, myId }) {
      // The id wins over the slug, and the second argument says which was sent: an id of 5 calls
      // get(5, false), a lone slug calls get(idSlug, true).
      const { ok, data } = await wait(api.handshakes.get(id ?? idSlug, id === undefined));
      if (!ok || !data) return false;
      const params = { handshake: data, isMyProfile, myId };
      follow(push('Handshake', params));
      return true;
    },
    async getGiftList({ api, follow, wait }, { id, isMyProfile, myId }) {
      const { ok, data } = await wait(api.handshakes.getGiftList(id));
      if (!ok || !data) return false;
      const params = { handshakes: data, isMyProfile, myId };
      follow(push('Handshakes', params));
      return true;
    },

    getList: load('first', ''),
    getRatings: load('first', 'Ratings'),
    getThanks: load('first', 'Thanks'),
    loadMore: load('next', ''),
    loadMoreRatings: load('next', 'Ratings'),
    loadMoreThanks: load('next', 'Thanks'),

    async toggleLike(steps, { handshakeId, liked }) {
      const { api, dispatch } = steps;
      // The first list found speaks for the others, since likes are stored in them together. For a
      // handshake in no list this is undefined, and the toggle then means a like.
      const known = listsWith(steps, handshakeId)[0]?.list.byId[handshakeId]?.liked;
      // Settled before sending, so a repeated request asks for the same state and doesn't flip it
      // back. Without an explicit liked, a known true becomes false.
      const isLiked = liked ?? !known;
      const params = { liked: isLiked };
      const { ok } = await insist(steps, () => api.handshakes.like({ handshakeId, params }));
      if (!ok) return false;
      analytics.trackEvent(analytics.events.handshakes.like, { handshake: handshakeId });
      const change = isLiked ? Handshakes.like : Handshakes.unlike;
      // Collected again after the request: a list taken from before it would overwrite pages
      // loaded meanwhile.
      for (const { list, set } of listsWith(steps, handshakeId)) {
        dispatch(set(change(list, handshakeId)));
      }
      return true;
    },
  },
  { queued: ['toggleLike'], apart: 'userId' },
);
