import type { Reducer, UnknownAction } from '@reduxjs/toolkit';

declare const answer: unique symbol;
/** Marks a command with what it is answered. Only the compiler sees it. */
type Asking<Answer> = { readonly [answer]?: Answer };
/** What a command gives that didn't fail: any other than these is just done. */
export type AnswerOf<Command> =
  Command extends Asking<infer Answer> ? (unknown extends Answer ? true : Answer) : true;

/** One line of a slice's table: what an action carries and, unless it is a command, what it changes. */
export interface Entry<Args extends unknown[], Params, State> {
  prepare(...args: Args): Params;
  handle?(state: State, params: Params): State;
  isAsking?: boolean;
}

type Patches<Table, State> = { [Name in keyof Table]: Entry<[], object, State> };

export interface Kit<State> {
  /** An action that changes this slice. */
  on(handle: (state: State) => State): Entry<[], object, State>;
  on<Args extends unknown[], Params extends object>(
    prepare: (...args: Args) => Params,
    handle: (state: State, params: Params) => State,
  ): Entry<Args, Params, State>;
  /**
   * An action that carries a field's new value: `setProduct: put('product')`. The action names the
   * value as the field does, or by the name given: `setPendings: put('numPendings', 'num')`.
   */
  put<Key extends keyof State & string, Name extends string = Key>(
    key: Key,
    name?: Name,
  ): Entry<[value: State[Key]], Record<Name, State[Key]>, State>;
  /** As `put`, for a value that may be left out: the field then goes back to its initial value. */
  optional<Key extends keyof State & string, Name extends string = Key>(
    key: Key,
    name?: Name,
  ): Entry<[value?: State[Key] | null], Record<Name, State[Key] | null | undefined>, State>;
  /** Actions that lay fixed values over the state: `...patch({ setFetching: { isFetching: true } })`. */
  patch<Table extends Record<string, Partial<State>>>(table: Table): Patches<Table, State>;
  /** An action that leaves the slice alone: a worker answers it. */
  command(): Entry<[], object, State>;
  command<Args extends unknown[], Params extends object>(
    prepare: (...args: Args) => Params,
  ): Entry<Args, Params, State>;
  /**
   * A command with an answer, which its worker has to give and whoever sends it gets:
   *
   *     publish: asking<Id>(),
   *     request: asking<Id>()((productId: Id) => ({ productId })),
   *
   *     const chatId = await send(products.request(productId)); // false if it failed
   */
  asking<Answer>(): Entry<[], Asking<Answer>, State> &
    (<Args extends unknown[], Params extends object>(
      prepare: (...args: Args) => Params,
    ) => Entry<Args, Params & Asking<Answer>, State>);
}

/** `checkSummaryV2` gives `CHECK_SUMMARY_V2`. */
type Upper<Name extends string> = Name extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? '' : '_'}${Uppercase<First>}${Upper<Rest>}`
  : '';
const upper = (name: string) => name.replace(/[A-Z]/g, '_$&').toUpperCase();

type Creator<Line, State> =
  Line extends Entry<infer Args, infer Params, State>
    ? ((...args: Args) => { type: string } & Params) & { type: string }
    : never;

const none = () => ({});
const kitOf = (initialState: unknown) => ({
  on: (first: unknown, second?: unknown) =>
    second ? { prepare: first, handle: second } : { prepare: none, handle: first },
  put: (key: string, name = key) => ({
    prepare: (value: unknown) => ({ [name]: value }),
    handle: (state: object, params: Record<string, unknown>) => ({ ...state, [key]: params[name] }),
  }),
  optional: (key: string, name = key) => ({
    prepare: (value: unknown) => ({ [name]: value }),
    handle: (state: object, params: Record<string, unknown>) => ({
      ...state,
      [key]: params[name] ?? (initialState as Record<string, unknown>)[key],
    }),
  }),
  patch: (table: Record<string, object>) =>
    Object.fromEntries(
      Object.entries(table).map(([name, values]) => [
        name,
        { prepare: none, handle: (state: object) => ({ ...state, ...values }) },
      ]),
    ),
  command: (prepare = none) => ({ prepare }),
  asking: () => {
    const asking = (prepare: unknown) => ({ prepare, isAsking: true });
    return Object.assign(asking, asking(none));
  },
});

/**
 * A slice of the store from one table: for each action its parameters by name, and what it changes.
 *
 *     const { types, creators, reducer } = defineSlice('LOADING_', initialState, ({ on, command }) => ({
 *       show: on((opacity?: number) => ({ opacity }), (state, { opacity }) => ({ ...state, opacity })),
 *       hide: on(() => initialState),
 *       refresh: command((id: number) => ({ id })),
 *     }));
 */
export function defineSlice<State, Table extends Record<string, Entry<never[], object, State>>>(
  prefix: string,
  initialState: State,
  define: (kit: Kit<State>) => Table,
) {
  const types: Record<string, string> = {};
  const creators: Record<string, unknown> = {};
  const handlers: Record<string, (state: State, action: UnknownAction) => State> = {};
  const table = define(kitOf(initialState) as unknown as Kit<State>);
  for (const [name, { prepare, handle, isAsking }] of Object.entries(table)) {
    const type = prefix + upper(name);
    types[upper(name)] = type;
    const create = (...args: never[]) => ({ ...prepare(...args), type });
    creators[name] = Object.assign(create, { type, isAsking });
    // Parameters often go into the state as they are, so the type isn't among them.
    if (handle) handlers[type] = (state, { type: _, ...params }) => handle(state, params);
  }
  const reducer: Reducer<State> = (state = initialState, action: UnknownAction) =>
    handlers[action.type]?.(state, action) ?? state;

  return {
    types: types as { [Name in keyof Table & string as Upper<Name>]: string },
    creators: creators as { [Name in keyof Table]: Creator<Table[Name], State> },
    handlers,
    reducer,
    initialState,
  };
}
