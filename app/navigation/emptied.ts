import { type RootState, reducers } from '../state/root';

/** Who the member is, what they are writing, and what no screen loads by itself. */
const staying = [
  'address',
  'auth',
  'categories',
  'conditions',
  'global',
  'invitationCode',
  'loading',
  'myProfile',
  'navigator',
  'publish',
  'rate',
  'system',
  'wizard',
  'writing',
] as const satisfies (keyof RootState)[];

/** The store as if no screen had loaded anything yet. */
export function emptied(state: RootState): RootState {
  const blank = Object.entries(reducers).map(([name, reducer]) => [
    name,
    reducer(undefined, { type: '' }),
  ]);
  const kept = staying.map((name) => [name, state[name]]);
  return Object.fromEntries([...blank, ...kept]);
}
