import { defineSlice } from '../core/kit/slice';
import type { Address } from '../core/records';
import { type Category, categoryAll } from './categories';

/** What the finder's form holds. */
const initialState = {
  type: 'product',
  text: '',
  category: categoryAll as Category,
  /** Where to search around. */
  address: null as Partial<Address> | null,
  /** In kilometres; 3000 is no limit. */
  radius: 3000,
};

const slice = defineSlice('SEARCH_', initialState, ({ on, put }) => ({
  clean: on(() => initialState),
  updateText: put('text'),
  updateCategory: put('category'),
  updateAddress: put('address'),
  updateRadius: put('radius'),
  // Nothing sends these yet.
  cleanData: on(({ address }) => ({ ...initialState, address })),
  cleanSearch: on(({ category }) => ({ ...initialState, category })),
}));
export const { types: SearchTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
