/*
 * Turns a link into something that can be dispatched, or into `undefined` where it leads nowhere;
 * nothing is dispatched here. `readLink` splits a url into address and query, and `destinationOf`
 * strips the known prefix and cuts what remains into parts. The first part picks a function from a
 * table, which gets the remaining parts and the query. A table entry may itself be a table made
 * with `oneOf`, so nested paths are resolved one part at a time.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { config } from '../../core/config';
import { categoryAll, getNormalizedCategories } from '../../state/categories';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import handshakes from '../../state/handshakes';
import navigation from '../../state/navigation';

/** Where a link leads: nowhere when it is unknown or lacks something. */
type Destination = UnknownAction | ((dispatch: Dispatch) => unknown) | undefined;
type Dispatch = (action: UnknownAction) => unknown;
type Target = (args: string[], query: Record<string, string>) => Destination;
type Targets = Record<string, Target>;

/**
 * The name comes from a link, so only own keys count: a plain lookup of `constructor` would find
 * an inherited function and call it as a target.
 */
const find = (targets: Targets, name = '') =>
  Object.hasOwn(targets, name) ? targets[name] : undefined;

/**
 * Takes the first part off and hands on the rest: `discover/wishes/5` calls `discover` with
 * `wishes` and `5`, which calls `wishes` with `5` alone.
 */
const oneOf =
  (targets: Targets): Target =>
  ([name, ...args], query) =>
    find(targets, name)?.(args, query);
/**
 * Only the next part is read, and further ones are ignored. A missing or empty part leads nowhere,
 * so `open` can count on having text.
 */
const withText =
  (open: (text: string) => UnknownAction): Target =>
  ([text]) =>
    text ? open(text) : undefined;
/**
 * Parsing stops at the first character that is no digit, so `12-bike` opens 12.
 */
const withNumber = (open: (id: number) => UnknownAction) =>
  withText((text) => open(Number.parseInt(text, 10)));

const screen = (target: string) => () => navigation.resetAndNavigate({ target });

/**
 * Without a number at the start, all categories are meant, which lets `discover/products` work
 * with no further part. The table of categories is read when a link is resolved, not when the
 * targets are built.
 */
function categoryOf(text = '') {
  const id = Number.parseInt(text, 10);
  return Number.isNaN(id) ? categoryAll : getNormalizedCategories().byId[id];
}
const nearby =
  (isWish: boolean): Target =>
  ([category]) =>
    navigation.search({ type: 'Discover', isWish, target: { category: categoryOf(category) } });

const group = withNumber((groupId) => navigation.discoverGroup({ target: { groupId } }));
/**
 * No filter counts as `all`. An unknown one still opens the screen, only without a target.
 */
const myItems =
  (open: typeof navigation.myProducts): Target =>
  ([filter = 'all']) =>
    open({ target: filter === 'all' || filter === 'expired' ? filter : undefined });

/** What can't be decoded gives `otherwise`: a percent sign may stand for itself. */
function decoded<Result>(otherwise: Result, decode: () => Result) {
  try {
    // `decodeURIComponent` throws on a malformed escape, as in `50%`. The call has to happen
    // inside this `try`, which is why callers pass a function and not a decoded value.
    return decode();
  } catch {
    return otherwise;
  }
}

