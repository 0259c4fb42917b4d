import { defineSlice } from '../core/kit/slice';
import { appendRepeated } from '../core/pagination';
import type { FeedNotification, Id } from '../core/records';
import { emptyList, type PagedList, pagedList } from './shared/lists';

/** Drops in from the top when a push message arrives while the application is open. */
export interface Banner {
  id: Id;
  title?: string;
  text: string;
  /** How long it stays, in milliseconds. */
  duration: number;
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
    check: command(),
    setPendings: put('numPendings', 'num'),
    decrementPendings: on((state) => ({ ...state, numPendings: state.numPendings - 1 })),
    flagAsRead: on((state) => {
      const read = Object.entries(state.byId).map(([id, notice]) => [
        id,
        { ...notice, read: true },
      ]);
      return { ...state, byId: Object.fromEntries(read) };
    }),
    pushLocalNotification: on(ofBanner, (state, { notification }) => ({
      ...state,
      localNotifications: [...state.localNotifications, notification],
    })),
    popLocalNotification: on(ofBanner, (state, { notification }) => ({
      ...state,
      localNotifications: state.localNotifications.filter(({ id }) => id !== notification.id),
    })),
  };
});
export const { types: NotificationTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
