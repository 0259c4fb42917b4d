import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import type { AnalyticsEvent } from '../core/analytics/events';
import { config } from '../core/config';
import { navigate } from '../core/navigator/navigator';
import type { RouteName } from '../core/navigator/tree';
import type { WizardContent } from '../core/records';
import system from '../core/system';
import navigation from '../state/navigation';
import wizard from '../state/wizard';
import { to } from './shared/opening';
import { bind, type Steps } from './shared/steps';

const { MOTIVATION, ADDRESS, USERNAME, AVATAR, SUCCESS, TUTORIAL } = analytics.events.wizard;

interface Step {
  /** Opens its page with what the back-end sends for it, or else sends a command. */
  route?: RouteName;
  command?: () => UnknownAction;
  event?: AnalyticsEvent;
  /** Has nothing to show without the back-end's words. */
  needsContent?: boolean;
}
/** By the codes that the back-end names them with. */
const byCode: Record<string, Step | undefined> = {
  MOTIVATION: { route: 'WizardMotivation', event: MOTIVATION, needsContent: true },
  ADDRESS: { route: 'WizardUpdateAddress', event: ADDRESS },
  INTERESTS: { route: 'WizardInterests', needsContent: true },
  USERNAME: { route: 'WizardUsername', event: USERNAME },
  AVATAR: { route: 'WizardAvatar', event: AVATAR },
  PUBLISH: { route: 'WizardPublish' },
  SUCCESS: { route: 'WizardSuccess', event: SUCCESS },
  TUTORIAL: { route: 'WizardTutorial', event: TUTORIAL[0] },
  PUBLISH_PRODUCT: { command: () => navigation.publishProduct() },
  PUBLISH_WISH: { command: () => navigate('PublishWishIndex') },
  INIT_FIRST_SESSION: { command: () => system.initFirstSession() },
};
function open({ dispatch }: Steps, code: string, content: WizardContent = {}) {
  const { route, command, event, needsContent } = byCode[code] ?? {};
  const payload = content[code as keyof WizardContent];
  if (needsContent && !payload) return;
  if (event) analytics.trackEvent(event);
  if (route) dispatch(to(route, { payload }));
  else if (command) dispatch(command());
}

/** Opens the step that comes first now; false if none is left. */
function openFirst(steps: Steps) {
  const { requirements, requirementsContent } = steps.getState().wizard;
  const [first] = requirements;
  if (first) open(steps, first, requirementsContent);
  return first !== undefined;
}

/** Tells whether there is anything to go through. */
async function start(steps: Steps, from?: string) {
  const { api, dispatch, wait } = steps;
  const appVersion = config.version.version;
  const { ok, data } = await wait(api.wizard.requirements({ appVersion, from }));
  if (!ok || !data) return false;
  dispatch(wizard.setRequirements(data.list));
  dispatch(wizard.setRequirementsContent(data.content));
  return openFirst(steps);
}

function leave({ dispatch }: Steps, destination: UnknownAction) {
  dispatch(wizard.clean());
  dispatch(destination);
  dispatch(system.fireInitialActionsIfIsLogged());
}

export const wizardWorkers = bind(wizard, {
  async init(steps, { from }) {
    const isStarted = config.settings.onboarding.enable && (await start(steps, from));
    if (!isStarted) steps.dispatch(system.initFirstSession());
  },
  get: (steps, { from }) => start(steps, from),
  navigateRequirement: (steps, { requirement }) => open(steps, requirement),
  navigateToNextIfNeeded(steps) {
    steps.dispatch(wizard.removeCurrentRequirement());
    if (!openFirst(steps)) leave(steps, navigation.home());
  },
  finish: (steps, { action }) => leave(steps, to(action.routeName, action.params)),
});
