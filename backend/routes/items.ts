/*
 * Publishes, edits, lists, shares and removes gifts and wishes. One factory builds the routes that
 * both kinds have alike, and the route table at the end adds creation, search and what only gifts
 * have. Routes that name an item in their path find it through itemOf or myItemOf, which refuse
 * before anything is changed. Creating and editing both pass through write, which checks a merged
 * copy before it touches the item. Items are changed in place in the shared state, so the answer
 * is built from the item after the change.
 */
import { type Call, fieldsOf, isOn, listOf, numberOf, type Routes, refuse, textOf } from '../http';
import { closeAll } from '../rules/exchange';
import { blankItem, canSee, exchangesOf, isExpired, isOpen, primaryOf } from '../rules/items';
import { moveKeys } from '../rules/keys';
import { tell } from '../rules/news';
import { areFriends, groupsOf } from '../rules/relations';
import { find, type Item, type Kind } from '../state';
import { activityItem, categories, giftSummary, wishSummary } from '../views/itemCards';
import { giftView, wishView } from '../views/itemPages';
import { faceView, readPhotos } from '../views/pictures';
import { hasWords, search } from './search';

// Publishing and editing

const priceOf = (value: unknown) => Math.max(0, numberOf(textOf(value).replace(',', '.')));
/** How each field that may come is read, and the name it is kept under. */
const readers: [name: string, key: keyof Item, read: (value: unknown) => unknown][] = [
  ['name', 'title', (value) => textOf(value, 250).trim()],
  ['title', 'title', (value) => textOf(value, 250).trim()],
  ['description', 'description', textOf],
  ['category_id', 'categoryId', numberOf],
  ['condition', 'condition', textOf],
  ['price', 'price', priceOf],
  ['priceReason', 'priceReason', (value) => textOf(value) || null],
  ['photos', 'photos', readPhotos],
  ['photo', 'photos', (value) => readPhotos([value])],
  ['urgent', 'urgent', isOn],
  ['multiple', 'multiple', isOn],
  ['shipping', 'shipping', isOn],
  ['private', 'private', isOn],
  ['visibleForFriends', 'visibleForFriends', isOn],
  ['visibleOnlyForOffers', 'visibleOnlyForOffers', isOn],
  [
    'visibleForGroups',
    'visibleForGroups',
    (value) => listOf(value).map((group) => numberOf(fieldsOf(group).id)),
  ],
  ['blockedRequests', 'blockedRequests', isOn],
  ['notifyMatches', 'notifyMatches', isOn],
];

/** Lays what came over the item; fields that didn't come stay as they are. */
function write({ me, body }: Call, item: Item) {
  // Only undefined counts as not sent, so false, null and empty text do overwrite. Where two rows
  // share a key the later one wins: with both name and title sent, title decides.
  const changes = Object.fromEntries(
    readers
      .filter(([name]) => body[name] !== undefined)
      .map(([name, key, read]) => [key, read(body[name])]),
  );
  // An empty location name keeps the one the item has, so an edit that leaves the location out
  // doesn't lose it.
  const place = {
    name: textOf(body.location_name) || item.place.name,
    lat: numberOf(body.location_lat, item.place.lat),
    lng: numberOf(body.location_lng, item.place.lng),
  };
  // The checks below run on this merged copy, so a refused edit leaves the item as it was.
  const next: Item = { ...item, ...changes, place };
  if (!next.title) refuse(400, { error: 'name', message: 'El nombre es obligatorio.' });
  // One test covers both coordinates, because NaN or an infinity in either makes the sum not
  // finite.
  if (!place.name || !Number.isFinite(place.lat + place.lng)) {
    refuse(422, { error: 'location', location_name: ['Elige dónde se encuentra.'] });
  }
  // Only professionals may ask for money.
  Object.assign(item, next, !me.professional && { price: 0, priceReason: null });
}

/**
 * The amount is also part of the image name, here points-2, so another amount needs an image of
 * that name.
 */
const keysForFirstGift = 2;

/**
 * The item joins the list only after write has accepted the input; a refused one is never stored
 * there.
 */
function publish(call: Call, kind: Kind): Item {
  const { state, me } = call;
  const item = blankItem(state, kind, me.id);
  write(call, item);
  state.items.push(item);
  return item;
}

