import type { StorePurchase } from '../platform/purchases';

/**
 * The records that the back-end and the application exchange, as both name them. Ids are numbers
 * from the back-end and texts from links: compare them with `sameId`.
 */
export type Id = number | string;
export const sameId = (a: Id | null | undefined, b: Id | null | undefined) =>
  a != null && b != null && String(a) === String(b);

// Pictures and places

export interface PhotoVariant {
  url: string;
  width: number;
  height: number;
}
export interface Photo {
  image: PhotoVariant;
  thumbnail: PhotoVariant;
}
/** What is accepted wherever a photo is read. */
export type AnyPhoto = string | Photo | PhotoVariant;
/** From the camera or the gallery. */
export interface PickedPicture {
  mime: string;
  /** In base64. */
  data: string;
}
export interface ItemLocation {
  latitude: number;
  longitude: number;
  address: string;
  exact: boolean;
  /** In metres. */
  circleRadius?: number | null;
  delta?: number | null;
}
export interface Address {
  id?: Id;
  name: string;
  province: string;
  city: string;
  zip_code: string;
  country: string;
  countryCode: string;
  lat: number;
  lng: number;
  status: 'undefined' | 'default' | 'valid';
  isDefault: boolean;
  favorite?: boolean;
}
export interface Zone {
  id: number;
  name: string;
  status: 'enabled' | 'disabled' | 'blocked';
}

// Members

export type FriendshipStatus =
  | null
  | 'requested'
  | 'pending'
  | 'received'
  | 'accepted'
  | 'rejected'
  | 'blocked'
  | 'blocker'
  | 'mutuallyBlocked';

export interface ExchangeCounts {
  total: number;
  byProduct: number;
  byWish: number;
}
export interface Activity {
  giving: number;
  wishing: number;
  requesting: number;
}
/** Who a member is, and whatever else the back-end tells of them. */
export interface UserSummary {
  id: number;
  name: string;
  /** `faceOf` chooses between these two. */
  picture?: string;
  avatar?: { image?: string; thumbnail?: string };
  /** "Karma " and a number from 0 to 10. */
  karmaLevel?: string;
  handshakes?: ExchangeCounts;
  activity?: Activity;
  /** In metres. */
  distance?: number;
  commonFriendsCount?: number;
  isFriend?: boolean;
  friendshipStatus?: FriendshipStatus;
  reason?: string;
  activeRecently?: boolean;
  chat?: { id: number; lastMessage?: { text: string } };
  /** Set by lists: a friend request to the member is on its way. */
  isOnList?: boolean;
}
export interface ThanksBadgeCount {
  badge: number;
  count: number;
}
export interface OnboardingFlags {
  published_a_product: boolean;
  published_a_wish: boolean;
  invited_friends: number;
  sent_friend_invited: boolean;
  request_a_wish: boolean;
  tutorial_step: number;
}
/** What is counted of a member: a profile has all of it, also where the back-end tells nothing. */
export interface MemberCounts {
  rating: number;
  ratingCount: number;
  thanksCount: number;
  gratefulCount: number;
  thanksBadges: ThanksBadgeCount[];
  activity: Activity;
  handshakes: ExchangeCounts & { givenId?: number; receivedId?: number };
  groupshakes: ExchangeCounts;
  friendCount: number;
  availableBalance: number;
  balance: { balance: number; availableBalance: number; availableKarmaBalance: number };
}
export interface UserProfile extends Omit<UserSummary, keyof MemberCounts>, MemberCounts {
  fullname: string;
  username?: string;
  email?: string;
  emailConfirmed?: 0 | 1;
  bio?: string;
  url?: string;
  karmaLevelNumber: number;
  thanks?: unknown[];
  /** `flags`: how often for each kind of report. */
  reports?: { count: number; flags?: Record<string, number> };
  inProcess?: { products: { presents: number; wishes: number } };
  pendingFriendRequests?: number;
  hasBeenReportedByMe?: boolean;
  canRequest?: boolean;
  canRateAppV2?: boolean;
  termsAccepted?: boolean;
  isSocial?: boolean;
  isEmailRequired?: boolean;
  anonymous?: boolean;
  networks?: string[];
  inviteCode?: string;
  testType?: string;
  professional?: boolean;
  website?: string;
  promotion?: string;
  promotionLink?: string;
  metadata: { title: string; description: string }[];
  badge?: string;
  badgeLink?: string;
  address?: Address;
  zone?: Zone;
  onboarding?: Partial<OnboardingFlags>;
  /** Above 0 once the member has done something of the kind. */
  gamification?: { giver: number; receiver: number; friends: number };
  loginDates?: Record<string, string>;
}
/** What the application itself keeps at the back-end for the member. */
export interface MyProfileMeta {
  postWelcomeStep?: 0 | 1 | 2;
  notShowModalAcceptFriends?: boolean;
  firstMyFriends?: boolean;
  firstMyGroups?: boolean;
  whatIsPoints?: boolean;
  terms?: boolean;
}
export interface Group {
  id: number;
  name: string;
  description?: string;
  /** `photoOf` reads it. */
  image?: AnyPhoto | AnyPhoto[];
  private: boolean;
  inviteCode?: string;
  isMine?: boolean;
  admin?: { id: number; name: string };
  members: GroupMember[];
  status?: 'added' | 'invited' | 'accepted';
  idSlug?: string;
}
export interface GroupMember {
  id: number;
  name: string;
  avatar?: string;
  status: 'added' | 'invited' | 'accepted';
}

