import type { UnknownAction } from '@reduxjs/toolkit';
import global from '../../core/global';
import { binder, type Steps as KitSteps } from '../../core/kit/runner';
import type { Api } from '../../core/rest/api';
import { errorModals } from '../../state/dialogs/errors';
import loading from '../../state/loading';
import { failureOn } from '../../state/notification';
import type { RootState } from '../../state/root';
import writing from '../../state/writing';

/** What the workers of this application work with; see the runner for its rules. */
export type Steps = KitSteps<RootState, Api>;
export const bind = binder<RootState, Api>();

type Switches<Name extends string> = Record<`set${Name}` | `unset${Name}`, () => UnknownAction>;

/**
 * Keeps a busy flag of a slice on as long as the work lasts, also when that fails:
 * `busy(steps, products, 'RequestsFetching', () => …)` for the field `isRequestsFetching`.
 */
export const busy = <Name extends string, Result>(
  { during }: Steps,
  slice: Switches<Name>,
  name: Name,
  work: () => Promise<Result>,
) => during(slice[`set${name}`](), slice[`unset${name}`](), work);

/** The same for a flag that one action turns on and off: `busyWith(steps, requests.setFetching, …)`. */
export const busyWith = <Result>(
  { during }: Steps,
  set: (isBusy: boolean) => UnknownAction,
  work: () => Promise<Result>,
) => during(set(true), set(false), work);

/** Covers the screen with the loading overlay as long as the work lasts, also when that fails. */
export const overlaid = <Result>(
  { during }: Steps,
  work: () => Promise<Result>,
  opacity?: number,
) => during(loading.show(opacity), loading.hide(), work);

/**
 * Keeps what forms have sent until it's delivered, so that who opens them again goes on from there:
 * `delivering(steps, { [formOf('group', id)]: params }, () => …)`.
 */
export async function delivering<Answer>(
  { dispatch }: Steps,
  forms: Record<string, unknown>,
  work: () => Promise<Answer>,
) {
  for (const [form, typed] of Object.entries(forms)) dispatch(writing.keep(form, typed));
  const answer = await work();
  if (answer === false) return answer;
  for (const [form, typed] of Object.entries(forms)) dispatch(writing.forget(form, typed));
  return answer;
}

/**
 * Tells the member, wherever they are by now, that what they did went wrong; gives false, as what a
 * failed worker returns.
 */
export function fail({ follow }: Steps, error = errorModals.UNKNOWN): false {
  follow(global.error(error), (left) => failureOn(left, error));
  return false;
}

/** The same for what was only to be shown: nobody misses it elsewhere. */
export function failToShow({ follow }: Steps): false {
  follow(global.error(errorModals.UNKNOWN));
  return false;
}
