import type { Dispatch, Middleware, MiddlewareAPI, UnknownAction } from '@reduxjs/toolkit';
import type { AnswerOf } from './slice';

/**
 * What a worker works with. Once a newer action of its type has arrived, each of these ends the old
 * worker at its next step: it changes nothing more, and the answer it waited for is dropped.
 */
export interface Steps<State, Api> {
  api: Api;
  dispatch: (action: UnknownAction) => void;
  getState: () => State;
  /** Waits for an answer: `const { ok, data } = await wait(api.products.get(id))`. */
  wait: <Answer>(answer: Promise<Answer>) => Promise<Answer>;
  delay: (milliseconds: number) => Promise<void>;
  /**
   * Dispatches `on`, and `off` when the work has ended: also when it fails, and before a newer
   * action starts its own.
   */
  during: <Result>(
    on: UnknownAction,
    off: UnknownAction,
    work: () => Promise<Result>,
  ) => Promise<Result>;
}

export interface Binding<State, Api> {
  type: string;
  worker(steps: Steps<State, Api>, action: UnknownAction): unknown;
  /** Run one after the other instead of letting the newest win: for what must not be lost. */
  queued?: boolean;
  /** Actions that differ in this parameter leave each other alone, as the loads of two tabs do. */
  apart?: string;
}

type ActionOf<Creator> = Creator extends (...args: never[]) => infer Action ? Action : never;
type Worker<State, Api, Creator> = (
  steps: Steps<State, Api>,
  action: ActionOf<Creator>,
) => boolean extends AnswerOf<ActionOf<Creator>>
  ? unknown
  : Promise<AnswerOf<ActionOf<Creator>> | false>;

/**
 * Binds workers to the actions that start them, by the names of the slice's creators:
 *
 *     export const chatWorkers = bind(chat, {
 *       async sendMessage({ api, wait }, { chatId, text }) { … },
 *     });
 */
export const binder =
  <State, Api>() =>
  <Creators extends Record<string, { type: string }>>(
    creators: Creators,
    workers: { [Name in keyof Creators]?: Worker<State, Api, Creators[Name]> },
    queued: (keyof Creators)[] = [],
    apart?: string,
  ): Binding<State, Api>[] =>
    Object.entries(workers).map(([name, worker]) => ({
      type: (creators[name] as { type: string }).type,
      worker: worker as Binding<State, Api>['worker'],
      queued: queued.includes(name),
      apart,
    }));

class Overtaken extends Error {}
const ends = new WeakMap<UnknownAction, Promise<unknown>>();

/** Starts the worker bound to each action, after the reducers have seen it. */
export function createRunner<State, Api>(
  api: Api,
  bindings: Binding<State, Api>[],
  report: (error: unknown) => void,
) {
  const byType = new Map(bindings.map((binding) => [binding.type, binding]));
  /** What the newest worker of each type has still to switch off. */
  const newest = new Map<string, Set<UnknownAction>>();
  const last = new Map<string, Promise<unknown>>();

  function stepsOf(
    store: MiddlewareAPI,
    isCurrent: () => boolean,
    toSwitchOff: Set<UnknownAction>,
  ): Steps<State, Api> {
    const ifCurrent = <Result>(step: () => Result) => {
      if (!isCurrent()) throw new Overtaken();
      return step();
    };
    const wait = async <Answer>(answer: Promise<Answer>) => {
      const result = await ifCurrent(() => answer);
      return ifCurrent(() => result);
    };
    const dispatch = (action: UnknownAction) => void ifCurrent(() => store.dispatch(action));
    return {
      api,
      dispatch,
      getState: () => ifCurrent(() => store.getState() as State),
      wait,
      delay: (ms) => wait(new Promise<void>((resolve) => setTimeout(resolve, ms))),
      async during(on, off, work) {
        dispatch(on);
        toSwitchOff.add(off);
        try {
          return await work();
        } finally {
          if (toSwitchOff.delete(off)) store.dispatch(off);
        }
      },
    };
  }

  const runner = (store: MiddlewareAPI) => (next: Dispatch) => (action: UnknownAction) => {
    const result = next(action);
    const binding = byType.get(action.type);
    if (!binding) return result;

    const { type, worker, queued, apart } = binding;
    const lane = apart ? `${type} ${action[apart]}` : type;
    const toSwitchOff = new Set<UnknownAction>();
    if (!queued) {
      newest.get(lane)?.forEach((off, _, left) => {
        left.delete(off);
        store.dispatch(off);
      });
      newest.set(lane, toSwitchOff);
    }
    const steps = stepsOf(store, () => queued || newest.get(lane) === toSwitchOff, toSwitchOff);
    const work = async () => worker(steps, action);
    const start = queued ? (last.get(lane) ?? Promise.resolve()).then(work) : work();
    const end = start.catch((error) => {
      if (!(error instanceof Overtaken)) report(error);
      return false;
    });
    if (queued) last.set(lane, end);
    ends.set(action, end);
    return result;
  };
  return runner as Middleware;
}

/** Dispatches a command and gives what its worker returns: false if it failed or was overtaken. */
export function run<Command extends UnknownAction>(
  dispatch: (action: UnknownAction) => unknown,
  command: Command,
) {
  dispatch(command);
  return Promise.resolve(ends.get(command)) as Promise<AnswerOf<Command> | false>;
}
