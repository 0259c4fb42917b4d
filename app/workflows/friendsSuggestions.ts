/*
 * Lists people to befriend, asks for their friendship and brings in friends from Facebook. The
 * search text lives in the slice: search and loadMore read it there, while search and cleanSearch
 * run the get command instead of loading by themselves. A follow shows at once in both lists and
 * is put back when it fails. The FACEBOOK_FRIENDS flag in global is raised before the sign-in and
 * taken down when that gives no account.
 */
import { analytics } from '../core/analytics/analytics';
import global, { FLAG_STATUS } from '../core/global';
import { run } from '../core/kit/runner';
import { navigate } from '../core/navigator/navigator';
import { type FriendshipStatus, sameId } from '../core/records';
import { facebookSignIn } from '../platform/facebookSignIn';
import friendsSuggestions, { type Behaviour } from '../state/friendsSuggestions';
import myProfile from '../state/myProfile';
import { askFriendship } from './profile';
import { loadPage, type Which } from './shared/pagedLists';
import { bind, type Steps } from './shared/steps';

const { FACEBOOK_FRIENDS } = FLAG_STATUS;

function load(steps: Steps, which: Which, behaviour?: Behaviour, search?: string) {
  const { api, getState } = steps;
  // Undefined until the own profile is loaded; the callback below then gives loadPage undefined in
  // place of a request.
  const userId = getState().myProfile.profile?.id;
  // 'getFriends' picks the search; another behaviour, or none, picks the suggestions.
  const ask = behaviour === 'getFriends' ? api.friends.search : api.friends.suggestions;
  return loadPage(
    steps,
    friendsSuggestions,
    which,
    () => getState().friendsSuggestions.pagination,
    (page) => (userId === undefined ? undefined : ask({ userId, search, ...page })),
  );
}
const typed = ({ getState }: Steps) => getState().friendsSuggestions.text;

export const friendsSuggestionsWorkers = bind(
  friendsSuggestions,
  {
    get: (steps, { behaviour, search }) => load(steps, 'first', behaviour, search),
    // By the same command, so that the list shows what was asked for last.
    search: (steps, { behaviour }) =>
      run(steps.dispatch, friendsSuggestions.get(behaviour, typed(steps))),
    loadMore: (steps, { behaviour }) => load(steps, 'next', behaviour, typed(steps)),
    cleanSearch({ dispatch }, { behaviour }) {
      // Emptied before the list is loaded again, because loadMore reads this text and would
      // otherwise go on with the old search.
      dispatch(friendsSuggestions.updateText(''));
      return run(dispatch, friendsSuggestions.get(behaviour));
    },

    async follow(steps, { userId, reason }) {
      const { dispatch, getState } = steps;
      const { byId, facebook } = getState().friendsSuggestions;
      // Looked up before mark changes the status, so that the old one is at hand if the request
      // fails. The list by id comes first, then the Facebook one.
      const row = byId[userId] ?? facebook.find(({ id }) => sameId(id, userId));
      // Somebody can stand in both lists.
      function mark(status: FriendshipStatus) {
        dispatch(friendsSuggestions.setFacebookFriendshipStatus(userId, status));
        dispatch(friendsSuggestions.setFriendshipStatus(userId, status));
      }
      dispatch(global.remove(FACEBOOK_FRIENDS));
      mark('requested');
      analytics.trackEvent(analytics.events.friends.follow, { profile: userId });
      const { ok } = await askFriendship(steps, userId, reason);
      // Both lists go back to the status noted above, or to null for somebody found in neither.
      if (!ok) mark(row?.friendshipStatus ?? null);
      return ok;
    },

    async getFacebookFriends({ api, dispatch, wait }) {
      const { ok, data } = await wait(api.profile.facebookFriends());
      if (!ok || !data) return false;
      dispatch(friendsSuggestions.setFacebookFriends(data));
      return true;
    },

    async inviteFacebook({ dispatch, getState, wait }) {
      // With the network linked already, no sign-in is needed: the flag is dropped and the list
      // opens directly.
      if (getState().myProfile.profile?.networks?.includes('facebook')) {
        dispatch(global.remove(FACEBOOK_FRIENDS));
        dispatch(navigate('FriendsFacebook'));
        return true;
      }
      // Linking the network then opens the list of friends there.
      dispatch(global.setTrue(FACEBOOK_FRIENDS));
      // A sign-in that rejects becomes null, which takes the flag down again and gives false. With
      // an account the flag stays up while the network is being added.
      const account = await wait(facebookSignIn.signIn().catch(() => null));
      dispatch(
        account ? myProfile.addSocialNetwork('facebook', account) : global.remove(FACEBOOK_FRIENDS),
      );
      return account !== null;
    },
  },
  { queued: ['inviteFacebook'], once: ['follow'] },
);
