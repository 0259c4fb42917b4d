import type { Id, Zone } from '../records';
import { get } from './endpoint';

export const zone = {
  get: get<Id, Zone>('/api/zone/:id'),
};
