import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.js';

export const launchBrowser = () => chromium.launch({ executablePath: findChromium() });

/** Hands a browser to `work`, and the address of the application of `dist/` with its own back-end. */
export async function withApplication(work) {
  const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    env: { ...process.env, PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [line] = await once(backend.stdout, 'data');
  const browser = await launchBrowser();
  try {
    return await work(browser, String(line).trim().split(' ').at(-1));
  } finally {
    await browser.close();
    backend.kill();
  }
}
