/*
 * Checks the two rules for groups against small tables: how the members are listed, and who may
 * invite.
 */
import type { GroupMember } from '../../core/records';
import type { OpenGroup } from '../../state/group';
import { mayInvite, participantsOf } from './groupRules';

const me = { id: 3, name: 'Óscar', picture: 'oscar.png' };
const member = (id: number, name: string, status: GroupMember['status']): GroupMember => ({
  id,
  name,
  avatar: '',
  status,
});
/**
 * Zoe stands before Paco on purpose, so the expected rows prove the sorting.
 */
const members = [member(9, 'Zoe', 'invited'), member(5, 'Paco', 'accepted')];

test.each([
  ['a stranger', undefined, [], ['Paco accepted', 'Zoe invited']],
  ['who has just joined', 'accepted', [], ['Óscar accepted', 'Paco accepted', 'Zoe invited']],
  // Paco had accepted before; ids may come as texts.
  ['who has picked both', undefined, ['9', 5], ['Paco accepted', 'Zoe added']],
] as const)('%s sees the members by name', (_, status, picked, shown) => {
  // The table is readonly through as const, and the spread makes the mutable array that
  // participantsOf asks for.
  const rows = participantsOf({ members, status }, me, [...picked]);
  expect(rows.map((row) => `${row.name} ${row.status}`)).toEqual(shown);
});

test.each([
  [{ isMine: true, private: true, status: null }, true],
  [{ isMine: false, private: true, status: 'accepted' }, false],
  [{ isMine: false, private: false, status: 'accepted' }, true],
  [{ isMine: false, private: false, status: 'invited' }, false],
] as const)('whoever sees %j may invite: %s', (group, may) => {
  // The cast is enough because mayInvite reads only the three fields given.
  expect(mayInvite(group as OpenGroup)).toBe(may);
});
