import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import global from '../../core/global';
import { run } from '../../core/kit/runner';
import type { Route } from '../../core/route';
import { errorModals } from '../../state/dialogs/errors';
import { useStore } from '../../state/hooks';
import { failureOn } from '../../state/notification';

/**
 * Sends commands and waits for their workers, so that nothing is told as done before it is:
 *
 *     const [send, isBusy] = useCommand();
 *     const save = async () => (await send(group.save(draft))) && back();
 *
 * Gives what the command asks for, or else true; false if it failed, or if the screen is gone by
 * then. With `tells` the member hears of a failure, also on another screen: for what changes something
 * and whose workers keep silent about it.
 */
export function useCommand({ tells = false } = {}) {
  const { dispatch, getState } = useStore();
  const [underWay, setUnderWay] = useState(0);
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  async function send<Command extends UnknownAction>(command: Command) {
    setUnderWay((count) => count + 1);
    const tell = (left?: Route) => {
      if (!tells) return;
      // What the worker says itself is better.
      if (left) dispatch(failureOn(left, errorModals.UNKNOWN));
      else if (!getState().global.error) dispatch(global.error(errorModals.UNKNOWN));
    };
    const answer = await run(dispatch, command, tell);
    if (!isThere.current) return false;
    setUnderWay((count) => count - 1);
    return answer;
  }
  return [send, underWay > 0] as const;
}
