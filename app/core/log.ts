import { config } from './config';

let last = Date.now();

/** Writes a line to the console of development builds, with the time since the line before. */
export function log(...values: unknown[]) {
  if (!config.isDev) return;
  const now = Date.now();
  console.log('YORBEL', ...values, `+${now - last}ms`);
  last = now;
}
