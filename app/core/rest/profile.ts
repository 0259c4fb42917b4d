import type {
  Id,
  KarmaAnswer,
  MenuSummary,
  MyProfileMeta,
  Network,
  OnboardingFlags,
  PointsMovement,
  PreWelcomeCard,
  ProblemReport,
  PurchaseReport,
  ServerFlag,
  TimelineCard,
  UserProfile,
  UserSummary,
} from '../records';
import type { Permissions } from '../system';
import { del, get, getList, getPage, type PageQuery, post, put } from './endpoint';
import { group, member } from './readers';

/** `params` for one member. */
type For<Params> = { profileId: Id; params: Params };
export type FacebookFriend = Pick<UserSummary, 'id' | 'name' | 'picture' | 'friendshipStatus'>;
interface NetworkLink {
  network: Network;
  network_id: string;
  access_token?: string;
  avatar?: string;
}
/** It is taken whole: what is missing would be lost, or the profile refused. */
interface ProfileBody extends Pick<UserProfile, 'username' | 'bio' | 'email' | 'picture'> {
  name: string;
}

const deleteAccount = del<{ anonimize: boolean }>('/api/user/delete');

const getById = member.get<Id>('/api/user/:id');
const getByUsername = member.get<Id>('/api/user/:username/show');

export const profile = {
  deleteAccount: (anonimize = false) => deleteAccount({ anonimize }),
  edit: put<ProfileBody, Partial<UserProfile>>('/api/user/edit'),
  markAsPioneer: put('/api/user/mark-as-pioneer'),
  addToMailingListForItsZone: post('/api/subscription/submit', () => ({ terms: 'on' })),
  facebookFriends: getList<void, FacebookFriend>('/api/user/facebook/friends'),
  sendEvent: post<{ event: string }>('/api/user/events'),
  flags: getPage<void, ServerFlag>('/api/user/flags'),
  flagShowed: put<{ flagId: Id; params: { active: boolean } }>('/api/user/flags/:flagId'),
  getMeta: get<void, { meta: MyProfileMeta }>('/api/user/meta'),
  getMyUser: member.get('/api/user'),
  getUser: (idOrUsername: Id, isUsername = false) =>
    (isUsername ? getByUsername : getById)(idOrUsername),
  invite: put('/api/user/invited-people'),
  networks: member.post<NetworkLink>('/api/user/networks'),
  onboarding: put<Partial<OnboardingFlags>>('/api/user/onboarding'),
  permissions: post<Permissions>('/api/user/permissions'),
  pointList: getList<PageQuery, PointsMovement>('/api/user/point-transfer/list'),
  pointTransfer: post<For<{ points: string }>>('/api/user/:profileId/point-transfer'),
  report: post<For<{ message: string }>>('/api/user/:profileId/report'),
  reportProblem: post<For<ProblemReport>>('/api/user/:profileId/report-complaint'),
  block: post<{ profileId: Id }>('/api/user/:profileId/block'),
  unblock: put<{ profileId: Id }>('/api/user/:profileId/unblock'),
  updateMeta: put<{ meta: MyProfileMeta }, { meta: MyProfileMeta }>('/api/user/meta'),
  /** The picture is a data address. */
  uploadPicture: post<{ picture: string }, { url?: string }>('/api/user/image'),
  groups: group.list('/api/user/my-groups'),
  acceptTerms: put('/api/user/terms/accept'),
  newOnboarding: getList<void, PreWelcomeCard>('/api/onboarding/cards'),
  timeline: getPage<PageQuery, TimelineCard>('/api/user/timeline'),
  discard: del<{ cardId: Id }>('/api/user/timeline/cards/:cardId'),
  session: put('/api/user/session'),
  markAsRead: put<{ cards: Id[] }>('/api/user/timeline/cards/read'),
  cardsSummary: get<void, { notifications: number }>('/api/user/timeline/cards/summary'),
  summary: get<void, MenuSummary>('/api/user/menu/summary'),
  validateField: post<{ fieldName: 'email' | 'password'; fieldValue: string }>(
    '/api/user/validate-field',
  ),
  confirmField: post<{ confirmationCode: string }>('/api/user/confirm-field'),
  attachInviteCode: post<{ invite_code: string }>('/api/user/invite-code'),
  karmaStatus: get<{ userId: Id }, KarmaAnswer>('/api/user/:userId/karma-status'),
  purchase: post<For<PurchaseReport>>('/api/user/:profileId/store/purchase'),
};
