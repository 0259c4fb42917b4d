import type { Ref } from '../../core/navigator/params';
import { type Id, type NamedRef, type Product, sameId, type UserProfile } from '../../core/records';
import { PRODUCT } from '../../core/statuses';

/** What gifts and wishes have alike, as far as these rules read it. */
export type Item = Pick<
  Product,
  | 'user'
  | 'status'
  | 'rejected'
  | 'expired'
  | 'private'
  | 'visibleForFriends'
  | 'visibleForGroups'
  | 'urgent'
> &
  Partial<Pick<Product, 'myRequest' | 'reserved' | 'multiple' | 'requiredPoints'>>;

export interface Viewer {
  me: Pick<UserProfile, 'id' | 'anonymous'> | null;
  groups: Pick<NamedRef, 'id'>[];
}

/** The name that links carry begins with the id: "12-tetera". */
export const idOf = ({ id, idSlug }: Ref): Id | undefined => id ?? idSlug?.split('-')[0];

export const isMine = ({ user }: Pick<Item, 'user'>, me: { id: Id } | null) =>
  sameId(user.id, me?.id);

const isForGroups = ({ visibleForGroups }: Item, groups: Viewer['groups']) =>
  visibleForGroups.some(({ id }) => groups.some((group) => sameId(group.id, id)));

/** `isFriend` is true as soon as the member has asked for the friendship. */
const hasBefriended = ({ isFriend, friendshipStatus }: Item['user']) =>
  isFriend && friendshipStatus !== 'pending';

/** Whether the page of an item shows it, or why not. */
export function viewOf(item: Item, { me, groups }: Viewer): 'missing' | 'private' | 'page' {
  if (item.rejected) return 'missing';
  const isShown =
    !item.private ||
    isMine(item, me) ||
    isForGroups(item, groups) ||
    (item.visibleForFriends && hasBefriended(item.user)) ||
    Boolean(item.myRequest);
  return isShown ? 'page' : 'private';
}

export type HeaderButton = 'reactivate' | 'delete' | 'edit' | 'menu';
interface Facts extends Viewer {
  item: Item;
  mine: boolean;
  /** Nothing is done any more with an item of its kind in its state. */
  isClosed: boolean;
}

/** The buttons in the header of an item, by the first line that holds. */
const headerButtons: [holds: (facts: Facts) => boolean, buttons: HeaderButton[]][] = [
  [({ me, item }) => !me || me.anonymous || item.rejected, []],
  [({ mine, item, groups }) => !mine && item.private && !isForGroups(item, groups), []],
  [({ mine, item }) => item.expired && mine, ['reactivate', 'delete']],
  [({ item }) => item.expired, []],
  [({ mine, item }) => mine && item.status === PRODUCT.REJECTED, ['delete']],
  [({ isClosed }) => isClosed, []],
  [({ mine }) => mine, ['edit', 'delete']],
  [() => true, ['menu']],
];
export function headerButtonsOf(item: Item, viewer: Viewer, isClosed: boolean) {
  const facts = { ...viewer, item, mine: isMine(item, viewer.me), isClosed };
  return headerButtons.find(([holds]) => holds(facts))?.[1] ?? [];
}

/** What may stand on the photo, the most important first. */
const labels = [
  {
    text: 'product.reserved',
    color: 'darkgray',
    fits: ({ reserved, multiple }: Item) => reserved && !multiple,
  },
  { text: 'product.urgent', color: 'orange', fits: ({ urgent }: Item) => urgent },
  {
    text: 'product.keysLess',
    color: 'darkgray',
    fits: ({ requiredPoints }: Item) => requiredPoints === 0,
  },
] as const;
export const labelOf = (item: Item) => labels.find(({ fits }) => fits(item));
