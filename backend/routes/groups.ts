import type { Group } from '../../app/core/records';
import { type Call, isOn, metaOf, pageOf, type Routes, refuse, textOf } from '../http';
import { tell } from '../rules/news';
import { areFriends, enterGroup, groupsOf, isGroupVisible, membershipOf } from '../rules/relations';
import { find, type StoredGroup } from '../state';
import { slugOf } from '../views/itemCards';
import { faceView, photoView, readPhotos } from '../views/pictures';

function groupView(call: Call, group: StoredGroup): Group {
  const { state, me } = call;
  const { id, name, description, image, inviteCode } = group;
  const admin = find(state.members, group.adminId);
  const status = membershipOf(group, me.id);
  const isMine = admin === me;
  return {
    id,
    name,
    description,
    image: image ? [photoView(call, image)] : [],
    private: group.private,
    inviteCode: isMine || (!group.private && status === 'accepted') ? inviteCode : '',
    isMine,
    admin: { id: admin.id, name: admin.name },
    members: group.members
      .filter((one) => isMine || one.id === me.id || one.status === 'accepted')
      .map((one) => {
        const member = find(state.members, one.id);
        const { avatar } = faceView(call, member.picture);
        return { ...one, name: member.name, avatar: avatar.thumbnail };
      }),
    status,
    idSlug: slugOf({ id, title: name }),
  };
}

function groupOf({ state, me, params }: Call): StoredGroup {
  const group = find(state.groups, params.id ?? params.slug?.split('-')[0]);
  return isGroupVisible(group, me.id) ? group : refuse(404);
}
function myGroupOf(call: Call): StoredGroup {
  const group = groupOf(call);
  return group.adminId === call.me.id ? group : refuse(403);
}

function listOfGroups(call: Call, groups: StoredGroup[]) {
  const text = textOf(call.query.search).toLowerCase();
  const found = groups.filter(({ name }) => name.toLowerCase().includes(text));
  return {
    data: pageOf(found, call.query).map((group) => groupView(call, group)),
    meta: metaOf(found.length, call.query),
    yorbelGroupsCount: call.state.groups.length,
  };
}

function write({ body }: Call, group: StoredGroup) {
  const name = textOf(body.name ?? group.name, 250).trim();
  if (!name) refuse(422, { name: ['El nombre es obligatorio.'] });
  const [image = group.image] = readPhotos([body.photo]);
  const description = textOf(body.description ?? group.description, 500);
  Object.assign(group, { name, description, image });
}

function create(call: Call) {
  const { state, me, body } = call;
  const id = state.newId();
  const group: StoredGroup = {
    id,
    name: '',
    description: '',
    private: body.private === undefined || isOn(body.private),
    inviteCode: `G${(id * 7919 + 46656).toString(36).toUpperCase()}`,
    adminId: me.id,
    members: [{ id: me.id, status: 'accepted' }],
  };
  write(call, group);
  state.groups.push(group);
  return groupView(call, group);
}

function removeMember(group: StoredGroup, member: number) {
  group.members = group.members.filter(({ id }) => id !== member);
}
/** An administrator hands the group on to who has been there the longest; without anybody it ends. */
function leave(call: Call) {
  const { state, me } = call;
  const group = groupOf(call);
  removeMember(group, me.id);
  if (group.adminId !== me.id) return;
  const heir = group.members.find(({ status }) => status === 'accepted');
  if (heir) group.adminId = heir.id;
  else state.groups = state.groups.filter((one) => one !== group);
}
function join(call: Call) {
  const group = groupOf(call);
  enterGroup(group, call.me.id);
  return groupView(call, group);
}

/** The administrator invites anybody, the members of a public group their friends. */
function invite(call: Call) {
  const { state, me, params } = call;
  const group = groupOf(call);
  const member = find(state.members, params.userId);
  const mayInvite =
    group.adminId === me.id ||
    (!group.private &&
      membershipOf(group, me.id) === 'accepted' &&
      areFriends(state, me.id, member.id));
  if (!mayInvite) refuse(403);
  if (membershipOf(group, member.id)) return;
  group.members.push({ id: member.id, status: 'invited' });
  tell(state, member, me, {
    name: 'group-invitation',
    body: `te invita al grupo ${group.name}.`,
    label: 'Ver grupos',
    link: 'mygroups',
  });
}

export const groupRoutes: Routes = {
  'GET /api/user/my-groups': (call) =>
    groupsOf(call.state, call.me.id).map((group) => groupView(call, group)),
  'GET /api/user/groups': (call) =>
    listOfGroups(
      call,
      call.state.groups.filter((group) => membershipOf(group, call.me.id)),
    ),
  'GET /api/groups': (call) =>
    listOfGroups(
      call,
      call.state.groups.filter((group) => isGroupVisible(group, call.me.id)),
    ),
  'GET /api/groups/suggestions': (call) => ({
    text: 'Grupos de tu zona que te pueden interesar',
    groups: call.state.groups
      .filter((group) => !group.private && !membershipOf(group, call.me.id))
      .map((group) => groupView(call, group)),
  }),
  'GET /api/groups/:slug': (call) => groupView(call, groupOf(call)),
  'GET /api/groups/:id/show': (call) => groupView(call, groupOf(call)),
  'POST /api/groups': create,
  'PUT /api/groups/:id': (call) => {
    const group = myGroupOf(call);
    write(call, group);
    return groupView(call, group);
  },
  'DELETE /api/groups/:id': (call) => {
    const group = myGroupOf(call);
    call.state.groups = call.state.groups.filter((one) => one !== group);
  },
  'PUT /api/groups/:id/accept': join,
  'PUT /api/groups/:id/join': join,
  'PUT /api/groups/:id/reject': leave,
  'PUT /api/groups/:id/quit': leave,
  'POST /api/groups/:id/users/:userId': invite,
  'DELETE /api/groups/:id/users/:userId': (call) => {
    const group = myGroupOf(call);
    const userId = Number(call.params.userId);
    if (userId === group.adminId) refuse(409);
    removeMember(group, userId);
  },
  'PUT /api/groups/:id/users/:userId/report': (call) => {
    const { state, me, params } = call;
    myGroupOf(call);
    const who = find(state.members, params.userId).id;
    state.reports.push({ by: me.id, who, type: 'BADEXPERIENCE', message: '' });
  },
};
