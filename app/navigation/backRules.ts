import type { Store } from '@reduxjs/toolkit';
import { back, navigate, reducer } from '../core/navigator/navigator';
import type { RouteName } from '../core/navigator/tree';
import { getCurrentRoute, type NavigatorState } from '../core/route';
import type { BackSteps } from '../platform/backButton';

/** Where the back button leaves the application, opens the home screen, or changes nothing. */
const rules = {
  exit: ['Continue', 'HomeIndex', 'Walkthrough'],
  home: ['DiscoverProducts', 'DiscoverWishes'],
  disabled: [
    'Continue',
    'SignupSuccess',
    'WizardMotivation',
    'WizardUpdateAddress',
    'WizardAvatar',
    'WizardPublish',
    'WizardTutorial',
    'WizardSuccess',
    'WizardUsername',
    'SystemUpdateApp',
  ],
} satisfies Record<string, RouteName[]>;

const shows = (state: NavigatorState, names: string[]) =>
  names.includes(getCurrentRoute(state)?.routeName ?? '');

function pressed(state: NavigatorState) {
  if (shows(state, rules.home)) return navigate('HomeIndex');
  return shows(state, rules.disabled) ? undefined : back();
}

function countPresses(state: NavigatorState): number {
  if (shows(state, rules.exit)) return 0;
  const action = pressed(state);
  if (!action) return 1;
  const before = reducer(state, action);
  return before === state ? 0 : 1 + countPresses(before);
}

/** What the back button does, from wherever the member is. */
export function backSteps(store: Store<{ navigator: NavigatorState }>): BackSteps {
  const now = () => store.getState().navigator;
  return {
    count: () => countPresses(now()),
    press() {
      const stays = !shows(now(), rules.exit);
      const action = pressed(now());
      if (action) store.dispatch(action);
      return stays;
    },
    subscribe(listener) {
      let last = now();
      return store.subscribe(() => {
        const isMoved = now() !== last;
        last = now();
        if (isMoved) listener();
      });
    },
  };
}
