// Figures to watch, on a quiet machine, after `node scripts/build.mjs web`: `npm run bench`.
import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'esbuild';
import { withApplication } from './application.mjs';
import { signIn } from './signIn.mjs';

const median = (values) => values.sort((a, b) => a - b)[values.length >> 1];

/** One action through every reducer of a release build, in microseconds. */
async function timeAction() {
  // As the browser's build: it needs no other settings.
  Object.assign(process.env, { NODE_ENV: 'production', EXPO_PUBLIC_API: 'origin' });
  const outfile = join('node_modules', '.cache', 'bench.mjs');
  await build({
    stdin: {
      contents: `
        import { combineReducers } from '@reduxjs/toolkit';
        import { reducer as navigator } from './app/core/navigator/navigator';
        import { reducers } from './app/state/root';
        export { default as loading } from './app/state/loading';
        export const reducer = combineReducers({ ...reducers, navigator });`,
      resolveDir: '.',
    },
    outfile,
    bundle: true,
    minify: true,
    platform: 'node',
    format: 'esm',
    resolveExtensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
    alias: { 'react-native': 'react-native-web' },
    loader: { '.png': 'empty', '.jpg': 'empty', '.gif': 'empty', '.js': 'jsx' },
    banner: { js: "import { createRequire } from 'module';const require = createRequire('/');" },
    logLevel: 'error',
  });
  const { reducer, loading } = await import(join(process.cwd(), outfile));
  await rm(outfile);
  const rounds = 20_000;
  const runs = Array.from({ length: 9 }, () => {
    let state = reducer(undefined, loading.hide());
    const start = performance.now();
    for (let i = 0; i < rounds; i++) state = reducer(state, loading.show(i / rounds));
    return ((performance.now() - start) / rounds) * 1000;
  });
  return median(runs);
}

const openPage = (browser) => browser.newPage({ viewport: { width: 375, height: 667 } });

async function medianOf(run) {
  const times = [];
  while (times.length < 9) {
    const start = performance.now();
    const end = await run();
    times.push(performance.now() - start);
    await end?.();
  }
  return median(times).toFixed(0);
}

/** From an empty page to the first screen of a guest, in milliseconds. */
const timeStart = (browser, url) =>
  medianOf(async () => {
    const page = await openPage(browser);
    await page.goto(url, { waitUntil: 'commit' });
    await page.getByRole('button', { name: 'Ver más' }).waitFor();
    return () => page.close();
  });

/** From a member's reload to the first card of home, where each answer takes 150 ms. */
async function timeReload(browser, url) {
  const page = await openPage(browser);
  await page.addInitScript(() => {
    const { fetch } = window;
    window.fetch = async (...call) => {
      const answer = await fetch(...call);
      await new Promise((next) => setTimeout(next, 150));
      return answer;
    };
  });
  await page.goto(url);
  await signIn(page);
  const phone = await page.context().newCDPSession(page);
  const reload = (slowness) =>
    medianOf(async () => {
      await phone.send('Emulation.setCPUThrottlingRate', { rate: slowness });
      await page.reload({ waitUntil: 'commit' });
      await page.getByText('Tu karma está creciendo').waitFor();
      // What follows the first card isn't left to the next start.
      return () => page.waitForTimeout(500 * slowness);
    });
  return [await reload(1), await reload(4)];
}

console.log(`An action through all reducers: ${(await timeAction()).toFixed(1)} µs`);
console.log(`A cold start in the browser: ${await withApplication(timeStart)} ms`);
const [quick, slow] = await withApplication(timeReload);
console.log(`A member's start with slow answers: ${quick} ms, on a slow phone ${slow} ms`);
