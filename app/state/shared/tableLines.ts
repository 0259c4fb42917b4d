import type { Entry, Kit } from '../../core/kit/slice';

/** Lines that the tables of many slices share. */

/** `setSending` and `unsetSending` for the field `isSending`, and so on. */
export const switches = <Name extends string, State extends Record<`is${Name}`, boolean>>(
  { patch }: Kit<State>,
  ...names: Name[]
) =>
  patch(
    Object.fromEntries(
      names.flatMap((name) => [
        [`set${name}`, { [`is${name}`]: true }],
        [`unset${name}`, { [`is${name}`]: false }],
      ]),
    ) as Record<`set${Name}` | `unset${Name}`, Partial<State>>,
  );

/** Lays the given fields over a record of the state, which may still be missing. */
export const merge = <State, Key extends keyof State>({ on }: Kit<State>, key: Key) =>
  on(
    (fields: Partial<NonNullable<State[Key]>>) => ({ fields }),
    (state, { fields }) => ({ ...state, [key]: { ...state[key], ...fields } }),
  );

type Lifted<Table, State> = {
  [Name in keyof Table]: Table[Name] extends Entry<infer Args, infer Params, infer _Inner>
    ? Entry<Args, Params, State>
    : never;
};

/**
 * Lines written for one record of the state:
 *
 *     ...within(kit, 'search', ({ put }) => ({ updateText: put('text') })),
 */
export const within = <
  State,
  Key extends keyof State,
  Table extends Record<string, Entry<never[], object, State[Key]>>,
>(
  kit: Kit<State>,
  key: Key,
  define: (kit: Pick<Kit<State[Key]>, 'on' | 'put' | 'patch'>) => Table,
) =>
  Object.fromEntries(
    Object.entries(define(kit as unknown as Kit<State[Key]>)).map(([name, { prepare, handle }]) => [
      name,
      {
        prepare,
        handle: (state: State, params: object) => ({
          ...state,
          [key]: handle?.(state[key], params),
        }),
      },
    ]),
  ) as Lifted<Table, State>;

/** The same lines for another list of the slice: `suffixed('Wishes', { set })` gives `setWishes`. */
export const suffixed = <Suffix extends string, Table extends object>(
  suffix: Suffix,
  table: Table,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, line]) => [name + suffix, line]),
  ) as unknown as { [Name in keyof Table & string as `${Name}${Suffix}`]: Table[Name] };
