import type { Handshake, Id } from '../records';
import { getList } from './endpoint';

export const rate = {
  list: getList<Id, Handshake>('/api/user/:userId/ratings'),
  thanksList: getList<Id, Handshake>('/api/user/:userId/thanks'),
};
