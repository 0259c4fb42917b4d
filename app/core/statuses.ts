import type { Address, RequestListEntry, RequestStatus, Zone } from './records';

/** Where a gift or a wish stands. The numbers are ordered: screens ask for "beyond requested". */
export const PRODUCT = {
  REJECTED: 5,
  OPEN: 10,
  OFFERED: 15,
  REQUESTED: 20,
  ASSIGNED: 30,
  PENDINGRATING: 35,
  ARCHIVED: 40,
} as const;

/** Where a request or an offer stands; only the back-end moves it on. */
export const PRODUCT_REQUEST = {
  OFFERING: 'offering',
  REQUESTED: 'requested',
  ACCEPTED: 'accepted',
  REJECTED: 'rejected',
  CANCELLED: 'cancelled',
  CLOSED: 'closed',
  DELIVERED: 'delivered',
  RATED: 'rated',
  COMPLETED: 'completed',
  CONFIRMED_BY_GIVER: 'confirmed_by_giver',
  CONFIRMED_BY_RECEIVER: 'confirmed_by_receiver',
} as const satisfies Record<string, RequestStatus>;

/** How the lists of chats group their rows. Nothing asks for one by its name yet. */
export const REQUEST_STATUS_GROUP = {
  UNREAD: 'unread',
  ACTIVE: 'active',
  COMPLETED: 'completed',
  CANCELLED: 'cancelled',
} as const satisfies Record<string, RequestListEntry['statusGroup']>;

/** What is known of where a member lives; "default" is who chose to go on without an address. */
export const ADDRESS_STATUS = {
  UNDEFINED: 'undefined',
  DEFAULT: 'default',
  VALID: 'valid',
} as const satisfies Record<string, Address['status']>;

/**
 * Whether the service is open where a member lives: yes, not yet, or not at all.
 * Nothing asks for one by its name yet.
 */
export const ZONE_STATUS = {
  ENABLED: 'enabled',
  DISABLED: 'disabled',
  BLOCKED: 'blocked',
} as const satisfies Record<string, Zone['status']>;
