import type { GroupMember, UserProfile } from '../core/records';
import group, { getGroup, initialState, reducer } from './group';

const member = (name: string) => ({ id: name.length, name }) as GroupMember;
const me = { id: 3, name: 'Ana', picture: 'ana.png' } as UserProfile;
const open = reducer(undefined, group.set({ id: 5, members: ['bea', 'Ana', 'carl'].map(member) }));

test('a screen shows the group it was opened for, and none that was open before', () => {
  const shown = (data: typeof open, params: object) =>
    getGroup({ group: data, myProfile: { profile: me } }, params);
  expect(open.data.members.map(({ name }) => name)).toEqual(['Ana', 'bea', 'carl']);
  expect(shown(open, { groupId: '5' })).toBe(open.data);
  expect(shown(open, { groupId: 7 })).toBe(initialState.data);
  expect(shown(open, { groupSlug: '5-vecinos' })).toBe(open.data);
  expect(shown(open, {})).toBe(open.data);
  expect(shown(initialState, {})).toMatchObject({
    id: null,
    isMine: true,
    admin: { id: 3, name: 'Ana' },
    members: [{ id: 3, name: 'Ana', avatar: 'ana.png' }],
  });
});