/** By the first part of a deep link. */
const targets: Targets = {
  home: () => navigation.home(),
  'update-app': screen('SystemUpdateApp'),
  'levels-and-badges': screen('Levels'),
  video: screen('Video'),
  invite: screen('Invite'),
  signup: () => navigation.signup(),
  store: () => navigation.store(),
  keypacks: () => navigation.keypacks(),
  donations: () => navigation.donations(),
  points: () => navigation.myPoints(),
  'what-karma': () => navigation.karma(),
  'friend-ranking': () => navigation.ranking(),
  'promo-contribution': () => navigation.promoGenerosity(),
  promotion: withText((id) => navigation.promotion({ target: { id } })),
  /** Anything may stand in a link, so only web pages leave the application. */
  ext: (_, { url = '' }) =>
    /^https?:\/\//i.test(url) ? navigation.externalLink({ target: { url } }) : undefined,

  // Gifts, wishes and exchanges
  product: withNumber((id) => navigation.notificationToProduct({ target: { id } })),
  'product-requests': withNumber((id) =>
    navigation.notificationToProductRequests({ target: { id } }),
  ),
  wish: withText((id) => navigation.notificationToWish({ target: { id } })),
  'wish-offers': withText((id) => navigation.notificationToWishOffers({ target: { id } })),
  rate: withText((id) => navigation.notificationToRateResult({ target: { id } })),
  handshake: withText((id) => handshakes.get({ id })),
  chat: withText((id) => navigation.notificationToChat({ target: { id } })),
  chats: () => navigation.chatsV2(),
  chatsWishes: () => navigation.chatsWishesV2(),
  chatsOld: () => navigation.chats(),
  chatsWishesOld: () => navigation.chatsWishes(),
  publish: ([groupId]) =>
    navigation.publishProduct(
      undefined,
      groupId ? { preSelectedGroup: { id: Number.parseInt(groupId, 10) } } : undefined,
    ),
  publishwish: () => navigation.publishWish(),

  // Finding
  search([category, words = '']) {
    if (!category) return screen('Finder')();
    // Hyphens are replaced after decoding, so an encoded one becomes a space too:
    // `red%20city-bike` searches for `red city bike`. Words that can't be decoded are searched for
    // as they stand.
    const text = decoded(words, () => decodeURIComponent(words)).replaceAll('-', ' ');
    return navigation.search({ type: 'Search', target: { category: categoryOf(category), text } });
  },
  discover: oneOf({
    products: nearby(false),
    wishes: nearby(true),
    'friend-gifts': () =>
      navigation.search({ type: 'Discover', target: { category: categoryAll, myFriends: true } }),
    'friend-wishes': () => navigation.friendsWishes(),
  }),
  finder: oneOf({
    products: () => navigation.discoverProducts(),
    wishes: () => navigation.discoverWishes(),
  }),

  // Members and groups
  'my-profile': () => navigation.myProfile(),
  'my-profile-edit': () => navigation.myProfileEdit(),
  'my-profile-reports': () => navigation.profileReports(),
  address: oneOf({ edit: () => navigation.addressEdit() }),
  notifications: oneOf({
    // Handed back uncalled: the prompt is itself what gets dispatched.
    edit: () => promptAllowPushNotifications,
    config: () => navigation.notificationSetting(),
  }),
  products: myItems(navigation.myProducts),
  expiredproducts: () => navigation.myProducts({ target: 'expired' }),
  wishes: myItems(navigation.myWishes),
  expiredwishes: () => navigation.myWishes({ target: 'expired' }),
  profile: withText((id) => navigation.profile({ target: { id } })),
  friends: () => navigation.myFriends(),
  mygroups: () => navigation.myGroups(),
  searchgroups: () => navigation.searchGroups(),
  'search-group': () => navigation.searchGroups(),
  groups: ([groupId, tab]) =>
    groupId
      ? navigation.discoverGroup({ target: { groupId: Number.parseInt(groupId, 10), tab } })
      : navigation.myGroups(),
  group,
  'discover-group': group,
  'see-group': withNumber((groupId) => navigation.seeGroup({ target: { groupId } })),
};

/** By the first part of a universal link; what follows is a name that holds the id. */
const records: Targets = {
  g: withText((idSlug) => navigation.notificationToProduct({ target: { idSlug } })),
  w: withText((idSlug) => navigation.notificationToWish({ target: { idSlug } })),
  h: withText((idSlug) => handshakes.get({ idSlug })),
  gr: withText((idSlug) => navigation.notificationToGroup({ target: { idSlug } })),
};

const { deep, pureDeepLink, securePureDeepLink, universal } = config.links;
const deepPrefixes = [deep, pureDeepLink, securePureDeepLink];

export interface Link {
  /** All before the question mark. */
  address: string;
  query: Record<string, string>;
}

export function readLink(url: string): Link {
  // Only the first question mark separates. The others are put back, just as further equals signs
  // are below: `x?a=1?b=2` gives `a` the value `1?b=2`.
  const [address = '', ...rest] = url.split('?');
  const pairs = rest.join('?').split('&');
  // Decoding is all or nothing: one malformed escape empties the whole query, while the address
  // stays usable. Where a key comes twice, the last value wins.
  const query = decoded({}, () =>
    Object.fromEntries(
      pairs.map((pair) => {
        const [key = '', ...value] = pair.split('=');
        return [decodeURIComponent(key), decodeURIComponent(value.join('='))];
      }),
    ),
  );
  return { address, query };
}

export function destinationOf({ address, query }: Link): Destination {
  // Looks at the address alone, so a deep link that is carried inside the query doesn't turn a
  // universal link into a deep one.
  if (deepPrefixes.some((prefix) => address.includes(prefix))) {
    const path = deepPrefixes.reduce((rest, prefix) => rest.replace(prefix, ''), address);
    // Dropping empty parts makes leading, doubled and trailing slashes harmless.
    return oneOf(targets)(path.split('/').filter(Boolean), query);
  }
  // An address without the universal prefix stays whole. Its first part, say `https:`, is no key
  // of `records`, so it leads nowhere.
  const path = address.replace(universal, '');
  if (path.startsWith('@')) return navigation.profile({ target: { username: path.slice(1) } });
  // Empty parts are kept here, so the configured prefix has to include the slash before the first
  // part; otherwise that part would be empty and match nothing.
  return oneOf(records)(path.split('/'), query);
}
