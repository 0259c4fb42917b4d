import { reloadAppAsync } from 'expo';
import { storage } from './storage';

const key = 'RESTARTED_AT';

/**
 * Starts the script anew by `reload`. The phone then tells once more which link or message has
 * started the application, so the next start finds a mark.
 */
export async function restartBy(reload: () => Promise<void>) {
  await storage.set(key, String(Date.now())).catch(() => undefined);
  await reload();
}

export function restart() {
  restartBy(reloadAppAsync);
}

let isRestart: Promise<boolean> | undefined;

/** What started the application, unless that was followed before a restart. */
export async function unlessRestarted<Answer>(ask: () => Promise<Answer>) {
  isRestart ??= takeMark().catch(() => false);
  return (await isRestart) ? null : ask();
}

async function takeMark() {
  const time = await storage.get(key);
  if (time) await storage.remove(key);
  // An old one comes from a restart that didn't happen.
  return Date.now() - Number(time) < 60_000;
}