/** What saving a group sends. */
export interface GroupBody {
  name: string;
  description: string;
  private: boolean;
  photo?: Photo | null;
}
/** The counters of the menu. */
export interface MenuSummary {
  friends: number;
  groups: number;
  favorites: number;
  /** Groups of the whole service. */
  yorbelGroupsCount: number;
}
/** What a requirement of a karma level asks for, or how far the member is. */
export type KarmaValue = number | string | boolean;
export interface KarmaAnswer {
  status: Record<string, KarmaValue>;
  levels: { requirements: Record<string, KarmaValue> }[];
}
/** A requirement with its target, which is named after its kind. */
export interface KarmaRequirement {
  type: string;
  amount?: KarmaValue;
  color?: KarmaValue;
  tick?: KarmaValue;
  welcome?: KarmaValue;
}
/** How far the member is, and what each level from 0 to 10 asks for. */
export interface KarmaStatus {
  status: Record<string, KarmaValue>;
  levels: { requirements: KarmaRequirement[] }[];
}

// Gifts (called products everywhere in the data) and wishes

export type ConditionId = 'NEW' | 'VERYGOOD' | 'GOOD' | 'REGULAR' | 'REPAIRABLE';
export interface NamedRef {
  id: Id;
  name: string;
}
export interface Product {
  id: number;
  name: string;
  description: string;
  category: NamedRef;
  condition: ConditionId;
  photos: Photo[];
  photo?: string;
  location: ItemLocation;
  user: UserSummary;
  user_id: number;
  /** One of `PRODUCT`. */
  status: number;
  rejected: boolean;
  expired: boolean;
  /** "DD/MM/YYYY HH:mm" */
  available_at: string;
  openForRequests: boolean;
  requiredPoints: number;
  /** In euros. */
  price: number;
  priceReason: string | null;
  urgent: boolean;
  reserved: boolean;
  multiple: boolean;
  private: boolean;
  visibleForFriends: boolean;
  visibleForGroups: NamedRef[];
  visibleOnlyForOffers: boolean;
  shipping: boolean;
  shipmentRequested?: boolean;
  wish?: { id: number };
  requests?: ProductRequest[];
  requestCount: number;
  overRequested: boolean;
  blockedRequests: boolean;
  myRequest: ProductRequest | null;
  primaryRequest: ProductRequest | null;
  likes: number;
  liked: boolean;
  url: string;
  idSlug?: string;
  isFirstProduct?: boolean;
}
export interface Wish {
  id: number;
  title: string;
  description: string;
  category: NamedRef;
  condition: ConditionId;
  /** At most one. */
  photo: Photo[];
  location: ItemLocation;
  user: UserSummary;
  status: number;
  rejected: boolean;
  expired: boolean;
  openForOffers: boolean;
  numOffers: number;
  price: number;
  priceReason: string | null;
  urgent: boolean;
  private: boolean;
  visibleForFriends: boolean;
  visibleForGroups: NamedRef[];
  shipping: boolean;
  notifyMatches: boolean;
  likes: number;
  liked: boolean;
  url: string;
  /** Only in the answer to a new wish. */
  matches?: number;
  match?: ProductSummary & { description: string };
}
/** Whether what was asked for still exists. */
export type Presence = 'there' | 'gone';
export interface ProductSummary {
  id: number;
  name: string;
  photos?: Photo[];
  photo?: string | Photo[];
  user: UserSummary;
  user_id: number;
  price: number;
  urgent: boolean;
  reserved: boolean;
  multiple: boolean;
  completed: boolean;
  requiredPoints: number;
  defaultImage: boolean;
  status: number;
  requestCount: number;
  overRequested?: boolean;
  shipmentRequested?: boolean;
  requests?: ProductRequest[];
  handshakes?: { total: number; givenId: number };
  private?: boolean;
}
/** A gift of the member's own that can still be offered for a wish. */
export type GiftToOffer = Pick<ProductSummary, 'id' | 'name' | 'photos' | 'photo'>;
export interface WishSummary {
  id: number;
  title: string;
  photo: Photo[];
  user: UserSummary;
  price: number;
  urgent: boolean;
  reserved: boolean;
  completed: boolean;
  defaultImage: boolean;
}
/** An item of a member's own lists. */
export interface ActivityItem {
  id: number;
  type: 'product' | 'wish';
  title: string;
  name?: string;
  photo: string;
  /** "DD/MM/YYYY" */
  date: string;
  price: number;
  defaultImage: boolean;
  primaryRequestStatus?: RequestStatus;
  numRequests: number;
  numOffers: number;
  isOffer?: boolean;
  expired?: boolean;
  private?: boolean;
  visibleOnlyForOffers?: boolean;
  multiple?: boolean;
  reserved?: boolean;
  handshakes?: { total: number; givenId?: number; receivedId?: number };
  /** In a list of wishes, the state of the member's own request for this gift. */
  requestStatus?: RequestStatus;
  // In-process lists only
  notifications?: number;
  lastChatId?: number;
  activeRequests?: number;
}

