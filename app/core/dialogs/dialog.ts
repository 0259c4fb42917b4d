import type { UnknownAction } from '@reduxjs/toolkit';
import { run } from '../kit/runner';

/** What a dialog's control sets going: commands and functions, one after the other. */
export type Steps = Step | Step[];
type Step = UnknownAction | (() => unknown) | undefined;

/** A command that fails ends the steps, so that nothing is told as done that isn't. */
export async function perform(dispatch: (action: UnknownAction) => unknown, steps: Steps) {
  for (const step of [steps].flat()) {
    const result = typeof step === 'function' ? step() : step && (await run(dispatch, step));
    if (result === false) return;
  }
}
