import type { Id } from '../../core/records';
import { type ApiResponse, STATUS } from '../../core/rest/client';
import type { Steps } from './steps';
import { tries } from './tries';

/**
 * An answer may get lost after the back-end has done what it was asked for, and then it refuses to
 * do it again. So no change has failed before the back-end was asked how things stand.
 */

export const { NOT_FOUND } = STATUS;
/** The answer that a change would have had. */
export const done = <Data>(data: Data): ApiResponse<Data> => ({
  ok: true,
  problem: null,
  status: 200,
  data,
});

/**
 * Waits for the answer to a change. Where it fails, `look` gives what the change has led to, if it
 * has been made after all:
 *
 *     const { ok } = await settle(steps, api.products.delete(id), () => isGone(api.products.get(id)));
 */
export async function settle<Data>(
  { wait }: Steps,
  change: Promise<ApiResponse<Data>>,
  look: () => Promise<Data | null | undefined | false>,
): Promise<ApiResponse<Data>> {
  const answer = await wait(change);
  if (answer.ok) return answer;
  const found = await wait(look());
  return found ? done(found) : answer;
}

/** For a change that can be made twice without harm: where no answer comes, it is sent once more. */
export async function insist<Data>({ wait }: Steps, change: () => Promise<ApiResponse<Data>>) {
  const answer = await wait(change());
  return answer.problem === 'NO_ANSWER' ? wait(change()) : answer;
}

/** Whether a record is no more, by the answer to a call for it. */
export const isGone = async (call: Promise<ApiResponse>) => (await call).status === NOT_FOUND;

/** The record that a call answers with, if it is as the change should have made it. */
export async function found<Data>(
  call: Promise<ApiResponse<Data>>,
  isChanged: (data: Data) => unknown,
) {
  const { ok, data } = await call;
  return ok && data && isChanged(data) ? data : undefined;
}

/** The same for a change that also takes the record out of the member's sight. */
export const goneOr = async <Data>(
  call: Promise<ApiResponse<Data>>,
  isChanged: (data: Data) => boolean,
) => (await isGone(call)) || (await found(call, isChanged)) !== undefined;

interface Making<Made, Row> {
  /** By which the same is known again when the member tries once more. */
  what: object;
  create: () => Promise<ApiResponse<Made>>;
  /** Loads the newest of their kind. */
  list: () => Promise<ApiResponse<Row[]>>;
  isIt: (row: Row) => boolean;
  /** What `create` would have answered. */
  read: (row: Row) => Promise<ApiResponse<Made>>;
  /** The same for what an earlier try has made: what the member has changed since goes into it. */
  renew?: (row: Row) => Promise<ApiResponse<Made>>;
}

/**
 * Makes what must exist once: an item, a group, a present of keys. Where the answer gets lost, the
 * entry that the list has gained is the one; so it is when the member was told of a failure and soon
 * tries again. Two quick touches are for the `once` of the command's slice.
 */
export async function make<Made, Row extends { id: Id }>(
  { getState, wait }: Steps,
  { what, create, list, isIt, read, renew = read }: Making<Made, Row>,
): Promise<ApiResponse<Made>> {
  const name = JSON.stringify([getState().auth.user?.id, what]);
  const start = await wait(list());
  if (!start.ok) return start;
  const before = (await wait(tries.find(name))) ?? (start.data ?? []).map(({ id }) => id);
  const gained = ({ ok, data }: ApiResponse<Row[]>) =>
    ok && data?.find((row) => !before.includes(row.id) && isIt(row));

  const earlier = gained(start);
  if (earlier) return take(renew(earlier));
  await wait(tries.keep(name, before));
  const answer = await wait(create());
  if (answer.ok || answer.problem === 'CLIENT_ERROR') {
    await wait(tries.forget(name));
    return answer;
  }
  const made = gained(await wait(list()));
  return made ? take(read(made)) : answer;

  async function take(call: Promise<ApiResponse<Made>>) {
    const whole = await wait(call);
    if (whole.ok) await wait(tries.forget(name));
    return whole;
  }
}
