import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { run } from '../core/kit/runner';

/**
 * Sends commands and waits for their workers, so that nothing is told as done before it is:
 *
 *     const [send, isBusy] = useCommand();
 *     const save = async () => (await send(group.save(draft))) && back();
 *
 * Gives false if the command failed, or if the screen is gone by then.
 */
export function useCommand() {
  const dispatch = useDispatch();
  const [underWay, setUnderWay] = useState(0);
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  const send = useCallback(
    async (command: UnknownAction) => {
      setUnderWay((count) => count + 1);
      const result = await run(dispatch, command);
      if (!isThere.current) return false;
      setUnderWay((count) => count - 1);
      return result !== false;
    },
    [dispatch],
  );
  return [send, underWay > 0] as const;
}
