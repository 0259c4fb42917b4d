import type { Dispatch, Middleware, MiddlewareAPI, UnknownAction } from '@reduxjs/toolkit';
import type { Route } from '../route';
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
   * Dispatches what an answer leads to on the member's screen: a step to another one, a dialog. It
   * comes too late once the member has left the screen that the command was sent from; `elsewhere`
   * gives what is dispatched then, if anything is.
   */
  follow: (action: UnknownAction, elsewhere?: (left: Route) => UnknownAction) => void;
  /**
   * Dispatches `on`, and `off` when the work has ended: also when it fails, and before a newer
   * action starts its own.
   */
  during: <Result>(
    on: UnknownAction,
    off: UnknownAction,
    work: () => Promise<Result>,
  ) => Promise<Result>;
  /** Ends all other workers, and what they have switched on: their member is gone. */
  endOthers: () => void;
}

/** How commands of a slice stand to each other. Unless it is said here, the newest wins. */
interface Manners<State, Name> {
  /** Run one after the other: for what must not be lost. */
  queued?: Name[];
  /** Sent again while it is under way, a command waits for the same end: for what must not happen twice. */
  once?: Name[];
  /** Go on when the member signs out: they are the phone's own. */
  lasting?: Name[];
  /**
   * Commands that differ in this parameter leave each other alone, as the loads of two members do.
   * Where not all commands of the slice have it, it is told for each, and for those that take what
   * they are about from the store, where that stands there:
   *
   *     { once: ['publish'], apart: { get: 'userId', publish: ({ draft }) => draft.id } }
   */
  apart?: string | { [Command in Name & string]?: Apart<State> };
}
type Apart<State> = string | ((state: State) => unknown);

export interface Binding<State, Api> {
  type: string;
  worker(steps: Steps<State, Api>, action: UnknownAction): unknown;
  /** Whoever sends the action gets what the worker returns, and otherwise true unless it is false. */
  isAsking?: boolean;
  queued?: boolean;
  once?: boolean;
  lasting?: boolean;
  apart?: Apart<State>;
}

type ActionOf<Creator> = Creator extends (...args: never[]) => infer Action ? Action : never;
type Worker<State, Api, Creator> = (
  steps: Steps<State, Api>,
  action: ActionOf<Creator>,
) => AnswerOf<ActionOf<Creator>> extends true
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
  <Creators extends Record<string, { type: string; isAsking?: boolean }>>(
    creators: Creators,
    workers: { [Name in keyof Creators]?: Worker<State, Api, Creators[Name]> },
    { queued = [], once = [], lasting = [], apart }: Manners<State, keyof Creators> = {},
  ): Binding<State, Api>[] =>
    Object.entries(workers).map(([name, worker]) => ({
      type: (creators[name] as Creators[string]).type,
      isAsking: creators[name]?.isAsking,
      worker: worker as Binding<State, Api>['worker'],
      queued: queued.includes(name),
      once: once.includes(name),
      lasting: lasting.includes(name),
      apart: typeof apart === 'string' ? apart : apart?.[name],
    }));

class Overtaken extends Error {}
interface End {
  answer: Promise<unknown>;
  /** Nobody waits for the answer any more. */
  isOvertaken: () => boolean;
  /** The screen that the command was sent from, if the member has left it. */
  left: () => Route | undefined;
  /** Who sends the same again is with it again. */
  rejoin: () => void;
}
const ends = new WeakMap<UnknownAction, End>();

interface Running {
  lane: string;
  toSwitchOff: Set<UnknownAction>;
  lasting?: boolean;
}

interface Settings<State> {
  report: (error: unknown) => void;
  /** Gives the screen that shows. */
  placeOf?: (state: State) => Route | undefined;
}

