/*
 * Keeps the notification settings as ids with a record for each, and changes the two switches of a
 * record. `setNotifications` replaces ids and records together, so that they match. The commands
 * name a setting by its id; the state itself changes through the handlers above them.
 */
import { defineSlice } from '../core/kit/slice';
import { updateRow } from '../core/pagination';
import type { Id, NotificationSetting } from '../core/records';
import { switches } from './shared/tableLines';

/** Of what the member is told by e-mail and push. */
const initialState = {
  notificationsIds: [] as Id[],
  notificationsById: {} as Record<Id, NotificationSetting>,
  isFetching: false,
};
/**
 * Taken from `email` but used for `push` too, so both fields need the same type.
 */
type Switch = NotificationSetting['email'];
export type Channel = 'email' | 'push';

const slice = defineSlice('SETTINGS_', initialState, (kit) => {
  const { on, command } = kit;
  // `saveNotification` writes both switches at once: a caller that changes one has to pass the
  // other as it stands.
  return {
    setNotifications: on(
      (ids: Id[], byId: Record<Id, NotificationSetting>) => ({ ids, byId }),
      (state, { ids, byId }) => ({ ...state, notificationsIds: ids, notificationsById: byId }),
    ),
    saveNotification: on(
      (id: Id, email: Switch, push: Switch) => ({ id, email, push }),
      (state, { id, email, push }) => ({
        ...state,
        notificationsById: updateRow(state.notificationsById, id, { email, push }),
      }),
    ),
    ...switches(kit, 'Fetching'),
    clean: on(() => initialState),

    getNotifications: command(),
    toggleEmail: command((id: Id) => ({ id })),
    togglePush: command((id: Id) => ({ id })),
    /** Tells the back-end how a switch stands by now. */
    save: command((id: Id, channel: Channel, isOn: boolean) => ({ id, channel, isOn })),
  };
});
export const { types: SettingsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
