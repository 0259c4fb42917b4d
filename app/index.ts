import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { push } from './platform/push';

push.ignoreInBackground();

/**
 * Android runs this file for every message that arrives, also while nobody looks: the application
 * itself starts when it is first drawn.
 */
function Root() {
  const { App } = require('./App') as typeof import('./App');
  return createElement(App);
}
registerRootComponent(Root);
