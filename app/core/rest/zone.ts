import type { Id, Zone } from '../records';
import { getRecord } from './endpoint';

export const zone = {
  get: getRecord<Id, Zone>('/api/zone/:id'),
};
