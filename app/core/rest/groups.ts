import type { Group, GroupBody, Id } from '../records';
import { del, get, post, put, reading } from './endpoint';
import { group, groupOf } from './readers';

interface GroupSearch {
  searchTerm?: string;
  page?: number;
  perPage?: number;
}
type Membership = { groupId: Id; userId: Id };

const search = (path: string) =>
  group.page<GroupSearch, { yorbelGroupsCount?: number }>(
    path,
    ({ searchTerm, page = 1, perPage = 20 }) => ({ search: searchTerm, page, perPage }),
  );
const edit = group.put<{ id: Id; params: Partial<GroupBody> }>('/api/groups/:id');

export const groups = {
  myGroups: search('/api/user/groups'),
  /** They come beside a text; here they are a page, as what a search finds. */
  suggestions: reading(
    get<void, { text?: string; groups?: Group[] | null }>('/api/groups/suggestions'),
    ({ text, groups: found }) => ({ text, data: (found ?? []).map(groupOf) }),
  ),
  search: search('/api/groups'),
  get: group.getByIdOrSlug('/api/groups'),
  create: group.post<GroupBody>('/api/groups/'),
  edit: (id: Id, params: Partial<GroupBody>) => edit({ id, params }),
  accept: put<Id>('/api/groups/:id/accept'),
  reject: put<Id>('/api/groups/:id/reject'),
  join: put<Id>('/api/groups/:id/join'),
  quit: put<Id>('/api/groups/:id/quit'),
  kickOutUser: del<Membership>('/api/groups/:groupId/users/:userId'),
  reportUser: put<Membership>('/api/groups/:groupId/users/:userId/report'),
  addUser: post<Membership>('/api/groups/:groupId/users/:userId'),
  deleteGroup: del<{ id: Id }>('/api/groups/:id'),
};