/** What the item searches ask for; null stands for no restriction. */
export interface ItemSearchQuery {
  lat?: number;
  lng?: number;
  /** In kilometres; 3000 is no limit. */
  radius: number;
  page?: number;
  perPage: number;
  simple?: boolean;
  text?: string | null;
  category_id?: Id | null;
  withMine?: boolean;
  condition?: ConditionId | null;
  recent?: boolean | null;
  noReserved?: boolean | null;
  expiring?: boolean | null;
  keysLess?: boolean | null;
  requestsLess?: boolean | null;
  myFriends?: boolean | null;
  groupId?: Id | null;
  status?: string;
}
/** How many items of a member's tabs need a look. */
export interface ItemsSummary {
  gifts: { inProcess: number; expired: number };
  wishes: { inProcess: number; expired: number };
}

interface ItemBody {
  category_id: Id | null;
  description: string;
  /** False for none. */
  price: string | false;
  priceReason: string | false | null;
  location_name?: string;
  location_lat?: number;
  location_lng?: number;
  urgent: boolean;
  shipping: boolean;
  private: boolean;
  visibleForFriends: boolean;
  visibleForGroups: { id: Id }[];
  state?: string;
  share?: ShareTo;
}
/** What publishing a gift sends. */
export interface ProductBody extends ItemBody {
  name: string;
  condition: ConditionId | null;
  photos: Photo[];
  multiple: boolean;
  visibleOnlyForOffers: boolean;
}
/** What publishing a wish sends. */
export interface WishBody extends ItemBody {
  title: string;
  photo?: Photo;
  notifyMatches?: boolean;
}
export type ShareTo = 'friends' | 'groups' | 'both';

// The exchange

export type RequestStatus =
  | 'offering'
  | 'requested'
  | 'accepted'
  | 'rejected'
  | 'cancelled'
  | 'closed'
  | 'delivered'
  | 'rated'
  | 'completed'
  | 'confirmed_by_giver'
  | 'confirmed_by_receiver'
  /** Only in old chats. */
  | 'questioning';

export interface Rating {
  stars: number;
  text: string;
  judge: UserSummary;
}
export interface ThankYou {
  text: string;
  badges: number[];
  extraPoints: number;
  judge: UserSummary;
}
export interface NoThankYou {
  text: string;
  judge: UserSummary;
}
/** One member's request for a gift; with `wishId`, the offer of a gift for a wish. */
export interface ProductRequest {
  id: number;
  status: RequestStatus;
  user: UserSummary;
  message: string;
  /** The keys offered. */
  bid: number;
  /** In euros. */
  price?: number;
  wishId?: number;
  wish?: WishSummary;
  product: ProductSummary;
  chat: Chat;
  seen?: boolean;
  accepted: boolean;
  approved: boolean;
  /** Above 1 days, else hours. */
  remainingDays: number;
  payment?: { status: string };
  giverRating?: Rating;
  receiverRating?: Rating;
  receiverThankYou?: ThankYou;
  receiverNoThankYou?: NoThankYou;
}
export interface Chat {
  id: number;
  /** The receiver. */
  starter: UserSummary;
  /** The giver. */
  recipient: UserSummary;
  subject: { product: ProductSummary };
  /** Oldest first from the back-end, newest first in the store. */
  messages: ChatMessage[];
  unread: number;
  /** The owner of the gift has looked at the request. */
  seen?: boolean;
}
export interface ChatMessage {
  id: number;
  text: string;
  system: boolean;
  from: { id: number };
  /** "DD/MM/YYYY HH:mm" */
  created_at: string;
}
export interface ChatSummary {
  unread: number;
  starter_unread: number;
  recipient_unread: number;
  products: number;
  wishes: number;
}
export interface RequestListEntry {
  id: number;
  chatId: number;
  statusGroup: 'unread' | 'active' | 'completed' | 'cancelled';
  user: UserSummary;
  lastMessageAt: string;
  chat: { unread: number };
  product: { name: string; photos: Photo[] };
}
/** A completed exchange. */
export interface Handshake {
  id: number;
  type: string;
  judge: Pick<UserSummary, 'id' | 'name' | 'picture' | 'avatar'>;
  product: { id?: number; name: string; photo: string; user_id: number; user: UserSummary };
  text: string;
  ratingText: string;
  thankText: string;
  stars: number;
  badges: number[];
  amount: number;
  /** "DD/MM/YYYY" */
  date: string;
  url: string;
  likes: number;
  liked: boolean;
}
export interface MonthlyExchangeCount extends ExchangeCounts {
  date: string;
}
/** What a rejection carries. */
export interface RejectData {
  message?: string;
  system?: boolean;
  productId?: Id;
  requestIndex?: number;
  wishId?: Id;
  offerIndex?: number;
}
export interface ProblemReport {
  type: 'NOTSHOWEDUP' | 'FRAUD' | 'BADEXPERIENCE';
  message: string;
}

