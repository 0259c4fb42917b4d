import type { FriendshipStatus } from '../../core/records';
import { countsOf, filtersOf, firstFilter, menuOf } from './profileRules';

const member = {
  activity: { giving: 4, wishing: 1, requesting: 2 },
  handshakes: { total: 9, byProduct: 6, byWish: 3 },
  inProcess: { products: { presents: 2, wishes: 0 } },
};
const summary = {
  gifts: { inProcess: 2, expired: 1 },
  wishes: { inProcess: 0, expired: 0 },
};

test('others see what is on offer and what was given, the owner also what waits', () => {
  const labels = (tab: 'gifts' | 'wishes', isMine: boolean, of = member) =>
    filtersOf(tab, countsOf(of), isMine, summary).map(({ label }) => label);
  expect(labels('gifts', false)).toEqual(['Regalando • 4', 'Regalados • 6']);
  expect(labels('gifts', true)).toEqual([
    'En curso • 2',
    'Regalando • 4',
    'Regalados • 6',
    'Caducados • 1',
  ]);
  expect(labels('wishes', false)).toEqual(['Deseando • 1', 'Cumplidos • 3']);
  expect(labels('wishes', true)).toEqual(['Deseando • 1', 'Cumplidos • 3']);
  expect(countsOf({}).gifts).toEqual({ process: 0, now: 0, done: 0 });

  const first = (tab: 'gifts' | 'wishes', isMine: boolean) => firstFilter(tab, isMine, summary);
  expect([first('gifts', true), first('gifts', false)]).toEqual(['process', 'giving']);
  expect(first('wishes', true)).toBe('wishing');
});

test.each<[FriendshipStatus | undefined, string]>([
  [null, 'add,block,report,giveKeys'],
  ['accepted', 'remove,block,report,giveKeys'],
  ['received', 'block,report,giveKeys'],
  ['blocker', 'block,giveKeys'],
  ['mutuallyBlocked', 'unblock,giveKeys'],
  [undefined, 'giveKeys'],
])('the menu of a member who is %s offers %s', (status, options) => {
  expect(menuOf(status).join()).toBe(options);
});
