/*
 * Runs the real reducer on a state with one main address, and checks that updates merge into it.
 */
import type { Address } from '../core/records';
import address, { getMainAddress, initialState, reducer } from './address';

const home = { id: 1, name: 'Casa', city: 'Madrid' } as Address;
/**
 * The address goes in before it is made the main one.
 */
const saved = [address.set([1], { 1: home }), address.setMainAddress(1)].reduce(
  reducer,
  initialState,
);

test.each([
  ['of the same id', { id: 1, name: 'Calle Mayor' }],
  ['that comes without an id', { name: 'Calle Mayor' }],
])('an address %s changes the main one', (_, change) => {
  // The city must survive, as the change names only other fields.
  const state = reducer(saved, address.update(change));
  expect(getMainAddress({ address: state })).toEqual({ ...home, name: 'Calle Mayor' });
  expect(state.ids).toEqual([1]);
});

test('there may be no main address', () => {
  expect(getMainAddress({ address: initialState })).toBeNull();
  // The very same object comes back, not just an equal one.
  expect(reducer(initialState, address.update({ name: 'Casa' }))).toBe(initialState);
});
