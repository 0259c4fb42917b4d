/*
 * Marks every slice with an extra field, sends `cleanStore` through the combined reducer and lists
 * the slices that still carry the mark. A slice that started anew has lost it. The names are
 * compared in order too.
 */
import { combineReducers } from '@reduxjs/toolkit';
import system from '../core/system';
import { reducers } from './root';

test("the next member finds nothing but the phone's own", () => {
  const reducer = combineReducers(reducers);
  const fresh = Object.entries(reducer(undefined, { type: 'start' }));
  const used = fresh.map(([name, slice]) => [name, { ...slice, street: 'Calle del Olmo, 7' }]);
  const left = Object.entries(reducer(Object.fromEntries(used), system.cleanStore()));
  expect(left.filter(([, slice]) => 'street' in slice).map(([name]) => name)).toEqual([
    'codePush',
    'events',
    'flags',
    'global',
    'invitationCode',
    'loading',
    'navigation',
    'routeName',
    'system',
  ]);
});
