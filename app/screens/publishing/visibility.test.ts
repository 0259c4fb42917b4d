import type { ShareTo } from '../../core/records';
import {
  firstAudience,
  isForNobody,
  isPublic,
  newGroupIn,
  toggles,
  toggleTold,
  type Visibility,
  visibleForAll,
} from './visibility';

const book = { id: 4, name: 'Lectura' };
const bike = { id: 7, name: 'Bicis' };
const hidden: Visibility = { ...visibleForAll, private: true, visibleForFriends: false };
const offered: Visibility = {
  ...visibleForAll,
  visibleForFriends: false,
  visibleOnlyForOffers: true,
};

test.each<[string, Visibility, Partial<Visibility>, Partial<Visibility>]>([
  ['public, pressed', visibleForAll, toggles.everyone(visibleForAll), { private: true }],
  [
    'private, made public',
    hidden,
    toggles.everyone(hidden),
    { private: false, visibleForFriends: true },
  ],
  [
    'only for offers, made public',
    offered,
    toggles.everyone(offered),
    { private: false, visibleForFriends: true, visibleOnlyForOffers: false },
  ],
  [
    'private, for a group more',
    { ...hidden, visibleForGroups: [book] },
    toggles.group({ ...hidden, visibleForGroups: [book] }, bike),
    { visibleForGroups: [book, bike] },
  ],
  [
    'for a group, which a link names by its text, no more',
    { ...hidden, visibleForGroups: [{ id: '4', name: '' }, bike] },
    toggles.group({ ...hidden, visibleForGroups: [{ id: '4', name: '' }, bike] }, book),
    { visibleForGroups: [bike] },
  ],
  [
    'private and in a group, only for offers',
    { ...hidden, visibleForGroups: [book] },
    toggles.onlyForOffers({ ...hidden, visibleForGroups: [book] }),
    { visibleForGroups: [], visibleForFriends: false, visibleOnlyForOffers: true },
  ],
  [
    'no longer only for offers',
    offered,
    toggles.onlyForOffers(offered),
    { visibleForFriends: true, visibleOnlyForOffers: false },
  ],
])('%s', (_, before, change, expected) => {
  expect({ ...before, ...change }).toEqual({ ...before, ...expected });
});

test('who sees it at all', () => {
  const inGroup = { ...hidden, visibleForGroups: [book] };
  const some = [visibleForAll, hidden, offered, { ...offered, private: true }, inGroup];
  expect(some.map(isPublic)).toEqual([true, false, false, false, false]);
  expect(some.map(isForNobody)).toEqual([false, true, false, false, false]);
});

test.each<[string, Partial<Visibility>, boolean, ShareTo | undefined]>([
  ['a public item', {}, false, 'friends'],
  ['one in a group', { visibleForGroups: [book] }, false, 'both'],
  ['one for a wish', {}, true, undefined],
  ['one for a wish, in a group', { visibleForGroups: [book] }, true, 'both'],
  [
    'one for a group alone',
    { private: true, visibleForFriends: false, visibleForGroups: [book] },
    false,
    'groups',
  ],
  ['one for offers alone', offered, true, undefined],
])('%s is told to the right ones at first', (_, seen, isForWish, told) => {
  expect(firstAudience({ ...visibleForAll, ...seen }, isForWish)).toBe(told);
});

test('the boxes add up to an audience', () => {
  const audiences = [undefined, 'friends', 'groups', 'both'] as const;
  expect(audiences.map((told) => toggleTold(told, 'friends'))).toEqual([
    'friends',
    undefined,
    'both',
    'groups',
  ]);
  expect(audiences.map((told) => toggleTold(told, 'groups'))).toEqual([
    'groups',
    'both',
    undefined,
    'friends',
  ]);
});

test('only a group that is certainly new is chosen', () => {
  expect(newGroupIn([book, bike], [book])).toBe(bike);
  expect(newGroupIn([book], [book])).toBeUndefined();
  expect(newGroupIn([book, bike], [])).toBeUndefined();
});
