import { type Group, type GroupMember, type Id, sameId } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import group from '../state/group';
import groups from '../state/groups';
import myProfile from '../state/myProfile';
import { itemOf } from './groups';
import { bind, busyWith, fail, type Steps } from './shared/steps';

const isMember = ({ status }: GroupMember) => status === 'accepted';
const isOpen = ({ getState }: Steps, id: Id) => sameId(getState().group.data.id, id);

/** Shows the group that is answered, and lists it where the member belongs to it. */
const load = (steps: Steps, request: Promise<ApiResponse<Group>>) =>
  busyWith(steps, group.setFetching, async () => {
    const { dispatch, getState, wait } = steps;
    const { ok, data } = await wait(request);
    if (!ok || !data) return false;
    const open = { ...data, private: data.private ?? true };
    const members = data.members ?? [];
    const joined = members.filter(isMember);
    dispatch(
      group.set({
        ...open,
        image: data.image?.[0]?.image ?? {},
        members: data.isMine ? members : joined,
      }),
    );
    const me = getState().myProfile.profile;
    if (data.isMine || joined.some(({ id }) => sameId(id, me?.id))) {
      const { id, name, isMine, admin, private: isPrivate, image, status } = itemOf(open);
      dispatch(groups.addOrReplace({ id, name, isMine, admin, private: isPrivate, image, status }));
      dispatch(myProfile.addMyGroupOrReplace(data));
    }
    return data;
  });

const send = (steps: Steps, request: Promise<ApiResponse>) =>
  busyWith(steps, group.setFetching, async () => (await steps.wait(request)).ok);

export const groupWorkers = bind(group, {
  async get(steps, { id, isIdSlug, autoJoin }) {
    const { api, dispatch, wait } = steps;
    const show = () => load(steps, api.groups.get(id, isIdSlug));
    const open = await show();
    if (!open) return false;
    if (!autoJoin || open.status === 'accepted') return open.id;
    const { ok } = await wait(api.groups.join(open.id));
    if (!ok) return false;
    dispatch(group.setStatus('accepted'));
    return (await show()) && open.id;
  },

  async save(steps, { id, params }) {
    const { create, edit } = steps.api.groups;
    const saved = await load(steps, id ? edit(id, params) : create(params));
    return saved ? saved.id : fail(steps);
  },

  // These two show at once, and whatever the answer.
  addUser(steps, { groupId, newUser }) {
    if (isOpen(steps, groupId)) steps.dispatch(group.addMember(newUser));
    return send(steps, steps.api.groups.addUser({ groupId, userId: newUser.id }));
  },
  kickOutUser(steps, { groupId, userId }) {
    if (isOpen(steps, groupId)) steps.dispatch(group.removeMember(userId));
    return send(steps, steps.api.groups.kickOutUser({ groupId, userId }));
  },

  reportUser: (steps, ids) => send(steps, steps.api.groups.reportUser(ids)),

  async deleteGroup(steps, { id }) {
    if (!(await send(steps, steps.api.groups.deleteGroup({ id })))) return fail(steps);
    steps.dispatch(groups.remove(id, 'groups'));
    return true;
  },
});
