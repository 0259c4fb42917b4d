/*
 * Opens, saves and deletes a single group and changes its members. Opening and saving both pass
 * through load, which stores the group, refreshes the copy in discover and lists it among the own
 * groups where the member belongs to it. Member changes show at once and are undone on a refusal.
 * The open group can change while a request runs, so these changes, and the status set after
 * joining, first check with isOpen that the same group is still there.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { photoOf } from '../core/pictures';
import { type Group, type GroupBody, type GroupMember, type Id, sameId } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import discover from '../state/discover';
import group from '../state/group';
import groups from '../state/groups';
import myProfile from '../state/myProfile';
import { formOf } from '../state/writing';
import { itemOf, joinGroup } from './groups';
import { reportMember } from './profile';
import { found, insist, isGone, make, NOT_FOUND, settle } from './shared/lostAnswers';
import { bind, busyWith, delivering, fail, type Steps } from './shared/steps';

const isMember = ({ status }: GroupMember) => status === 'accepted';
const isOpen = ({ getState }: Steps, id: Id) => sameId(getState().group.data.id, id);

/** Shows the group that is answered, and lists it where the member belongs to it. */
const load = (
  steps: Steps,
  request: Promise<ApiResponse<Group>>,
  show: Steps['dispatch'] = steps.dispatch,
) =>
  busyWith(steps, group.setFetching, async () => {
    const { dispatch, getState, wait } = steps;
    const { ok, data, status } = await wait(request);
    // Null stands for a group that doesn't exist, false for another failure. The get worker hands
    // both on as they are, so callers can tell them apart.
    if (status === NOT_FOUND) return null;
    if (!ok || !data) return false;
    // Those who have accepted. With one accepted and one invited member, the owner is shown two
    // and everybody else one.
    const joined = data.members.filter(isMember);
    show(
      group.set({
        ...data,
        image: photoOf({ photo: data.image })?.image ?? {},
        members: data.isMine ? data.members : joined,
      }),
    );
    // Read after the request, so that the comparisons are made with what discover and the profile
    // hold now.
    const { discover: feeds, myProfile: my } = getState();
    if (sameId(feeds.group.group?.id, data.id)) dispatch(discover.setGroupData(data));
    const me = my.profile;
    if (data.isMine || joined.some(({ id }) => sameId(id, me?.id))) {
      // Picked by name, so that the members and other details stay out of the list; itemOf has
      // already turned the image into a plain address.
      const { id, name, isMine, admin, private: isPrivate, image, status } = itemOf(data);
      dispatch(groups.addOrReplace({ id, name, isMine, admin, private: isPrivate, image, status }));
      dispatch(myProfile.addMyGroupOrReplace(data));
    }
    return data;
  });

const create = (steps: Steps, params: GroupBody) => {
  const { groups: calls, profile } = steps.api;
  // Gives make the means to recognise a group that was created already: the own groups and a
  // comparison by trimmed name, so 'Patines ' finds 'Patines'. A group marked as somebody else's
  // doesn't match, while one without isMine can.
  return make(steps, {
    what: { group: params.name.trim() },
    create: () => calls.create(params),
    list: profile.groups,
    isIt: ({ isMine, name }) => isMine !== false && name === params.name.trim(),
    read: ({ id }) => calls.get(id),
    renew: ({ id }) => calls.edit(id, params),
  });
};

const send = (steps: Steps, request: () => Promise<ApiResponse>) =>
  busyWith(steps, group.setFetching, async () => (await request()).ok);

/** Invites a member or takes one out, which shows at once, until the back-end refuses it. */
async function changeMembers(
  steps: Steps,
  { groupId, userId }: { groupId: Id; userId: Id },
  call: 'addUser' | 'kickOutUser',
  change: UnknownAction,
) {
  const { members } = steps.getState().group.data;
  // Undefined for somebody new. This decides how a refusal is undone: a member taken out comes
  // back with the old data, a new one is removed again.
  const before = members.find(({ id }) => sameId(id, userId));
  const show = (now: UnknownAction) => isOpen(steps, groupId) && steps.dispatch(now);
  show(change);
  const isDone = await send(steps, () => {
    const { groups: calls } = steps.api;
    // The check reads the group again: after addUser the member must be in it, after kickOutUser
    // must not. An answer without members gives undefined, which equals neither true nor false, so
    // it confirms nothing.
    return settle(steps, calls[call]({ groupId, userId }), () =>
      found(
        calls.get(groupId),
        ({ members }) => members?.some(({ id }) => sameId(id, userId)) === (call === 'addUser'),
      ),
    );
  });
  // Meanwhile the group may have been loaded as it was before.
  if (isDone) show(change);
  else show(before ? group.addMember(before) : group.removeMember(userId));
  return isDone;
}

export const groupWorkers = bind(
  group,
  {
    async get(steps, { id, isIdSlug, autoJoin }) {
      const { api, dispatch } = steps;
      const show = () => load(steps, api.groups.get(id, isIdSlug));
      const open = await show();
      if (!open) return open;
      // Gives the id from the answer, since the one asked for may be a slug. Whoever has accepted
      // already isn't joined again.
      if (!autoJoin || open.status === 'accepted') return open.id;
      if (!(await joinGroup(steps, open.id)).ok) return false;
      if (isOpen(steps, open.id)) dispatch(group.setStatus('accepted'));
      // The first answer dates from before the joining, so a second load brings the members and
      // the lists up to date. If it fails, its null or false is the result.
      return (await show()) && open.id;
    },

    save: (steps, { id, params }) =>
      delivering(steps, { [formOf('group', id)]: params }, async () => {
        // An id means an edit, none means a new group. For a save, a group that isn't found is a
        // failure like the others, so null ends in fail too.
        const saved = await load(
          steps,
          id ? insist(steps, () => steps.api.groups.edit(id, params)) : create(steps, params),
          // Another group may show by then.
          steps.follow,
        );
        return saved ? saved.id : fail(steps);
      }),

    addUser: (steps, { groupId, newUser }) =>
      changeMembers(steps, { groupId, userId: newUser.id }, 'addUser', group.addMember(newUser)),
    kickOutUser: (steps, { groupId, userId }) =>
      changeMembers(steps, { groupId, userId }, 'kickOutUser', group.removeMember(userId)),

    reportUser: (steps, { groupId, userId }) =>
      send(steps, () =>
        reportMember(steps, userId, { groupId }, () =>
          steps.api.groups.reportUser({ groupId, userId }),
        ),
      ),

    async deleteGroup(steps, { id }) {
      const { deleteGroup, get } = steps.api.groups;
      const isDeleted = await send(steps, () =>
        settle(steps, deleteGroup({ id }), () => isGone(get(id))),
      );
      if (!isDeleted) return fail(steps);
      // Unlike the member changes, this waits for the back-end, so a refused deletion leaves the
      // row in place.
      steps.dispatch(groups.remove(id, 'groups'));
      return true;
    },
  },
  { once: ['save', 'addUser', 'kickOutUser', 'reportUser'] },
);
