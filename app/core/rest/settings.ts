import type { Id, NotificationSetting } from '../records';
import { getList, put } from './endpoint';

type Change = { id: Id; params: Pick<NotificationSetting, 'email' | 'push'> };

export const settings = {
  getNotifications: getList<void, NotificationSetting>('/api/user/notification-settings'),
  setNotification: put<Change>('/api/user/notification-settings/:id'),
};
