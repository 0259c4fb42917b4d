/*
 * Replays lists of actions through the combined reducers of the discover and home slices and
 * compares the resulting state. Both reducers are needed because cleaning either slice is expected
 * to reset the other too.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import type { Group, ProductSummary, TimelineCard } from '../core/records';
import discover, * as feeds from './discover';
import home, * as deck from './home';

const reducer = combineReducers({ discover: feeds.reducer, home: deck.reducer });
/**
 * Starts from an undefined state at each call, so the reducers supply their initial state and no
 * test inherits from another.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce<ReturnType<typeof reducer> | undefined>(reducer, undefined) as ReturnType<
    typeof reducer
  >;
const gift = { id: 1 } as ProductSummary;
/**
 * Opens group 9, names it, filters its gifts and loads them, in that order, as `setGroupParams`
 * wipes whatever came before it.
 */
const loaded = [
  discover.setGroupParams(9),
  discover.setGroupData({ id: 9, name: 'Vecinos' } as Group),
  discover.setGroupDiscoverFilter('gifts', 'active'),
  discover.setGroupProducts('gifts', [1], { 1: gift }, 2, true),
];

test('a page of gifts leaves the wishes alone, and another group starts from nothing', () => {
  // `perPage` 20 comes from the empty feed, as the action carries just the page and `noMore`.
  const { group } = after(...loaded).discover;
  const { gifts, wishes } = feeds.initialState.group;
  expect(group).toEqual({
    groupId: 9,
    group: { id: 9, name: 'Vecinos' },
    myFriends: false,
    gifts: {
      ...gifts,
      filter: 'active',
      ids: [1],
      byId: { 1: gift },
      pagination: { page: 2, perPage: 20, noMore: true },
    },
    wishes,
  });
  expect(after(...loaded, discover.setGroupParams(12)).discover.group).toEqual({
    ...feeds.initialState.group,
    groupId: 12,
  });
});

test('the deck and the feeds are cleaned together', () => {
  const full = [...loaded, home.setTimeline([{ id: 1 } as TimelineCard])];
  const clean = { discover: feeds.initialState, home: deck.initialState };
  expect(after(...full, home.clean())).toEqual(clean);
  expect(after(...full, discover.clean())).toEqual(clean);
});
