import type { Dispatch, Store } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { config } from '../../core/config';
import { log } from '../../core/log';
import { navigate } from '../../core/navigator/navigator';
import { devicePermissions } from '../../core/permissions';
import system from '../../core/system';
import { setBadge } from '../../platform/badge';
import { isOnErrand } from '../../platform/errands';
import { links } from '../../platform/links';
import { type PushMessage, push } from '../../platform/push';
import { routeAddress } from '../../platform/routeAddress';
import auth from '../../state/auth';
import badges, { watchBadge } from '../../state/badges';
import { useStore } from '../../state/hooks';
import navigation from '../../state/navigation';
import type { RootState } from '../../state/root';
import { openMessage, receiveMessage } from '../../workflows/pushMessages';
import { updater } from '../../workflows/updates';
import { makeWay } from './dismissal';

/** What the phone tells the application as long as that runs. */
export function usePhoneEvents() {
  const store = useStore();
  useEffect(() => {
    const services = [listenToLinks, listenToRoutes, listenToMessages, watchForeground, showBadge];
    return together(services.map((listen) => listen(store)));
  }, [store]);
}

type End = () => void;
type Listen = (store: Store<RootState>) => End;

const together =
  (ends: End[]): End =>
  () => {
    for (const end of ends) end();
  };

/** Asks what has started the application, which a phone tells once, unless listening ends at once. */
function askOnce<Answer>(ask: () => Promise<Answer | null>, use: (answer: Answer) => void) {
  let isOver = false;
  Promise.resolve()
    .then(() => (isOver ? null : ask()))
    .then((answer) => answer && !isOver && use(answer))
    .catch((error) => log('Nothing known of the start', error));
  return () => {
    isOver = true;
  };
}

const listenToLinks: Listen = (store) => {
  const follow = (url: string) => void store.dispatch(navigation.followLink(url));
  return together([
    links.onOpen((url) => makeWay(store, () => follow(url))),
    askOnce(links.initial, follow),
  ]);
};

/** For tests: the members' way to a route is its buttons, its links and its messages. */
const listenToRoutes: Listen = ({ dispatch }) =>
  routeAddress.onOpen(({ routeName, params }) => {
    if (config.isLocal) dispatch(navigate(routeName as 'Home', params as undefined));
  });

const listenToMessages: Listen = (store) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let opened: string | undefined;
  // An iPhone tells of the message that started the application in both ways.
  function open(message: PushMessage) {
    if (message.messageId && message.messageId === opened) return;
    opened = message.messageId;
    openMessage(store.dispatch, message);
  }
  return together([
    push.onToken((token) => void store.dispatch(auth.saveNotificationToken(token))),
    push.onMessage((message) => receiveMessage(store, message)),
    push.onOpened((message) => makeWay(store, () => open(message))),
    askOnce(push.initial, (message) => {
      timer = setTimeout(open, 1500, message);
    }),
    () => clearTimeout(timer),
  ]);
};

const watchForeground: Listen = ({ dispatch }) => {
  const lookForUpdate = updater(dispatch);
  let last: AppStateStatus | undefined;
  let left: number | undefined;
  const subscription = AppState.addEventListener('change', (now) => {
    // Who is at the camera, or at another page that was opened from here, hasn't left.
    if (now === 'background' && !isOnErrand()) left = Date.now();
    if (now === 'active' && last !== 'active') {
      refresh(dispatch);
      lookForUpdate(left && (Date.now() - left) / 1000);
      left = undefined;
    }
    last = now;
  });
  // By then the first screen stands.
  const timer = setTimeout(() => {
    refresh(dispatch);
    lookForUpdate();
  }, 2000);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};

/** Brings the counters up to date, and tells the back-end where and whether to send messages. */
async function refresh(dispatch: Dispatch) {
  dispatch(badges.check());
  dispatch(auth.getAndSaveNotificationToken());
  const { check, TYPES } = devicePermissions;
  const location = await check(TYPES.LOCATION);
  const notification = await check(TYPES.PUSH_NOTIFICATIONS);
  dispatch(system.savePermissions({ location, notification }));
}

const showBadge: Listen = ({ getState, subscribe }) => {
  const watch = watchBadge((count) => setBadge(count).catch((error) => log('No badge', error)));
  return subscribe(() => watch(getState()));
};
