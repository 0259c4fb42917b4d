import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../core/analytics/analytics';
import type { AnalyticsEvent } from '../core/analytics/events';
import { config } from '../core/config';
import { navigate } from '../core/navigator/navigator';
import type { WizardContent } from '../core/records';
import system from '../core/system';
import navigation from '../state/navigation';
import wizard from '../state/wizard';
import { to } from './shared/opening';
import { bind, type Steps } from './shared/steps';

const { MOTIVATION, ADDRESS, USERNAME, AVATAR, SUCCESS, TUTORIAL } = analytics.events.wizard;
const events: Record<string, AnalyticsEvent | undefined> = {
  MOTIVATION,
  ADDRESS,
  USERNAME,
  AVATAR,
  SUCCESS,
  TUTORIAL: TUTORIAL[0],
};

/** How each step opens, by its code; those that show the back-end's pages open only with some. */
const openings: Record<string, (content: WizardContent) => UnknownAction | undefined> = {
  MOTIVATION: ({ MOTIVATION: payload }) => payload && navigate('WizardMotivation', { payload }),
  ADDRESS: ({ ADDRESS: payload }) => navigate('WizardUpdateAddress', { payload }),
  INTERESTS: ({ INTERESTS: payload }) => payload && navigate('WizardInterests', { payload }),
  USERNAME: () => navigate('WizardUsername'),
  AVATAR: () => navigate('WizardAvatar'),
  PUBLISH: ({ PUBLISH: payload }) => navigate('WizardPublish', { payload }),
  SUCCESS: () => navigate('WizardSuccess'),
  TUTORIAL: () => navigate('WizardTutorial'),
  PUBLISH_PRODUCT: () => navigation.publishProduct(),
  PUBLISH_WISH: () => navigate('PublishWishIndex'),
  INIT_FIRST_SESSION: () => system.initFirstSession(),
};
function open({ dispatch }: Steps, code: string, content: WizardContent = {}) {
  const opening = openings[code]?.(content);
  if (!opening) return;
  const event = events[code];
  if (event) analytics.trackEvent(event);
  dispatch(opening);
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