function publishGift(call: Call) {
  const { state, me, body } = call;
  // Has to be asked before publish, which adds the new gift to the same list. Deleted gifts still
  // count, since remove only flags them, so deleting and publishing again earns no second reward.
  const isFirst = !state.items.some(({ kind, ownerId }) => kind === 'product' && ownerId === me.id);
  const gift = publish(call, 'product');
  if (isFirst) {
    moveKeys(state, me, {
      type: 'extra-points-first-product',
      amount: keysForFirstGift,
      reason: 'Tu primer regalo',
      image: `points-${keysForFirstGift}`,
    });
  }
  // If no wish has this id, the spread below adds nothing and the answer has no wish key.
  const wish = state.items.find(({ kind, id }) => kind === 'wish' && id === body.wish_id);
  return {
    ...giftView(call, gift),
    isFirstProduct: isFirst,
    ...(wish && { wish: wishView(call, wish) }),
  };
}

function publishWish(call: Call) {
  const { state, me } = call;
  const wish = publish(call, 'wish');
  // Each word of the wish's title must occur in the gift, so "red bike" fits a gift titled "bike"
  // that has "red" in its description.
  const matches = state.items.filter(
    (gift) =>
      gift.kind === 'product' &&
      gift.ownerId !== me.id &&
      isOpen(state, gift) &&
      canSee(state, me, gift) &&
      hasWords(gift, wish.title),
  );
  // The first in list order is shown, while the count covers all of them. Without a match both
  // keys are left out.
  const [match] = matches;
  return {
    ...wishView(call, wish),
    ...(match && {
      matches: matches.length,
      match: { ...giftSummary(call, match), description: match.description },
    }),
  };
}

// Routes

/** The item that the path names, if the member may have it. */
export function itemOf({ state, params }: Call, kind: Kind): Item {
  // A slug starts with the id, so "12-red-bike" looks up "12". An id in the path goes before a
  // slug.
  const item = find(state.items, params.id ?? params.slug?.split('-')[0]);
  // The wrong kind answers like a deleted item, so a wish can't be reached through a product path.
  return item.kind === kind && !item.isDeleted ? item : refuse(404);
}
/**
 * The item is looked up first: one that is deleted gives 404, one that belongs to somebody else
 * 403.
 */
export function myItemOf(call: Call, kind: Kind): Item {
  const item = itemOf(call, kind);
  return item.ownerId === call.me.id ? item : refuse(403);
}
/**
 * The request names the wanted state instead of toggling it, and likedBy is a set, so sending the
 * same like twice changes nothing.
 */
function setLike({ me, body }: Call, { likedBy }: Item) {
  if (isOn(body.liked)) likedBy.add(me.id);
  else likedBy.delete(me.id);
}
/** Who reports an item sees it in no list any more, the favourites among them. */
function report({ me }: Call, { likedBy, reportedBy }: Item) {
  // The favourites route doesn't look at reportedBy, which is why the like must be taken away as
  // well.
  reportedBy.add(me.id);
  likedBy.delete(me.id);
}
/**
 * The new date puts the item first where lists sort by publishedAt, and restarts the age that the
 * search filters measure.
 */
function republish({ state }: Call, item: Item) {
  Object.assign(item, { publishedAt: state.now(), isListed: true });
}

/**
 * The factory picks view and path by kind from these tables. The plurals are written out because
 * adding an "s" would give "wishs".
 */
const view = { product: giftView, wish: wishView };
const plural = { product: 'products', wish: 'wishes' };

