import type { ModalContent } from '../core/dialogs/dialog';
import { defineSlice } from '../core/kit/slice';
import { appendRepeated } from '../core/pagination';
import type { FeedNotification, Id } from '../core/records';
import type { Route } from '../core/route';
import { emptyList, type PagedList, pagedList } from './shared/lists';

/** Drops in from the top: a push message that arrives while the application is open, or a failure. */
export interface Banner {
  id: Id;
  title?: string;
  text: string;
  /** How long it stays, in milliseconds. */
  duration: number;
  /** The screen that it's about, which gives it a title, and where a touch leads. */
  route?: Route;
  onPress?: (banner: Banner) => void;
  onHide?: (banner: Banner) => void;
}

interface NotificationState extends PagedList<FeedNotification> {
  /** Unread notices. */
  numPendings: number;
  localNotifications: Banner[];
}
const initialState: NotificationState = {
  ...emptyList(10),
  isFetching: true,
  numPendings: 0,
  localNotifications: [],
};

const slice = defineSlice('NOTIFICATIONS_', initialState, (kit) => {
  const { on, put, command } = kit;
  const ofBanner = (notification: Banner) => ({ notification });
  return {
    ...pagedList(kit, initialState, appendRepeated),
    setPendings: put('numPendings', 'num'),
    flagAsRead: on((state) => {
      const read = Object.entries(state.byId).map(([id, notice]) => [
        id,
        { ...notice, read: true },
      ]);
      return { ...state, byId: Object.fromEntries(read) };
    }),
    /** One that is there already stays as it is. */
    pushLocalNotification: on(ofBanner, (state, { notification }) =>
      state.localNotifications.some(({ id }) => id === notification.id)
        ? state
        : { ...state, localNotifications: [...state.localNotifications, notification] },
    ),
    popLocalNotification: on(ofBanner, (state, { notification }) => ({
      ...state,
      localNotifications: state.localNotifications.filter(({ id }) => id !== notification.id),
    })),

    // Nothing sends these yet.
    check: command(),
    decrementPendings: on((state) => ({ ...state, numPendings: state.numPendings - 1 })),
  };
});
export const { types: NotificationTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;

/** Tells a member who has gone on that something has failed on the screen that they left. */
export const failureOn = (route: Route, { title, text }: ModalContent) =>
  slice.creators.pushLocalNotification({
    id: `failure on ${route.key}`,
    title,
    text: text ?? title ?? '',
    duration: 10000,
    route,
  });
