import type { Address, Zone } from '../records';
import { getList, post, put } from './endpoint';

export const address = {
  add: post<Address>('/api/user/address/add'),
  check: post<Address>('/api/address/check'),
  edit: put<Partial<Address>, { address?: Address; zone?: Zone }>('/api/user/address/edit'),
  /** The main address comes first. */
  list: getList<void, Address>('/api/user/address/list'),
};
