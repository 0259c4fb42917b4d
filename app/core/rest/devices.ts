import type { ServerHint } from '../records';
import { del, post, whole } from './endpoint';

interface Device {
  /** For push messages. */
  token: string | null;
  os: 'iOS' | 'Android';
  uniqueId: string;
  isNewToken: boolean;
}
interface RemovedDevice {
  token: string;
  client_id?: string;
  client_secret?: string;
}

export const devices = {
  add: post<Device, { allowed: boolean; hint?: ServerHint }>('/api/user/device'),
  remove: del<RemovedDevice>('/api/user/device/:token', whole),
};
