import type { Store, UnknownAction } from '@reduxjs/toolkit';
import { bindActionCreators } from '@reduxjs/toolkit';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { Provider, useStore } from 'react-redux';
import { DialogScope } from '../components/dialogs/DialogLayer';
import { endOf } from '../core/kit/runner';
import {
  back,
  jump,
  navigate,
  pop,
  push,
  replace,
  reset,
  setParams,
} from '../core/navigator/navigator';
import type { RouteParams } from '../core/navigator/params';
import type { RouteName } from '../core/navigator/tree';
import type { Route } from '../core/route';
import type { RootState } from '../state/root';
import { emptied } from './emptied';
import type { Header } from './headers';

const RouteContext = createContext<Route>({ key: '', routeName: '' });

interface Props {
  route: Route;
  focused: boolean;
  /** The screen couldn't be drawn: it sees nothing of what was loaded until it has loaded it anew. */
  afresh?: boolean;
  children: ReactNode;
}

/** Gives a screen its route, and its own view of the store: while covered, it isn't drawn again. */
export function ScreenScope({ route, focused, afresh = false, children }: Props) {
  const store = useStore<RootState>();
  const [view] = useState(() => createView(store, focused, afresh));
  // Who waits for the screen is told once it has caught up with the store.
  const [isUpToDate, setUpToDate] = useState(false);
  useLayoutEffect(() => {
    view.setFocused(focused);
    setUpToDate(focused);
  }, [view, focused]);
  useEffect(() => (isUpToDate ? view.arrive() : undefined), [view, isUpToDate]);
  const around = useCallback(
    (content: ReactNode) => (
      <RouteContext value={route}>
        <Provider store={view}>{content}</Provider>
      </RouteContext>
    ),
    [route, view],
  );
  return around(
    <DialogScope isInSight={focused} around={around}>
      {children}
    </DialogScope>,
  );
}

type Test = (state: RootState) => boolean;
const never: Test = () => false;

/**
 * The store as a screen sees it: it stands still while the screen is covered or reloads. Drawn afresh,
 * a screen finds it empty until all that it sends as it opens has ended.
 */
function createView(store: Store<RootState>, isFocused: boolean, isAfresh: boolean) {
  const listeners = new Set<() => void>();
  const arrivals = new Set<() => void>();
  let isLive = isFocused;
  let hasArrived = false;
  let reloads = never;
  let isEmpty = isAfresh;
  let underWay = 0;
  let seen = isEmpty ? emptied(store.getState()) : store.getState();

  const stands = () => !isLive || isEmpty || reloads(store.getState());
  const tellAll = () => {
    for (const tell of listeners) tell();
  };
  function fillIfLoaded() {
    if (!isEmpty || !hasArrived || underWay > 0) return;
    isEmpty = false;
    tellAll();
  }
  function getState() {
    if (!stands()) seen = store.getState();
    return seen;
  }
  return {
    ...store,
    getState,
    dispatch<Action extends UnknownAction>(action: Action) {
      const result = store.dispatch(action);
      if (isEmpty) {
        underWay += 1;
        endOf(action).then(() => {
          underWay -= 1;
          fillIfLoaded();
        });
      }
      return result;
    },
    subscribe(listener: () => void) {
      const tell = () => stands() || listener();
      const unsubscribe = store.subscribe(tell);
      listeners.add(tell);
      return () => {
        unsubscribe();
        listeners.delete(tell);
      };
    },
    isFocused: () => isLive,
    setFocused(isNow: boolean) {
      if (isNow === isLive) return;
      getState();
      isLive = isNow;
      tellAll();
    },
    /** Tells all who wait for the screen that it shows; gives what ends the visit. */
    arrive() {
      hasArrived = true;
      for (const run of arrivals) run();
      fillIfLoaded();
      return () => {
        hasArrived = false;
      };
    },
    onArrival(run: () => void) {
      arrivals.add(run);
      if (hasArrived) run();
      return () => void arrivals.delete(run);
    },
    standWhile(test: Test) {
      reloads = test;
    },
  };
}
const useView = () => useStore() as unknown as ReturnType<typeof createView>;

type ParamsOf<Name extends RouteName> = Name extends RouteName
  ? RouteParams[Name] extends undefined
    ? object
    : NonNullable<RouteParams[Name]>
  : never;
/** What a screen is drawn with: the params of the routes that it stands under. */
export type ScreenProps<Name extends RouteName> = { params: ParamsOf<Name> };

const steps = { navigate, push, replace, reset, pop, jump };

/** The navigation of a screen. Who changes its params names its route: `useNavigation<'Request'>()`. */
export function useNavigation<Name extends RouteName = never>() {
  const route = useContext(RouteContext);
  const { dispatch, isFocused } = useView();
  return useMemo(
    () => ({
      ...bindActionCreators(steps, dispatch),
      /** Leaves this screen, however often it is called. */
      back: () => void dispatch(back(route.key)),
      setParams: (params: Partial<RouteParams[Name]>) =>
        void dispatch(setParams(route.key, params as object)),
      routeName: route.routeName,
      routeKey: route.key,
      isFocused,
    }),
    [route, dispatch, isFocused],
  );
}

/** Runs `effect` each time the screen comes into focus, the first time included. */
export function useFocus(effect: () => void) {
  const { onArrival } = useView();
  const run = useEffectEvent(effect);
  useEffect(() => onArrival(() => run()), [onArrival]);
}

/**
 * Sends a screen's command as it opens, also out of sight, and whenever it comes into focus. Where
 * that reloads a list, `isLoading` keeps what the screen shows until the new rows are there.
 */
export function useSetup(command: UnknownAction, isLoading: Test = never) {
  const { dispatch, standWhile } = useView();
  const run = useEffectEvent(() => void dispatch(command));
  useEffect(() => standWhile(isLoading));
  useEffect(() => run(), []);
  useFocus(() => void dispatch(command));
}

export const HeaderContext = createContext((_?: Header) => {});

/**
 * Lays what a screen knows only while it shows over its standard header. Tabs have none, so there
 * it changes nothing.
 */
export function useHeader(header: Header) {
  const show = useContext(HeaderContext);
  useLayoutEffect(() => show(header));
  // What the screen draws instead may have nothing to say of its own.
  useLayoutEffect(() => () => show(), [show]);
}

export const ScrollContext = createContext((_: number) => {});

/**
 * Gives what a list in a group of tabs calls with how far it is scrolled, so that the header above
 * makes room.
 */
export const useTabScroll = () => useContext(ScrollContext);
