import type { Group } from '../records';
import { get, post } from './endpoint';

export const invitationCode = {
  /** The code of a group also names it. */
  check: get<string, { group?: Pick<Group, 'id' | 'name'> }>('/api/invite-code/:code/check'),
  apply: post('/api/invite-code/', (code: string) => ({ invite_code: code })),
};