/** What gifts and wishes can do alike. */
const sharedRoutes = (kind: Kind): Routes => {
  const path = `/api/${kind}`;
  const show = (call: Call) => view[kind](call, itemOf(call, kind));
  // Makes a route that sets one field of the caller's own item and answers with the item's view.
  // The value is worked out for each request, after the ownership check, so it can read the body.
  const change = (name: keyof Item, value: (call: Call) => unknown) => (call: Call) => {
    const item = myItemOf(call, kind);
    Object.assign(item, { [name]: value(call) });
    return view[kind](call, item);
  };
  const unList = change('isListed', () => false);
  // Not made with change, since the date and the listing have to be renewed together.
  const renew = (call: Call) => {
    const item = myItemOf(call, kind);
    republish(call, item);
    return view[kind](call, item);
  };
  return {
    [`GET ${path}/favorites`]: (call) => ({
      data: call.state.items
        .filter((item) => item.kind === kind && !item.isDeleted && item.likedBy.has(call.me.id))
        .map((item) => {
          const row = activityItem(call, item);
          const owner = find(call.state.members, item.ownerId);
          // An item without a photo shows its owner's picture instead.
          return { ...row, photo: row.photo || faceView(call, owner.picture).picture };
        }),
    }),
    [`GET ${path}/:slug`]: show,
    [`GET ${path}/:id/show`]: show,
    [`PUT ${path}/:id`]: (call) => {
      const item = myItemOf(call, kind);
      // A wish that is saved without a picture has lost it.
      const body = kind === 'wish' ? { photo: null, ...call.body } : call.body;
      // The null passes write's test for undefined and so replaces the pictures, whereas a gift
      // saved without a photo field keeps its own.
      write({ ...call, body }, item);
      return view[kind](call, item);
    },
    [`DELETE ${path}/:id`]: (call) => remove(call, myItemOf(call, kind)),
    [`POST ${path}/:id/like`]: (call) => setLike(call, itemOf(call, kind)),
    [`POST ${path}/:id/report`]: (call) => report(call, itemOf(call, kind)),
    [`PUT ${path}/:id/private`]: change('private', ({ body }) => isOn(body.private)),
    [`PUT ${path}/:id/share`]: (call) => share(call, myItemOf(call, kind)),
    [`POST ${path}/:id/un-list`]: unList,
    [`PUT ${path}/:id/un-list`]: unList,
    [`POST ${path}/:id/re-list`]: change('isListed', () => true),
    [`POST ${path}/:id/repost`]: renew,
    [`PUT ${path}/:id/reactivate`]: renew,
    [`PUT /api/${plural[kind]}/reactivate`]: (call) => {
      for (const item of call.state.items) {
        const isMine = item.kind === kind && item.ownerId === call.me.id;
        // Only expired items are renewed; the others keep their date and with it their place in
        // the lists.
        if (isMine && isExpired(call.state, item)) republish(call, item);
      }
    },
  };
};

/** Requests for a gift that is gone are closed, offers for a wish that is gone too. */
function remove({ state }: Call, item: Item) {
  // Checked before anything changes. A primary exchange blocks the removal until it is completed,
  // and afterwards no longer does.
  const primary = primaryOf(state, item);
  if (primary && !primary.completedAt) {
    refuse(409, { error: 'reserved', message: 'Está reservado: cancela antes la entrega.' });
  }
  // The item stays in the list with a flag, because exchanges still look up their gift by id.
  item.isDeleted = true;
  closeAll(state, item);
}

/** Tells friends, and who is in one of the groups chosen for the item. */
function share({ state, me, body }: Call, item: Item) {
  if (body.notifyMatches !== undefined) item.notifyMatches = isOn(body.notifyMatches);
  // Any value of "to" other than friends, groups or both reaches nobody.
  const isFor = (who: string) => body.to === who || body.to === 'both';
  const isWish = item.kind === 'wish';
  for (const member of state.members) {
    const isFriend = areFriends(state, me.id, member.id);
    const isInGroup = groupsOf(state, member.id).some(({ id }) =>
      item.visibleForGroups.includes(id),
    );
    // Each member is met once in this loop, so a friend who is also in a chosen group gets one
    // message, even with "both".
    if (member === me || !((isFor('friends') && isFriend) || (isFor('groups') && isInGroup))) {
      continue;
    }
    tell(state, member, me, {
      name: 'shared',
      body: `${isWish ? 'desea' : 'regala'}: ${item.title}.`,
      label: 'Ver',
      link: `${item.kind}/${item.id}`,
    });
  }
}

export const itemRoutes: Routes = {
  ...sharedRoutes('product'),
  ...sharedRoutes('wish'),
  'GET /api/product/search': (call) => search(call, 'product', giftSummary),
  'GET /api/wish/search': (call) => search(call, 'wish', wishSummary),
  'GET /api/favorites/summary': ({ state, me }) => {
    // The gifts are what remains after the wishes: 5 liked items with 2 wishes among them give 3
    // products. This holds as long as there are just two kinds.
    const liked = state.items.filter(({ likedBy, isDeleted }) => !isDeleted && likedBy.has(me.id));
    const wishes = liked.filter(({ kind }) => kind === 'wish').length;
    return { products: liked.length - wishes, wishes };
  },
  'POST /api/product': publishGift,
  'POST /api/wish': publishWish,
  'POST /api/product/:id/flag-as-incomplete': (call) => void itemOf(call, 'product'),
  'POST /api/product/:id/shipping/request': (call) => {
    const gift = itemOf(call, 'product');
    // Either side of an accepted exchange may ask for shipping; having a request that still waits
    // for an answer is not enough.
    const mine = exchangesOf(call.state, gift).some(
      ({ giverId, receiverId, stage }) =>
        stage === 'accepted' && (giverId === call.me.id || receiverId === call.me.id),
    );
    if (!mine) refuse(403);
    gift.shipmentRequested = true;
  },
  'GET /api/product-categories/list': () =>
    Object.entries(categories).map(([id, name]) => ({ id: Number(id), name })),
};
