import type { ModalContent, ModalRequest } from './dialogs/dialog';
import { defineSlice } from './kit/slice';

type Timer = ReturnType<typeof setInterval>;
/** A yes or no, or one of `FLAG_STATUS`. What a command is answered comes with `useCommand`. */
export type FlagValue = string | boolean | undefined;

export interface GlobalState {
  /** Whether the back-end answers. */
  connected: boolean;
  // Nothing shows these two: the overlay goes by the slice `loading`.
  loading: boolean;
  loadingOpacity: number;
  info: ModalContent | null;
  success: ModalContent | null;
  error: ModalContent | null;
  modalRequest: ModalRequest | null;
  /** Repeating timers, kept so that they can be stopped from anywhere. */
  intervals: Timer[];
  /** What a screen or a worker leaves for another one, by name. */
  flag: Record<string, FlagValue>;
}

/** The values of flags, and the names of those that several screens and workers share. */
export const FLAG_STATUS = {
  UNDEFINED: undefined,
  WAITING: 'WAITING',
  LOADING: 'WAITING',
  SUCCESS: 'SUCCESS',
  OK: 'SUCCESS',
  ERROR: 'ERROR',
  TRUE: true,
  FALSE: false,
  FETCH: 'FETCH',
  FIRST_SESSION: 'FIRST_SESSION',
  FIRST_HOME: 'FIRST_HOME',
  FIRST_LOGIN: 'FIRST_LOGIN',
  UPDATED_ADDRESS_TO_VALID: 'UPDATED_ADDRESS_TO_VALID',
  REQUEST_CHAT: 'REQUEST_CHAT',
  FETCH_MY_WISHES: 'FETCH_MY_WISHES',
  FETCH_MY_PRODUCTS: 'FETCH_MY_PRODUCTS',
  PRIVATIZE_PRODUCT: 'PRIVATIZE_PRODUCT',
  FACEBOOK_FRIENDS: 'FACEBOOK_FRIENDS',
} as const;

const initialState: GlobalState = {
  connected: true,
  loading: false,
  loadingOpacity: 0.8,
  info: null,
  success: null,
  error: null,
  modalRequest: null,
  intervals: [],
  flag: {},
};

const idle = { loading: false, loadingOpacity: initialState.loadingOpacity };
const busy = (opacity?: number | null) => ({
  loading: true,
  loadingOpacity: opacity || initialState.loadingOpacity,
});
const flagged = (state: GlobalState, key: string, value: FlagValue): GlobalState => ({
  ...state,
  flag: { ...state.flag, [key]: value },
});
const unflagged = (state: GlobalState, removed: string): GlobalState => {
  const { [removed]: _, ...flag } = state.flag;
  return { ...state, flag };
};

const slice = defineSlice('GLOBAL_', initialState, ({ on, optional, patch }) => {
  const keyOf = (key: string) => ({ key });
  const flag = (value: FlagValue) => on(keyOf, (state, { key }) => flagged(state, key, value));
  const flagIdle = (value: FlagValue) =>
    on(keyOf, (state, { key }) => ({ ...flagged(state, key, value), ...idle }));
  const flagBusy = on(
    (key: string, opacity?: number) => ({ key, opacity }),
    (state, { key, opacity }) => ({
      ...flagged(state, key, FLAG_STATUS.WAITING),
      ...busy(opacity),
    }),
  );

  return {
    ...patch({
      cleanFlag: { flag: {} },
      cleanModals: { info: null, success: null, error: null, modalRequest: null },
      cleanInfo: { info: null },
      cleanSuccess: { success: null },
      cleanError: { error: null },
      cleanModalRequest: { modalRequest: null },
      connect: { connected: true },
      disconnect: { connected: false },
    }),
    info: optional('info', 'msg'),
    success: optional('success', 'msg'),
    error: optional('error', 'msg'),
    modalRequest: optional('modalRequest', 'requestData'),

    setTrue: flag(FLAG_STATUS.TRUE),
    setFalse: flag(FLAG_STATUS.FALSE),
    remove: on(keyOf, (state, { key }) => unflagged(state, key)),

    addInterval: on(
      (interval: Timer) => ({ interval }),
      (state, { interval }) => ({ ...state, intervals: [...state.intervals, interval] }),
    ),
    // As `removeInterval`, it reaches outside the state: a timer out of the list must not run on.
    cleanIntervals: on((state) => {
      state.intervals.forEach(clearInterval);
      return { ...state, intervals: [] };
    }),

    // Nothing sends these yet.
    clean: on(() => initialState),
    removeInterval: on(
      (interval: Timer) => ({ interval }),
      (state, { interval }) => {
        clearInterval(interval);
        return { ...state, intervals: state.intervals.filter((other) => other !== interval) };
      },
    ),
    set: on(
      (key: string, value: FlagValue) => ({ key, value }),
      (state, { key, value }) => flagged(state, key, value),
    ),
    setUndefined: flag(FLAG_STATUS.UNDEFINED),
    setWaiting: flag(FLAG_STATUS.WAITING),
    setLoading: flag(FLAG_STATUS.LOADING),
    setSuccess: flag(FLAG_STATUS.SUCCESS),
    setOk: flag(FLAG_STATUS.OK),
    setError: flag(FLAG_STATUS.ERROR),
    showLoading: on(
      (opacity?: number | null) => ({ opacity }),
      (state, { opacity }) => ({ ...state, ...busy(opacity) }),
    ),
    ...patch({ hideLoading: idle }),
    setUndefinedWithLoading: flagIdle(FLAG_STATUS.UNDEFINED),
    setWaitingWithLoading: flagBusy,
    setLoadingWithLoading: flagBusy,
    setSuccessWithLoading: flagIdle(FLAG_STATUS.SUCCESS),
    setErrorWithLoading: flagIdle(FLAG_STATUS.ERROR),
    removeWithLoading: on(keyOf, (state, { key }) => ({ ...unflagged(state, key), ...idle })),
  };
});
export const { types: GlobalTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
