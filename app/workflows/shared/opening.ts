import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { navigate, push } from '../../core/navigator/navigator';
import type { RouteParams } from '../../core/navigator/params';
import type { RouteName } from '../../core/navigator/tree';
import { overlaid, type Steps } from './steps';

/** For names and params that have been matched before. */
type AnyRoute = (routeName: string, params?: object) => UnknownAction;
export const to = navigate as AnyRoute;
export const onto = push as AnyRoute;

type Sent<Intent> = { type: string; action?: Intent };
type ParamsOf<Intent, Name extends RouteName> = (intent: Intent) => RouteParams[Name];

/** Opens a route with what it needs of the intent. */
export const open =
  <Name extends RouteName, Intent>(routeName: Name, paramsOf?: ParamsOf<Intent, Name>) =>
  ({ dispatch }: Steps, { action }: Sent<Intent>) =>
    dispatch(to(routeName, paramsOf?.(action ?? ({} as Intent))));

/** Reports an event first. */
export const tracked =
  <Name extends RouteName, Intent>(
    event: AnalyticsEvent,
    routeName: Name,
    paramsOf?: ParamsOf<Intent, Name>,
  ) =>
  (steps: Steps, intent: Sent<Intent>) => {
    analytics.trackEvent(event);
    open(routeName, paramsOf)(steps, intent);
  };

/** The intent is what the route opens with. */
export const whole = <Params>(params: Params) => params;

/** The routes that a name from outside, such as a link's, may open. */
const openScreenTargets = [
  'Levels',
  'Thanks',
  'Trophies',
  'Video',
  'Invite',
  'Prelanding',
  'WizardUpdateAddress',
  'Finder',
  'SystemUpdateApp',
  'MyGroups',
  'PioneerChecklist',
  'Chats',
  'NoConnectionFound',
] satisfies RouteName[] as string[];
const aliases: Record<string, string> = {
  MY_GROUPS: 'MyGroups',
  PIONEER_CHECKLIST: 'PioneerChecklist',
};

/** Opens one of these for a signed-in member, over the screens given. */
export const openTarget =
  (...below: RouteName[]) =>
  async (steps: Steps, { action }: { action: { target: string; params?: object } }) => {
    const target = aliases[action.target] ?? action.target;
    if (!openScreenTargets.includes(target) || !steps.getState().auth.user) return;
    await overlaid(
      steps,
      async () => {
        for (const routeName of below) steps.dispatch(to(routeName));
        steps.dispatch(to(target, action.params));
      },
      1,
    );
  };

/** Covers the opening of a list as long as the back-end takes to fill it. */
export const openCovered =
  <Name extends RouteName, Intent>(
    routeName: Name,
    paramsOf: ParamsOf<Intent, Name>,
    milliseconds: number,
  ) =>
  (steps: Steps, intent: Sent<Intent>) =>
    overlaid(
      steps,
      async () => {
        open(routeName, paramsOf)(steps, intent);
        await steps.delay(milliseconds);
      },
      1,
    );
