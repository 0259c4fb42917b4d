import type { Dispatch } from '@reduxjs/toolkit';
import { config } from '../core/config';
import { log } from '../core/log';
import { updates } from '../platform/updates';
import codePush from '../state/codePush';

/** Seconds in the background after which a new script may start; developers want to see to it. */
const leastAway = config.isDev ? 90_000 : 0;

/**
 * Keeps the application's script up to date: gives what is to be called at the start and at each
 * return to the foreground, with the seconds since the member left, if that was in the background.
 * An update that was fetched starts with the next such return, unless it can't wait.
 */
export function updater(dispatch: Dispatch) {
  let status = 'UP_TO_DATE';
  const tell = (now: string) => {
    status = now;
    dispatch(codePush.setStatus(now));
  };

  async function fetchUpdate() {
    tell('CHECKING');
    const update = await updates.check();
    if (!update) return tell('UP_TO_DATE');
    tell('DOWNLOADING');
    await updates.download((part) => void dispatch(codePush.setProgress(part, 1)));
    tell('DOWNLOADED');
    if (update.isMandatory) await updates.install();
  }

  return async (secondsAway = -1) => {
    try {
      if (status === 'DOWNLOADED') {
        if (secondsAway >= leastAway) await updates.install();
      } else if (status === 'UP_TO_DATE' || status === 'FAILED') {
        await fetchUpdate();
      }
    } catch (error) {
      log('Update failed', error);
      tell('FAILED');
    }
  };
}