/** Starts the worker bound to each action, after the reducers have seen it. */
export function createRunner<State, Api>(
  api: Api,
  bindings: Binding<State, Api>[],
  { report, placeOf = () => undefined }: Settings<State>,
) {
  const byType = new Map(bindings.map((binding) => [binding.type, binding]));
  const running = new Set<Running>();
  /** The newest worker of each lane, and when the last one there ends. */
  const newest = new Map<string, Running>();
  const last = new Map<string, End>();

  function stepsOf(
    store: MiddlewareAPI,
    mine: Running,
  ): Steps<State, Api> & Pick<End, 'left' | 'rejoin'> {
    const ifCurrent = <Result>(step: () => Result) => {
      if (!running.has(mine)) throw new Overtaken();
      return step();
    };
    const wait = async <Answer>(answer: Promise<Answer>) => {
      const result = await ifCurrent(() => answer);
      return ifCurrent(() => result);
    };
    const here = () => placeOf(store.getState());
    let place = here();
    const left = () => (place?.key === here()?.key ? undefined : place);
    const dispatch = (action: UnknownAction) =>
      ifCurrent(() => {
        const wasLeft = left();
        store.dispatch(action);
        // Where the worker itself leads, the member is still with it.
        if (!wasLeft) place = here();
      });
    return {
      api,
      left,
      rejoin: () => {
        place = here();
      },
      dispatch,
      follow: (action, elsewhere) =>
        ifCurrent(() => {
          const from = left();
          if (!from) dispatch(action);
          else if (elsewhere) dispatch(elsewhere(from));
        }),
      getState: () => ifCurrent(() => store.getState() as State),
      wait,
      delay: (ms) => wait(new Promise<void>((resolve) => setTimeout(resolve, ms))),
      async during(on, off, work) {
        dispatch(on);
        mine.toSwitchOff.add(off);
        try {
          return await work();
        } finally {
          if (mine.toSwitchOff.delete(off)) store.dispatch(off);
        }
      },
      endOthers() {
        for (const other of running) {
          if (other === mine || other.lasting) continue;
          end(store, other);
          // The next member's commands don't wait for answers that nobody wants any more.
          leaveLane(other);
        }
      },
    };
  }

  function end(store: MiddlewareAPI, worker: Running) {
    running.delete(worker);
    for (const off of worker.toSwitchOff) {
      worker.toSwitchOff.delete(off);
      store.dispatch(off);
    }
  }

  function leaveLane(worker: Running) {
    if (newest.get(worker.lane) !== worker) return;
    newest.delete(worker.lane);
    last.delete(worker.lane);
  }

  const runner = (store: MiddlewareAPI) => (next: Dispatch) => (action: UnknownAction) => {
    const result = next(action);
    const binding = byType.get(action.type);
    if (!binding) return result;

    const { type, worker, isAsking, queued, once, lasting, apart } = binding;
    const subject = typeof apart === 'function' ? apart(store.getState()) : apart && action[apart];
    const lane = `${once ? JSON.stringify(action) : type} ${subject}`;
    const before = last.get(lane);
    if (once && before) {
      before.rejoin();
      ends.set(action, before);
      return result;
    }
    const mine: Running = { lane, toSwitchOff: new Set(), lasting };
    const overtaken = newest.get(lane);
    if (!queued && overtaken) end(store, overtaken);
    running.add(mine);
    newest.set(lane, mine);
    const { left, rejoin, ...steps } = stepsOf(store, mine);
    let isOvertaken = false;
    const work = async () => {
      if (!running.has(mine)) throw new Overtaken();
      const answer = await worker(steps, action);
      return isAsking ? answer : answer !== false;
    };
    const answer = (queued && before ? before.answer.then(work) : work())
      .catch((error) => {
        isOvertaken = error instanceof Overtaken;
        if (!isOvertaken) report(error);
        return false;
      })
      .finally(() => {
        running.delete(mine);
        leaveLane(mine);
      });
    const ending = { answer, isOvertaken: () => isOvertaken, left, rejoin };
    last.set(lane, ending);
    ends.set(action, ending);
    return result;
  };
  return runner as Middleware;
}

/** Settles when what an action has started has ended. */
export const endOf = async (action: UnknownAction) => void (await ends.get(action)?.answer);

/**
 * Dispatches a command and gives its answer: false if it failed or was overtaken. `tell` runs after a
 * failure that still concerns the member, with the screen that they have left meanwhile, if they have.
 */
export async function run<Command extends UnknownAction>(
  dispatch: (action: UnknownAction) => unknown,
  command: Command,
  tell?: (left?: Route) => void,
) {
  dispatch(command);
  const end = ends.get(command);
  const answer = end ? await end.answer : true;
  if (answer === false && !end?.isOvertaken()) tell?.(end?.left());
  return answer as AnswerOf<Command> | false;
}
