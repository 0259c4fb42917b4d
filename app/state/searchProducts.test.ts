/*
 * Checks what each filter action leaves of the other filters, and how much of a search each of the
 * three cleaning actions keeps.
 */
import { categoryAll, foodCategory } from './categories';
import { allConditions, type Condition } from './conditions';
import searchProducts, { initialFilters, initialState, reducer } from './searchProducts';

const condition = allConditions[0] as Condition;
/**
 * With `myFriends` on from the start, the table can show which actions switch it off.
 */
const filters = { ...initialFilters, category: foodCategory, recent: true, myFriends: true };
const searched = {
  ...initialState,
  ids: [1],
  search: { text: 'silla', address: { lat: 40, lng: -3 }, radius: 5, filters },
};

// A condition or `keysLess` ends the search among friends, but `recent` doesn't. `updateMyFriends`
// drops the category and `recent` whether it switches on or off.
test.each([
  [searchProducts.updateCondition(condition), { ...filters, condition, myFriends: false }],
  [searchProducts.updateKeysLess(true), { ...filters, keysLess: true, myFriends: false }],
  [searchProducts.updateRecent(false), { ...filters, recent: false }],
  [searchProducts.updateMyFriends(true), { ...initialFilters, myFriends: true }],
  [searchProducts.updateMyFriends(false), initialFilters],
  [searchProducts.resetFilters(), initialFilters],
])('$type', (action, expected) => {
  const state = reducer(searched, action);
  // The whole state is compared, so the rows, words, address and radius have to survive a change
  // of filters.
  expect(state).toEqual({ ...searched, search: { ...searched.search, filters: expected } });
});

test('cleaning keeps the query, the category or nothing', () => {
  const { search } = initialState;
  expect(reducer(searched, searchProducts.clean())).toEqual({
    ...initialState,
    search: searched.search,
  });
  expect(reducer(searched, searchProducts.cleanSearch())).toEqual({
    ...initialState,
    search: { ...search, filters: { ...initialFilters, category: foodCategory } },
  });
  expect(reducer(searched, searchProducts.cleanDeep())).toEqual(initialState);
  // The initial filters are a shared object; a reducer that wrote into it would show here.
  expect(initialFilters.category).toBe(categoryAll);
});
