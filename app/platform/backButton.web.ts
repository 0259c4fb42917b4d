import type { connectBackButton as phone } from './backButton';
import { escapes, pressEscape } from './escape.web';

/**
 * The browser's button: its history has one entry, of the same address, for each press that the
 * application wants to hear of. They are added as screens open, because a browser passes over
 * entries that are added while its button is pressed.
 */
export const connectBackButton: typeof phone = ({ press, count, subscribe }) => {
  const { history } = globalThis;
  if (!history) return () => undefined;

  let isOurs = false; // true while the history moves on our behalf
  // What lies over the screen is left first.
  const missing = () => count() + escapes.count() - (history.state ?? 0);
  const go = (steps: number) => {
    isOurs = steps !== 0;
    if (isOurs) history.go(steps);
  };

  function follow() {
    if (isOurs) return;
    while (missing() > 0) history.pushState((history.state ?? 0) + 1, '');
    go(missing());
  }

  function moved() {
    if (isOurs) {
      isOurs = false;
      return follow();
    }
    isOurs = true;
    for (let presses = missing(); presses > 0; presses--) pressEscape() || press();
    // A press without effect has left its entry in front of us. What was closed is gone by then.
    setTimeout(() => go(missing()));
  }

  follow();
  const ends = [subscribe(follow), escapes.subscribe(follow)];
  addEventListener('popstate', moved);
  return () => {
    for (const end of ends) end();
    removeEventListener('popstate', moved);
  };
};
