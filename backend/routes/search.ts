/*
 * Searches gifts or wishes and answers one page of rows with paging data. The items are narrowed
 * by kind, visibility and the filters set in the query, then sorted by distance and date, and last
 * a choice is made between the near ones and all. The word test is also used on its own, to match
 * a new wish with gifts.
 */
import { type Call, isOn, metaOf, numberOf, pageOf, plain, refuse, textOf } from '../http';
import { keysNeeded } from '../rules/exchange';
import { canSee, hasEnded, isOnOffer, lifetime, liveRequests, primaryOf } from '../rules/items';
import { areFriends, isGroupVisible } from '../rules/relations';
import { day, find, type Item, type Kind } from '../state';
import { categories } from '../views/itemCards';
import { distanceBetween } from '../views/members';

/**
 * Every word must occur, in any order and also inside a longer word: "bike" is found in "bikes".
 * An empty word occurs in everything, so spaces at the ends do no harm.
 */
export function hasWords({ title, description, categoryId }: Item, text: string): boolean {
  const words = plain(text).split(/\s+/);
  const content = plain(`${title} ${description} ${categories[categoryId]}`);
  return words.every((word) => content.includes(word));
}

/** What each parameter of a search asks of an item when it is set. */
const filters: Record<string, (call: Call, item: Item, value: string) => boolean> = {
  text: (_, item, value) => hasWords(item, value),
  // Query values are text, so ids are compared as text.
  category_id: (_, item, value) => String(item.categoryId) === value,
  condition: (_, item, value) => item.condition === value,
  groupId: (_, item, value) => item.visibleForGroups.some((id) => String(id) === value),
  myFriends: ({ state, me }, item) => areFriends(state, me.id, item.ownerId),
  recent: ({ state }, item) => state.now() - item.publishedAt < 7 * day,
  // A gift that can be given several times stays in even when one exchange is primary.
  noReserved: ({ state }, item) => !primaryOf(state, item) || item.multiple,
  // Means the last seven days of the lifetime, counted from publishing.
  expiring: ({ state }, item) => state.now() - item.publishedAt > lifetime - 7 * day,
  keysLess: ({ state, me }, item) => keysNeeded(state, item, me) === 0,
  requestsLess: ({ state }, item) => !liveRequests(state, item).length,
};

/** The feeds of groups and friends may also ask for what has been given away. */
function isOnShow({ state, query }: Call, item: Item) {
  if (query.status === 'completed') return hasEnded(state, item);
  // Ended items come on top of those on offer, which the last line still decides.
  if (query.status === 'all' && hasEnded(state, item)) return true;
  return isOnOffer(state, item) && !item.visibleOnlyForOffers;
}

/**
 * This one is in metres, the next in kilometres like the radius parameter.
 */
const nearby = 10_000;
const noLimit = 3000;

/** Nearest first in steps of 5 km, and newest first within each. */
export function search<Row>(call: Call, kind: Kind, view: (call: Call, item: Item) => Row) {
  const { state, me, query } = call;
  if (query.groupId && !isGroupVisible(find(state.groups, query.groupId), me.id)) refuse(404);
  // Both coordinates must be sent, otherwise the member's address counts, and without one a fixed
  // point.
  const center =
    query.lat && query.lng
      ? { lat: numberOf(query.lat), lng: numberOf(query.lng) }
      : (me.address ?? { lat: 40.4168, lng: -3.7038 });
  // A group's feed includes the caller's own items.
  const withMine = isOn(query.withMine) || query.groupId;
  const asked = Object.entries(filters).filter(
    ([name]) => textOf(query[name]) && query[name] !== 'false',
  );
  // The steps make 200 m and 4,900 m equal, so the newer goes first; 5,100 m falls into the next
  // step.
  const found = state.items
    .filter((item) => item.kind === kind && !item.isDeleted && !item.rejected)
    .filter((item) => !item.reportedBy.has(me.id))
    .filter((item) => withMine || item.ownerId !== me.id)
    .filter((item) => isOnShow(call, item) && canSee(state, me, item))
    .filter((item) => asked.every(([name, fits]) => fits(call, item, query[name] ?? '')))
    .map((item) => ({ item, distance: distanceBetween(center, item.place) }))
    .sort(
      (one, other) =>
        Math.floor(one.distance / 5000) - Math.floor(other.distance / 5000) ||
        other.item.publishedAt - one.item.publishedAt,
    );
  const radius = numberOf(query.radius, noLimit);
  const isLimited = radius > 0 && radius < noLimit;
  // A radius of 20 takes what lies within 20,000 m. Without a limit, near only feeds the meta data
  // and all rows are kept.
  const near = found.filter(({ distance }) => distance <= (isLimited ? radius * 1000 : nearby));
  // Without anything near, farther items are better than none, unless words were searched for.
  const rows = isLimited && (near.length || query.text) ? near : found;
  // Views are built for the page alone, while the meta data counts all rows.
  return {
    data: pageOf(rows, query).map(({ item }) => view(call, item)),
    meta: {
      ...metaOf(rows.length, query),
      nearby_results: near.length > 0,
      nearby_distance: near.length ? 0 : (found[0]?.distance ?? 0),
    },
  };
}
