/*
 * Builds the short forms of gifts and wishes: cards for lists, entries of a member's own lists,
 * and the location. Gift and wish cards share one base and add their own fields. Status,
 * reservation and counts are not stored on the item but worked out from its exchanges on each
 * call, so they follow any change there at once. The slug, category names, progress and location
 * also serve the full pages.
 */
import type {
  ActivityItem,
  ItemLocation,
  Photo,
  ProductSummary,
  WishSummary,
} from '../../app/core/records';
import { PRODUCT } from '../../app/core/statuses';
import { type Call, plain } from '../http';
import { keysNeeded, mostRequests, statusFor } from '../rules/exchange';
import { exchangesOf, isExpired, liveRequests, primaryOf } from '../rules/items';
import { isDelivered, isLive } from '../rules/keys';
import { find, type Item, type State } from '../state';
import { dateOf, memberSummary } from './members';
import { photoView } from './pictures';

export const categories: Record<number, string> = {
  1: 'Deporte y ocio',
  2: 'Electrónica',
  3: 'Hogar',
  4: 'Libros, películas y música',
  5: 'Moda',
  6: 'Niños',
  7: 'Otros',
  8: 'Comida',
  9: 'Acciones',
  10: 'Jardín',
  11: 'Mascotas',
  12: 'Electrodomésticos',
  13: 'Belleza y salud',
};

/**
 * Each run of other characters becomes one hyphen, so at most one is left to trim at either end.
 * 'radio de mesa' with id 12 gives '12-radio-de-mesa'; a title with no usable character leaves
 * just '12-'.
 */
export const slugOf = ({ id, title }: { id: number; title: string }) =>
  `${id}-${plain(title)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')}`;

/**
 * The order of the checks decides. Rejection beats everything, and an unlisted item counts as
 * archived even while an exchange is under way. Without a primary exchange, one request outweighs
 * any number of offers: stages 'offering' and 'requested' give REQUESTED, while only 'cancelled'
 * and 'rejected' ones give OPEN.
 */
export function progressOf(state: State, item: Item): number {
  if (item.rejected) return PRODUCT.REJECTED;
  const primary = primaryOf(state, item);
  if (primary?.completedAt || !item.isListed) return PRODUCT.ARCHIVED;
  if (primary) return isDelivered(primary) ? PRODUCT.PENDINGRATING : PRODUCT.ASSIGNED;
  const stages = exchangesOf(state, item).map(({ stage }) => stage);
  if (stages.includes('requested')) return PRODUCT.REQUESTED;
  return stages.includes('offering') ? PRODUCT.OFFERED : PRODUCT.OPEN;
}

const photosOf = (call: Call, { photos }: Item): Photo[] =>
  photos.map((photo) => photoView(call, photo));

/** What the cards of gifts and of wishes show alike. */
function cardOf(call: Call, item: Item) {
  const { state } = call;
  const primary = primaryOf(state, item);
  return {
    id: item.id,
    user: memberSummary(call, find(state.members, item.ownerId)),
    user_id: item.ownerId,
    price: item.price,
    urgent: item.urgent,
    reserved: Boolean(primary && !primary.completedAt),
    completed: Boolean(primary?.completedAt),
    defaultImage: !item.photos.length,
  };
}

/** The exchanges in which this item ended well, as the profile's owner may open them. */
function handshakesOfItem(state: State, item: Item) {
  const exchanges = new Set(exchangesOf(state, item).map(({ id }) => id));
  // Handshakes are searched from the end, so the one added last wins when an item was handed over
  // more than once.
  const latest = (side: string) =>
    state.handshakes.findLast((one) => one.side === side && exchanges.has(one.exchangeId))?.id;
  const total = exchangesOf(state, item).filter(({ completedAt }) => completedAt).length;
  // With nothing completed the field is absent altogether, since callers spread this result into
  // their own.
  return total
    ? { handshakes: { total, givenId: latest('giver') ?? 0, receivedId: latest('receiver') } }
    : {};
}

export function giftSummary(call: Call, gift: Item): ProductSummary {
  const photos = photosOf(call, gift);
  // The gift counts as over-requested as soon as this number reaches mostRequests, not only beyond
  // it.
  const requestCount = liveRequests(call.state, gift).length;
  return {
    ...cardOf(call, gift),
    name: gift.title,
    photos,
    photo: photos[0]?.image.url,
    multiple: gift.multiple,
    requiredPoints: keysNeeded(call.state, gift, call.me),
    status: progressOf(call.state, gift),
    requestCount,
    overRequested: requestCount >= mostRequests,
    shipmentRequested: gift.shipmentRequested,
    private: gift.private,
    ...handshakesOfItem(call.state, gift),
  };
}

/**
 * Here `photo` is the whole list of pictures, whereas on a gift it is the address of the first
 * one.
 */
export const wishSummary = (call: Call, wish: Item): WishSummary => ({
  ...cardOf(call, wish),
  title: wish.title,
  photo: photosOf(call, wish),
});

/** A gift or wish in a member's own lists. */
export function activityItem(call: Call, item: Item): ActivityItem {
  const { state } = call;
  // For a wish all live exchanges count as offers. For a gift those still in the 'offering' stage
  // are taken off: 5 live ones with 2 offering give 3 requests and isOffer true.
  const exchanges = exchangesOf(state, item).filter(isLive);
  const offers = exchanges.filter(({ stage }) => stage === 'offering');
  const primary = primaryOf(state, item);
  return {
    id: item.id,
    type: item.kind,
    title: item.title,
    photo: photosOf(call, item)[0]?.image.url ?? '',
    date: dateOf(item.publishedAt),
    price: item.price,
    defaultImage: !item.photos.length,
    primaryRequestStatus: primary && statusFor(primary, item.ownerId),
    ...(item.kind === 'wish'
      ? { numOffers: exchanges.length, numRequests: 0 }
      : {
          numOffers: 0,
          numRequests: exchanges.length - offers.length,
          isOffer: offers.length > 0,
        }),
    expired: !primary && isExpired(state, item),
    private: item.private,
    visibleOnlyForOffers: item.visibleOnlyForOffers,
    multiple: item.multiple,
    reserved: Boolean(primary && !primary.completedAt),
    ...handshakesOfItem(state, item),
  };
}

/** What stands behind the postal code: an address begins with street and number. */
const areaOf = (address: string) => /\b\d{5},? +(.+)$/.exec(address)?.[1] ?? '';

/** Others see the neighbourhood of an item, its owner the exact place. */
export function locationView({ me }: Call, { place, ownerId }: Item): ItemLocation {
  const exact = ownerId === me.id;
  // Rounds to steps of 0.002 degrees, about 220 metres from north to south: 40.4168 becomes
  // 40.416.
  const blur = (degrees: number) => (exact ? degrees : Math.round(degrees * 500) / 500);
  // Others get only what follows the five-digit postal code: 'Calle Mayor 5, 28013 Madrid' becomes
  // 'Madrid', and an address without such a code becomes empty.
  return {
    latitude: blur(place.lat),
    longitude: blur(place.lng),
    address: exact ? place.name : areaOf(place.name),
    exact,
  };
}
