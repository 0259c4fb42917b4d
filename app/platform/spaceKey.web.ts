import type { pressBySpace as phone } from './spaceKey';

const pressed = '[role=tab], [role=radio], [role=checkbox]';

/** Lets the space key press also what isn't called a button. */
export const pressBySpace: typeof phone = () =>
  globalThis.addEventListener?.('keydown', (event) => {
    const target = event.target as HTMLElement;
    if (event.key !== ' ' || !target.matches(pressed) || target.matches('input')) return;
    event.preventDefault(); // It would scroll the page.
    target.click();
  });
