import type { UnknownAction } from '@reduxjs/toolkit';
import { binder, type Steps as KitSteps } from '../core/kit/runner';
import type { Api } from '../core/rest/api';
import global from '../core/global';
import { errorModals } from '../state/dialogs/errors';
import loading from '../state/loading';
import type { RootState } from '../state/root';

/** What the workers of this application work with; see the runner for its rules. */
export type Steps = KitSteps<RootState, Api>;
export const bind = binder<RootState, Api>();

type Switches<Name extends string> = Record<
  `set${Name}` | `unset${Name}`,
  () => UnknownAction
>;

/**
 * Keeps a busy flag of a slice on as long as the work lasts, also when that fails:
 * `busy(steps, products, 'RequestsFetching', () => …)` for the field `isRequestsFetching`.
 */
export async function busy<Name extends string, Result>(
  { dispatch }: Steps,
  slice: Switches<Name>,
  name: Name,
  work: () => Promise<Result>,
) {
  dispatch(slice[`set${name}`]());
  try {
    return await work();
  } finally {
    dispatch(slice[`unset${name}`]());
  }
}

/** Covers the screen with the loading overlay as long as the work lasts, also when that fails. */
export async function overlaid<Result>(
  { dispatch }: Steps,
  work: () => Promise<Result>,
  opacity?: number,
) {
  dispatch(loading.show(opacity));
  try {
    return await work();
  } finally {
    dispatch(loading.hide());
  }
}

/** Tells the member that something went wrong; gives false, as what a failed worker returns. */
export function fail({ dispatch }: Steps, error = errorModals.UNKNOWN) {
  dispatch(global.error(error));
  return false;
}
