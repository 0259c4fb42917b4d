import type { Id } from '../../core/records';
import type { ApiResponse } from '../../core/rest/client';
import type { Steps } from './steps';

/**
 * An answer may get lost after the back-end has done what it was asked for, and then it refuses to
 * do it again. So no change has failed before the back-end was asked how things stand.
 */

const NOT_FOUND = 404;
const done = <Data>(data: Data): ApiResponse<Data> => ({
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

/** Whether a record is no more, by the answer to a call for it. */
export const isGone = async (call: Promise<ApiResponse>) => (await call).status === NOT_FOUND;

/** The record that a call answers with, if it is as the change should have made it. */
export async function found<Data>(
  call: Promise<ApiResponse<Data>>,
  isChanged: (data: Data) => boolean,
) {
  const { ok, data } = await call;
  return ok && data && isChanged(data) ? data : undefined;
}

interface Making<Made, Row> {
  /** What is made, so that the same can be known again when the member tries once more. */
  what: object;
  create: () => Promise<ApiResponse<Made>>;
  /** Loads the newest of their kind. */
  list: () => Promise<ApiResponse<Row[]>>;
  isIt: (row: Row) => boolean;
  /** What `create` would have answered. */
  read: (row: Row) => Promise<ApiResponse<Made>>;
}
/** What was there before a try whose end nobody could tell. */
const unsure = new Map<string, Id[]>();

/**
 * Makes what must exist once: an item, a group, a present of keys. Where the answer gets lost, the
 * entry that the list has gained is the one; so it is when the member was told of a failure and tries
 * again later.
 */
export async function make<Made, Row extends { id: Id }>(
  { getState, wait }: Steps,
  { what, create, list, isIt, read }: Making<Made, Row>,
): Promise<ApiResponse<Made>> {
  const name = JSON.stringify([getState().auth.user?.id, what]);
  const tried = unsure.get(name);
  const start = await wait(list());
  if (!start.ok) return start;
  const idsOf = (rows: Row[] | null) => (rows ?? []).map(({ id }) => id);
  const gained = (rows: Row[] | null, before: Id[]) =>
    rows?.find((row) => !before.includes(row.id) && isIt(row));

  const before = tried ?? idsOf(start.data);
  const earlier = gained(start.data, before);
  if (earlier) return take(earlier);
  const answer = await wait(create());
  if (answer.ok ? answer.data : answer.problem === 'CLIENT_ERROR') {
    unsure.delete(name);
    return answer;
  }
  unsure.set(name, before);
  const end = await wait(list());
  const made = gained(end.data as Row[] | null, before);
  if (made) return take(made);
  if (end.ok) unsure.delete(name);
  return answer.ok ? lost : answer;

  async function take(row: Row) {
    const whole = await wait(read(row));
    if (whole.ok) unsure.delete(name);
    return whole;
  }
}
const lost = { ok: false, problem: 'NO_ANSWER', status: null, data: null } as const;
