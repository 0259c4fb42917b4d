import { analytics } from '../core/analytics/analytics';
import global from '../core/global';
import { navigate } from '../core/navigator/navigator';
import { modalCatalogue } from '../state/dialogs/questions';
import flags from '../state/flags';
import { bind } from './shared/steps';

const { forFriends } = analytics.events;

export const flagsWorkers = bind(flags, {
  /** Handles the most urgent flag; the others come with the next checks. */
  async get({ api, dispatch, getState, wait }) {
    const { ok, data } = await wait(api.profile.flags());
    // The member may be busy with another page or dialog by now.
    const { global: open, routeName } = getState();
    const isFree = routeName.routeName === 'HomeIndex' && !open.modalRequest;
    if (!ok || !data || !isFree) return false;
    const [first] = [...data.data].sort((one, other) => one.level - other.level);
    if (first?.type === 'invite-friends') {
      dispatch(
        global.modalRequest({
          ...modalCatalogue.FLAGS_FRIENDS,
          action: [navigate('Invite'), () => analytics.trackEvent(forFriends.invite)],
          cancel: () => analytics.trackEvent(forFriends.notNow),
        }),
      );
    }
    if (first) dispatch(flags.showed(first.id));
    return true;
  },
  async showed({ api, wait }, { flagId }) {
    const { ok } = await wait(api.profile.flagShowed({ flagId, params: { active: false } }));
    return ok;
  },
});
