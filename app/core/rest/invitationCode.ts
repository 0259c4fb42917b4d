import { get, post } from './endpoint';

export const invitationCode = {
  check: get<string>('/api/invite-code/:code/check'),
  apply: post('/api/invite-code/', (code: string) => ({ invite_code: code })),
};
