import type { NamedRef } from '../records';
import { getList } from './endpoint';

export const categories = {
  get: getList<void, NamedRef>('/api/product-categories/list'),
};
