import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout } from 'node:timers/promises';
import { type Browser, chromium, type Page } from 'playwright-core';
import { findChromium } from '../scripts/chromium';

/** What the back-end answers in the place of the truth; a status of 0 is no answer at all. */
interface Answer {
  path: string;
  method?: string;
  status?: number;
  body?: object;
  /** The back-end does what it is asked for; only its answer gets lost. */
  isDone?: boolean;
  delay?: number;
}

jest.setTimeout(30_000);
// A busy machine may keep a page from drawing in time; what really fails does so again.
jest.retryTimes(2, { logErrorsBeforeRetry: true });

/**
 * A phone with the application of `dist/`, and a back-end of its own for the test file:
 *
 *     const phone = withBrowser();
 *     test('…', async () => {
 *       await phone.open();
 *       await phone.press('Ver más');
 *       await phone.sees('Lucía regala esto:');
 *     });
 *
 * Each test gets a phone where nobody has signed in yet, and the neighbourhood as it was. For a
 * second member beside the first, `await phone.another()` gives one more phone.
 */
export function withBrowser() {
  let browser: Browser;
  let backEnd: ChildProcess;
  let url: string;
  const pages: Page[] = [];
  const thrown: Error[] = [];
  const control = (name: string, fields = {}) =>
    fetch(`${url}/_test/${name}`, { method: 'POST', body: JSON.stringify(fields) });

  beforeAll(async () => {
    backEnd = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
      env: { ...process.env, PORT: '0' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const started = once(backEnd.stdout as NodeJS.ReadableStream, 'data');
    browser = await chromium.launch({ executablePath: findChromium(), args: ['--disable-gpu'] });
    url =
      String(await started)
        .trim()
        .split(' ')
        .at(-1) ?? '';
  });
  async function addPage() {
    const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
    page.setDefaultTimeout(5000);
    page.on('pageerror', (error) => thrown.push(error));
    pages.push(page);
    return page;
  }
  beforeEach(async () => {
    await control('reset');
    await addPage();
  });
  afterEach(async () => {
    for (const page of pages.splice(0)) await page.close();
    expect(thrown.splice(0)).toEqual([]);
    expect({ neverAsked: await (await control('unused')).json() }).toEqual({ neverAsked: [] });
  });
  afterAll(async () => {
    await browser?.close();
    backEnd.kill();
    await once(backEnd, 'exit');
  });

  return {
    ...stepsOn(
      () => pages[0] as Page,
      () => url,
    ),
    /** Another phone at the same back-end. */
    async another() {
      const page = await addPage();
      return stepsOn(
        () => page,
        () => url,
      );
    },
    /** Plans the answer to the next call of a path. */
    answerNext: (answer: Answer) => control('next', answer),
    /** Whether the records in all answers tell no more than they must. */
    answerSparsely: (isSparse: boolean) => control('service', { isSparse }),
  };
}

export type Phone = ReturnType<typeof stepsOn>;
/** How long a chat takes at most to show what happens on another phone. */
export const oneReload = 8000;

function stepsOn(page: () => Page, url: () => string) {
  // A screen that slides in lies after the one that it covers.
  const shown = (text: string) => page().getByText(text, { exact: true }).filter({ visible: true });
  const field = (label: string) => page().getByLabel(label, { exact: true }).last();
  const button = (name: string) => page().getByRole('button', { name, exact: true }).last();
  // A button takes no second press within half a second.
  const rests = new Map<string, Promise<void>>();
  return {
    open: () => page().goto(url()),
    reload: () => page().reload(),
    /** Waits until a text shows. */
    sees: (text: string, timeout?: number) => shown(text).last().waitFor({ timeout }),
    /** Waits until a text is gone. */
    leaves: (text: string) => shown(text).first().waitFor({ state: 'hidden' }),
    /** Touches what isn't a button of its own: a row, a tab. */
    touch: (text: string) => shown(text).last().click(),
    async press(name: string) {
      await rests.get(name);
      await button(name).click();
      rests.set(name, setTimeout(500, undefined, { ref: false }));
    },
    fill: (label: string, text: string) => field(label).fill(text),
    holds: (label: string) => field(label).inputValue(),
    /** Opens a route that no button of the page leads to. */
    openRoute: (routeName: string, params = {}) =>
      page().evaluate((detail) => dispatchEvent(new CustomEvent('yorbel:route', { detail })), {
        routeName,
        params,
      }),
    /** Touches a link elsewhere on the phone, which the application gets. */
    openLink: (url: string) =>
      page().evaluate((detail) => dispatchEvent(new CustomEvent('yorbel:link', { detail })), url),
    /** For what the steps above don't do. */
    page,
  };
}