// Signing in

export type Network = 'google' | 'facebook' | 'apple';
/** How a member signs in: through a network or with an address and a password. */
export type Provider = Network | 'password';
/** What the network tells about the member, or what the member typed. */
export interface SignInData {
  email?: string;
  name?: string;
  /** Google's id of the member; the others name it `id`. */
  userID?: string;
  id?: string;
  /** The network's own token. */
  accessToken?: string;
  photoUrlTiny?: string;
  photoUrl640?: string;
  password?: string;
  source?: 'signupEmail' | 'loginEmail' | 'recoverPassword';
}
export interface AccessGrant {
  access_token: string;
}
/** Whether an account is known, may sign in, or must sign up. */
export interface AccountCheck {
  allowed: boolean;
  exists: boolean;
  active: boolean;
  matches: boolean;
  hint?: ServerHint;
}
/** One of the cards that introduce the application to who isn't signed in. */
export interface PreWelcomeCard {
  message: string;
  title: string;
  description: string;
  image: string;
  label: string;
  testType?: string;
}

// Answers of the service itself

/** One page of a list. */
export interface Page<Row> {
  data: Row[];
  meta?: PageMeta;
  total?: number;
}
/** What comes with a page; the home deck's holds only the `total`. */
export interface PageMeta {
  current_page: number;
  last_page: number;
  per_page: number;
  total: number;
  nearby_results?: boolean;
  /** In metres. */
  nearby_distance?: number;
}
export interface ServerHint {
  title: string;
  body: string;
  action?: string;
  /** Spelled so by the back-end. */
  hideClode?: boolean;
}
export interface ServerEvent {
  category: string;
  action: string;
}
export interface ServerDialog {
  id: number;
  title: string;
  description: string;
  illustration?: string;
  opening_event: ServerEvent;
  accept: { text: string; event: ServerEvent; action: { deepLink: string } };
  cancel?: { text: string; event: ServerEvent };
}
export interface LinkAction {
  label: string;
  deepLink: string;
}
/** A card of the home deck. */
export interface TimelineCard {
  id: number;
  name: string;
  title: string;
  body: string;
  image: string;
  imageType: string;
  action: LinkAction;
  /** The member may discard it. */
  urc: boolean;
  read: boolean;
}
export interface FeedNotification {
  id: number;
  read: boolean;
  image: string;
  text: string;
  action: LinkAction;
}
export interface PointsMovement {
  id: number;
  type: string;
  /** Signed. */
  amount: number;
  reason: string;
  date: string;
  /** The balance after it. */
  final: number;
  /** Reserved by a running exchange. */
  process?: true;
  sourceUser?: UserSummary;
  destUser?: UserSummary;
  /** The name of a badge ("points-3", "karma-4"), or what the keys moved for. */
  image?: string | Photo[];
}
/** Something that the member should be told once. */
export interface ServerFlag {
  id: number;
  type: string;
  level: number;
}
/** A purchase, as the back-end learns of it. */
export interface PurchaseReport {
  platform: string;
  isConsumable: boolean;
  store: StorePurchase;
}
export interface PaymentMethod {
  id: string;
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
}
export interface NotificationSetting {
  id: number;
  name: string;
  section: string;
  email: boolean | null;
  push: boolean | null;
}
export interface Promotion {
  title: string;
  text: string;
  image: string;
  action?: LinkAction;
}
export interface WizardContent {
  MOTIVATION?: {
    text: string;
    image?: { uri: string; width: number; height: number };
    event: ServerEvent;
  }[];
  ADDRESS?: unknown;
  INTERESTS?: { text: string; event: ServerEvent; illustration: string }[];
  PUBLISH?: { mainSkipText?: string; publishSkipText?: string; fulfillOthersWishes?: string };
}
