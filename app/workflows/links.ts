import { analytics } from '../core/analytics/analytics';
import { log } from '../core/log';
import { getCurrentRoute, type NavigatorState } from '../core/route';
import invitationCode from '../state/invitationCode';
import navigation from '../state/navigation';
import { destinationOf, readLink } from './shared/linkTargets';
import { bind, type Steps } from './shared/steps';

/** Pages that nobody gets past before there is a connection, or the version may be used again. */
const barriers = ['NoConnectionFound', 'SystemUpdateApp'];
/** Whoever signs in, or goes through the first steps, comes to the main part at their end, too. */
const hasToStay = (navigator: NavigatorState) =>
  navigator.routes[navigator.index]?.routeName === 'Onboarding' ||
  barriers.includes(getCurrentRoute(navigator)?.routeName ?? '');

function follow({ dispatch, getState }: Steps, url: string) {
  const { auth, navigator, system } = getState();
  // The start opens pages of its own, and only knows at its end who is signed in.
  if (!system.isRehydrated) return dispatch(navigation.parkLink(url));

  const isMember = auth.authenticated;
  if (isMember && hasToStay(navigator)) return dispatch(navigation.parkLink(url));

  const link = readLink(url);
  if (link.address.includes('/invite/')) {
    const code = link.address.split('/').at(-1) ?? '';
    return dispatch(isMember ? invitationCode.apply(code) : invitationCode.check(code));
  }
  if (!isMember) return dispatch(navigation.parkLink(url));

  const { e: category, p: action } = link.query;
  if (category && action) analytics.trackEvent({ category, action });
  const destination = destinationOf(link);
  if (typeof destination === 'function') return destination(dispatch);
  if (destination) dispatch(destination);
}

export const linksWorkers = bind(navigation, {
  followLink: (steps, { url }) => url && follow(steps, url),
  followParkedLink({ dispatch, getState }) {
    const { parkedLink } = getState().navigation;
    if (!parkedLink) return;
    log('follow parked link', parkedLink);
    dispatch(navigation.parkLink(null));
    dispatch(navigation.followLink(parkedLink));
  },
});
