import type { Dispatch } from '@reduxjs/toolkit';
import { config } from '../core/config';
import { log } from '../core/log';
import { isOnErrand } from '../platform/errands';
import { updates } from '../platform/updates';
import codePush from '../state/codePush';

/**
 * Seconds in the background after which a new script may start: who only looked something up finds
 * everything as it was. Developers want to see to it themselves.
 */
const leastAway = config.isDev ? 90_000 : 5 * 60;

/**
 * Keeps the application's script up to date: gives what is to be called at the start and at each
 * return to the foreground, with the seconds since the member left, if that was in the background.
 * An update that was fetched starts with the next return after a while; one that can't wait, at once.
 */
export function updater(dispatch: Dispatch) {
  let status = 'UP_TO_DATE';
  let isMandatory = false;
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
    isMandatory = update.isMandatory;
    if (isMandatory && !isOnErrand()) await updates.install();
  }

  return async (secondsAway = -1) => {
    try {
      if (status === 'DOWNLOADED') {
        if (secondsAway >= (isMandatory ? 0 : leastAway)) await updates.install();
      } else if (status === 'UP_TO_DATE' || status === 'FAILED') {
        await fetchUpdate();
      }
    } catch (error) {
      log('Update failed', error);
      tell('FAILED');
    }
  };
}
