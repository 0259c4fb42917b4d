import type { Id, Promotion } from '../records';
import { get } from './endpoint';

export const promotion = {
  fetch: get<{ id: Id }, Promotion>('/api/promotions/:id'),
};
