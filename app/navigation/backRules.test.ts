import { configureStore } from '@reduxjs/toolkit';
import { navigate, reducer as navigator, push } from '../core/navigator/navigator';
import { getCurrentRoute } from '../core/route';
import { backSteps } from './backRules';

const home = navigate('HomeIndex');
const chat = navigate('Chat', { chatId: 1 });

test.each([
  ['goes back', [home, chat], 1, true, 'HomeIndex'],
  ['leaves from the home screen', [home], 0, false, 'HomeIndex'],
  ['and closes a second one', [home, chat, push('MainTab')], 0, false, 'Chat'],
  ['closes a menu', [home, navigate('MenuIndex')], 1, true, 'HomeIndex'],
  [
    'goes home from a feed',
    [navigate('MenuMore'), navigate('DiscoverWishes')],
    1,
    true,
    'HomeIndex',
  ],
  ['returns to the first tab', [home, navigate('ProductsChatsV2')], 1, true, 'HomeIndex'],
  [
    'does nothing on a step that has to be taken',
    [home, navigate('WizardAvatar')],
    1,
    true,
    'WizardAvatar',
  ],
  [
    'stays where an update is called for',
    [home, navigate('SystemUpdateApp', {})],
    1,
    true,
    'SystemUpdateApp',
  ],
  ['leaves from the choice of sign-in', [navigate('Continue')], 0, false, 'Continue'],
  ['stays on the first page', [], 0, true, 'PreWelcome'],
])('the back button %s', (_, actions, count, stays, after) => {
  const store = configureStore({ reducer: { navigator } });
  actions.forEach(store.dispatch);
  const steps = backSteps(store);
  expect(steps.count()).toBe(count);
  expect(steps.press()).toBe(stays);
  expect(getCurrentRoute(store.getState().navigator)?.routeName).toBe(after);
});
