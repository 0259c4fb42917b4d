import type { Id } from '../records';
import { handshake } from './readers';

export const rate = {
  list: handshake.list<Id>('/api/user/:userId/ratings'),
  thanksList: handshake.list<Id>('/api/user/:userId/thanks'),
};
