import type { Reducer, Store, UnknownAction } from '@reduxjs/toolkit';
import { storage } from '../platform/storage';

/** The slices that survive a restart, each with the fields that are never stored. */
export type Persisted<State> = { [Key in keyof State]?: (keyof State[Key])[] };

interface Settings {
  prefix: string;
  version: string;
  forcePurge: boolean;
}

const restoreType = 'PERSISTENCE_RESTORE';
/** What is under way ends with the process: restored, it would lock a screen for good. */
const busyFlag = /^is\w*(Fetching|Refreshing|Sending|Uploading)/;

/** Lets a reducer take back stored slices: their fields win, fields they lack keep their values. */
export const restorable =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action: UnknownAction) => {
    if (action.type !== restoreType || !state) return reducer(state, action);
    const restored = { ...state };
    for (const [key, fields] of Object.entries(action.slices as Partial<State>)) {
      const name = key as keyof State;
      restored[name] = { ...state[name], ...(fields as State[keyof State]) };
    }
    return restored;
  };

/**
 * Brings the stored slices back, unless another version of the application stored them, and from
 * then on writes each one as it changes. It always ends: what can't be read is left out. True for
 * an application that has never stored anything.
 */
export async function restore<State extends object>(
  store: Store<State>,
  persisted: Persisted<State>,
  { prefix, version, forcePurge }: Settings,
) {
  const keys = Object.keys(persisted) as (keyof State & string)[];
  const unreadable = Symbol();
  const found = await storage.get('reducerVersion').catch(() => unreadable);
  const isStale = found !== unreadable && found !== version;

  // The version is written only over a clean ground: else the next start takes the old slices back.
  let isClean = true;
  if (isStale || (found === version && forcePurge)) isClean = await drop(prefix);
  else store.dispatch({ type: restoreType, slices: await read(prefix, keys) });
  if (found !== version && isClean) {
    await storage.set('reducerVersion', version).catch(() => undefined);
  }

  let written = store.getState();
  /** What stands in the storage by now: a reload often brings nothing new. */
  const texts = new Map<string, string>();
  let isDue = false;
  const write = () => {
    isDue = false;
    const state = store.getState();
    for (const key of keys) {
      if (state[key] === written[key]) continue;
      const omitted = persisted[key] as string[];
      const fields = Object.entries(state[key] as object).filter(
        ([name]) => !busyFlag.test(name) && !omitted.includes(name),
      );
      const text = JSON.stringify(Object.fromEntries(fields));
      if (text === texts.get(key)) continue;
      texts.set(key, text);
      storage.set(prefix + key, text).catch(() => texts.delete(key));
    }
    written = state;
  };
  store.subscribe(() => {
    if (isDue) return;
    isDue = true;
    queueMicrotask(write);
  });
  return found === null;
}

async function read(prefix: string, keys: string[]) {
  const entries = keys.map(async (key) => {
    try {
      const slice = JSON.parse((await storage.get(prefix + key)) ?? 'null');
      return slice && typeof slice === 'object' ? [[key, slice]] : [];
    } catch {
      return [];
    }
  });
  return Object.fromEntries((await Promise.all(entries)).flat());
}

async function drop(prefix: string) {
  try {
    const keys = await storage.keys();
    await Promise.all(keys.filter((key) => key.startsWith(prefix)).map(storage.remove));
    return true;
  } catch {
    return false;
  }
}
