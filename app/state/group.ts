import { createSelector } from '@reduxjs/toolkit';
import { defineSlice } from '../core/kit/slice';
import { smallFaceOf } from '../core/pictures';
import {
  type Group,
  type GroupBody,
  type GroupMember,
  type Id,
  type PhotoVariant,
  sameId,
  type UserProfile,
} from '../core/records';
import { within } from './shared/tableLines';

/** The group on its screen, which may still be empty. */
export interface OpenGroup {
  id: Id | null;
  name: string | null;
  description: string | null;
  image: Partial<PhotoVariant>;
  private: boolean;
  inviteCode: string | null;
  isMine: boolean;
  admin: { id: Id | null; name: string | null } | null;
  members: GroupMember[];
  /** How the signed-in member belongs to it. */
  status: Group['status'] | null;
  idSlug?: string;
}
const noGroup: OpenGroup = {
  id: null,
  name: null,
  description: null,
  image: {},
  private: true,
  inviteCode: null,
  isMine: false,
  admin: { id: null, name: null },
  members: [],
  status: null,
};
const initialState = { data: noGroup, isFetching: false, offsetY: 0 };

const byName = (a: GroupMember, b: GroupMember) =>
  Number(a.name > b.name) - Number(a.name < b.name);

const slice = defineSlice('GROUP_', initialState, (kit) => {
  const ofMember = kit.command((groupId: Id, userId: Id) => ({ groupId, userId }));
  return {
    ...within(kit, 'data', ({ on, put }) => ({
      set: on(
        (data: Partial<OpenGroup>) => ({ data }),
        (_, { data }) => {
          const group = { ...noGroup, ...data };
          return { ...group, members: [...group.members].sort(byName) };
        },
      ),
      setStatus: put('status'),
      addMember: on(
        (params: GroupMember) => ({ params }),
        (group, { params }) =>
          group.members.some(({ id }) => sameId(id, params.id))
            ? group
            : { ...group, members: [...group.members, params] },
      ),
      removeMember: on(
        (memberId: Id) => ({ memberId }),
        (group, { memberId }) => ({
          ...group,
          members: group.members.filter(({ id }) => !sameId(id, memberId)),
        }),
      ),
    })),
    setFetching: kit.put('isFetching', 'value'),
    clean: kit.on(() => initialState),

    // These two give the group's id, which a link doesn't know and a new group hasn't had; null if
    // there is no such group for this member.
    get: kit.asking<Id | null>()((id: Id, isIdSlug?: boolean, autoJoin?: boolean) => ({
      id,
      isIdSlug,
      autoJoin,
    })),
    /** Without an id the group is new. Nothing reads the last two yet. */
    save: kit.asking<Id>()(
      (id: Id | null, params: GroupBody, dstRouteName?: string, shareOnSave?: boolean) => ({
        id,
        params,
        dstRouteName,
        shareOnSave,
      }),
    ),
    addUser: kit.command((groupId: Id, newUser: GroupMember) => ({ groupId, newUser })),
    kickOutUser: ofMember,
    reportUser: ofMember,
    deleteGroup: kit.command((id: Id) => ({ id })),
    // Nothing sends this one yet.
    setGroupScreenOffsetY: kit.put('offsetY', 'value'),
  };
});
export const { types: GroupTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;

interface Slices {
  group: typeof initialState;
  myProfile: { profile: UserProfile | null };
}

/**
 * The group with this id, or the name that links carry, which is empty while another one is open;
 * without an id a new one.
 */
export const getGroup = createSelector(
  [
    ({ group }: Slices) => group.data,
    ({ myProfile }: Slices) => myProfile.profile,
    (_: Slices, id?: Id) => id,
  ],
  (data, me, id): OpenGroup => {
    if (id !== undefined) return sameId(id, data.id) || id === data.idSlug ? data : noGroup;
    if (!me) return noGroup;
    const admin = { id: me.id, name: me.name };
    return {
      ...noGroup,
      isMine: true,
      admin,
      members: [{ ...admin, avatar: smallFaceOf(me), status: 'accepted' }],
    };
  },
);
