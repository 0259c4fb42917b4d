/*
 * Checks the member order after `set`, and which group `getGroup` returns for an id, a slug, a
 * foreign id and none.
 */
import type { GroupMember, Id, UserProfile } from '../core/records';
import group, { getGroup, initialState, reducer } from './group';

/**
 * The id is the length of the name, so "bea" and "Ana" both get 3; order here depends on names
 * alone.
 */
const member = (name: string) => ({ id: name.length, name }) as GroupMember;
const me = { id: 3, name: 'Ana', picture: 'ana.png' } as UserProfile;
const open = reducer(
  undefined,
  group.set({ id: 5, idSlug: '5-vecinos', members: ['bea', 'Ana', 'carl'].map(member) }),
);

test('a screen shows the group it was opened for, and none that was open before', () => {
  const shown = (data: typeof open, id?: Id) =>
    getGroup({ group: data, myProfile: { profile: me } }, id);
  // Names compare by character code, which puts the capital "A" before "b".
  expect(open.data.members.map(({ name }) => name)).toEqual(['Ana', 'bea', 'carl']);
  expect(shown(open, '5')).toBe(open.data);
  expect(shown(open, '5-vecinos')).toBe(open.data);
  expect(shown(open, 7)).toBe(initialState.data);
  expect(shown(open)).toMatchObject({
    id: null,
    isMine: true,
    admin: { id: 3, name: 'Ana' },
    members: [{ id: 3, name: 'Ana', avatar: 'ana.png' }],
  });
});
