import { post } from './endpoint';

export const support = {
  createTicket: post<object>('/api/support/ticket'),
};
