import type {
  Address,
  ConditionId,
  FeedNotification,
  MyProfileMeta,
  PhotoVariant,
  PointsMovement,
  TimelineCard,
} from '../app/core/records';
import { refuse } from './http';

/** A picture as it is kept: `url` is a path of this server. */
export type StoredPhoto = PhotoVariant;

export interface Member {
  id: number;
  name: string;
  fullname: string;
  username: string;
  email: string;
  password: string;
  emailConfirmed: boolean;
  bio: string;
  /** Path of the picture; the default one when missing. */
  picture?: string;
  address?: Address;
  networks: { network: string; id: string }[];
  inviteCode: string;
  invitedBy?: number;
  anonymous: boolean;
  termsAccepted: boolean;
  professional?: {
    website: string;
    promotion: string;
    promotionLink: string;
    metadata: { title: string; description: string }[];
  };
  badge?: string;
  /** All keys, reserved ones included. */
  keys: number;
  /** How many of them come from the weekly top-up; these are spent first. */
  karmaKeys: number;
  toppedUpAt: number;
  seenAt: number;
  meta: MyProfileMeta;
  onboarding: { sent_friend_invited?: boolean; request_a_wish?: boolean; tutorial_step?: number };
  hasRatedApp: boolean;
  /** The e-mail or password that waits for its code. */
  pendingField?: { name: string; value: string };
  cards: TimelineCard[];
  notices: FeedNotification[];
  flags: { id: number; type: string; level: number }[];
  /** Whether the one-time dialog of the service is due. */
  hasDialog: boolean;
  notificationSettings: Record<number, { email: boolean | null; push: boolean | null }>;
  /** What has gone out of sight with a member who has left, and may come back. */
  away?: { items: Item[]; friendships: Friendship[] };
  cardsToPay: { id: string; brand: string; last4: string; expMonth: number; expYear: number }[];
}

export type Kind = 'product' | 'wish';
/** A gift (`product`) or a wish. */
export interface Item {
  id: number;
  kind: Kind;
  ownerId: number;
  title: string;
  description: string;
  categoryId: number;
  condition: ConditionId;
  photos: StoredPhoto[];
  place: { name: string; lat: number; lng: number };
  publishedAt: number;
  availableAt: number;
  price: number;
  priceReason: string | null;
  urgent: boolean;
  multiple: boolean;
  shipping: boolean;
  shipmentRequested: boolean;
  private: boolean;
  visibleForFriends: boolean;
  visibleForGroups: number[];
  visibleOnlyForOffers: boolean;
  blockedRequests: boolean;
  notifyMatches: boolean;
  likedBy: Set<number>;
  /** They see no more of it. */
  reportedBy: Set<number>;
  rejected: boolean;
  /** Taken out of the lists by its owner, who keeps it. */
  isListed: boolean;
  isDeleted: boolean;
}

export type Side = 'giver' | 'receiver';
export interface StoredMessage {
  id: number;
  /** 0 for a note of the service. */
  from: number;
  text: string;
  at: number;
}
/** A request for a gift, or the offer of a gift for a wish, with its chat and how it went. */
export interface Exchange {
  id: number;
  chatId: number;
  giftId: number;
  wishId?: number;
  giverId: number;
  receiverId: number;
  message: string;
  bid: number;
  stage: 'offering' | 'requested' | 'accepted' | 'rejected' | 'cancelled' | 'closed';
  /** When it came into its stage. */
  stageAt: number;
  confirmed: Record<Side, boolean>;
  ratings: Partial<Record<Side, { stars: number; text: string }>>;
  thanks?: { text: string; badges: number[]; extraPoints: number };
  /** Why the receiver doesn't thank. */
  noThanks?: string;
  isSeen: boolean;
  isApproved: boolean;
  isPaid: boolean;
  /** The keys that the giver got for it. */
  reward: number;
  messages: StoredMessage[];
  /** The last message that each side has read. */
  read: Record<Side, number>;
  completedAt?: number;
}
/** A completed exchange as one of its sides has it on the profile. */
export interface StoredHandshake {
  id: number;
  exchangeId: number;
  side: Side;
  memberId: number;
  likedBy: Set<number>;
}

export interface Friendship {
  from: number;
  to: number;
  state: 'pending' | 'accepted' | 'rejected';
  reason: string;
}
export interface StoredGroup {
  id: number;
  name: string;
  description: string;
  image?: StoredPhoto;
  private: boolean;
  inviteCode: string;
  adminId: number;
  members: { id: number; status: 'invited' | 'accepted' }[];
}
export interface StoredMovement
  extends Omit<PointsMovement, 'sourceUser' | 'destUser' | 'date' | 'image'> {
  memberId: number;
  /** A badge's name, or a path of this server. */
  image?: string;
  sourceId?: number;
  destId?: number;
  at: number;
}

export const day = 24 * 60 * 60 * 1000;

/** All that the back-end knows. */
export class State {
  members: Member[] = [];
  items: Item[] = [];
  exchanges: Exchange[] = [];
  handshakes: StoredHandshake[] = [];
  friendships: Friendship[] = [];
  blocks: { by: number; who: number }[] = [];
  reports: { by: number; who: number; type: string; message: string }[] = [];
  groups: StoredGroup[] = [];
  movements: StoredMovement[] = [];
  payments: { id: string; exchangeId: number }[] = [];
  /** Store transactions that were credited, so that none counts twice. */
  purchases = new Set<string>();
  devices: { token: string; uniqueId: string; memberId: number }[] = [];
  tokens = new Map<string, number>();
  uploads = new Map<string, { type: string; bytes: Buffer; lifetime: number }>();
  shortLinks = new Map<string, string>();
  /** What tests can change about the service. */
  service = {
    active: true,
    message: '',
    versionAllowed: true,
    deviceAllowed: true,
    days: 0,
    /** Records tell no more than they must. */
    isSparse: false,
  };
  /** The time while the neighbourhood's past is being lived through. */
  past?: number;
  private lastId = 0;

  /** No two records share an id, so that a mixed-up one finds nothing. */
  newId() {
    this.lastId += 1;
    return this.lastId;
  }
  now() {
    return (this.past ?? Date.now()) + this.service.days * day;
  }
}

export function find<Row extends { id: number | string }>(rows: Row[], id: unknown): Row {
  return rows.find((row) => String(row.id) === String(id)) ?? refuse(404);
}
