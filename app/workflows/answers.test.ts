/*
 * Prepares a deed for two signed-in members, disturbs its answers, and checks that the back-end
 * did it one time more than before. Three tables of functions bring about the state that a deed
 * needs and return its command with a `count` read through the API, while `ways` holds the manners
 * of disturbing it. The big `describe.each` crosses the two: sign in, prepare, count, run, count
 * again. The tests after it take single deeds further, through a restart, a long wait or a change
 * of screen. Preparation has to be over before fetch is replaced, because the replacement acts on
 * the first change that it sees.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import global from '../core/global';
import { navigate } from '../core/navigator/navigator';
import type { FriendshipStatus, Group, Id, Photo } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import { getCurrentRoute } from '../core/route';
import { PRODUCT } from '../core/statuses';
import { getMainAddress } from '../state/address';
import auth from '../state/auth';
import { errorModals } from '../state/dialogs/errors';
import friends from '../state/friends';
import friendsRequests from '../state/friendsRequests';
import group from '../state/group';
import groups from '../state/groups';
import invitationCode from '../state/invitationCode';
import myFavorites from '../state/myFavorites';
import myProfile from '../state/myProfile';
import products from '../state/products';
import profile from '../state/profile';
import profileItems from '../state/profileItems';
import publish from '../state/publish';
import rate from '../state/rate';
import requests from '../state/requests';
import wishes from '../state/wishes';
import { formOf } from '../state/writing';
import { bindings } from './bindings';
import { type Phone, withWorkers } from './testing';

const { signIn, startPhone, next } = withWorkers(bindings);

/** What makes, ends, gives or answers something: it happens once, whatever becomes of the answer. */
interface Deed {
  /**
   * Tests send it again as `{ ...command }`, so a repeat has the same content but is another
   * object.
   */
  command: UnknownAction;
  /** How often the back-end has done it. */
  count: () => Promise<number | boolean>;
  /** Whether the store says so. */
  isShown?: () => unknown;
}
/** Lucía does it, after what must have happened before, perhaps with Marcos. */
type Prepare = (lucia: Phone, marcos: Phone) => Promise<Deed>;

/**
 * Unwraps an answer, or throws with its status, so that a preparation gone wrong ends the test
 * there instead of passing on an empty value. Falsy data such as 0 or an empty text counts as
 * failure too, so it doesn't suit calls that answer with those.
 */
async function read<Data>(call: Promise<ApiResponse<Data>>) {
  const { data, status } = await call;
  if (!data) throw new Error(`Answered with ${status}`);
  return data as Data;
}
/**
 * Looks at the status itself, since `read` would throw on the very 404 that is wanted here. As a
 * count, false becomes 0 and true becomes 1, so a deletion also reads as one more.
 */
const isGone = async (call: Promise<ApiResponse>) => (await call).status === 404;
const myId = ({ state }: Phone) => state().auth.user?.id ?? 0;
/** Whether a dialog shows, or is about to. */
function isTelling({ state }: Phone) {
  const { info, success, error, modalRequest } = state().global;
  return Boolean(info || success || error || modalRequest);
}
const routeOf = ({ state }: Phone) => getCurrentRoute(state().navigator)?.routeName;

// Gifts and wishes

async function called(phone: Phone, title: string) {
  // Gifts and wishes go into one list, gifts first, so one count serves both kinds of publishing.
  const { products: gifts, wishes } = phone.api;
  const items = [await read(gifts.giveList(myId(phone))), await read(wishes.list(myId(phone)))];
  return items.flat().filter((item) => item.title === title);
}
/**
 * The first match wins, a gift before a wish of the same title, and 0 stands for no match.
 */
const idOf = async (phone: Phone, title: string) => (await called(phone, title))[0]?.id ?? 0;

/** One asks for a gift of the other, who takes the given steps. */
async function exchange(giver: Phone, receiver: Phone, ...steps: ('accept' | 'confirm')[]) {
  // Takes the first gift that the giver has on the list, whichever it is, so callers go by the
  // returned ids and not by a title.
  const [gift] = await read(giver.api.products.giveList(myId(giver)));
  const params = { message: '¿Me la guardas?', bid: 1 };
  const call = receiver.api.products.requestProduct({ productId: gift?.id ?? 0, params });
  const { id, product } = await read(call);
  // The steps run one after another in the order given, and both are taken as the giver. Callers
  // therefore pass 'accept' before 'confirm'; the receiver's own confirmation has to be made
  // separately.
  for (const step of steps) await read(giver.api.productsRequests[step](id));
  return { id, productId: product.id };
}

/**
 * The keys become the names of the test blocks. The three tables are later spread into one object,
 * so a key used in two of them would replace the earlier deed without a word.
 */
const itemDeeds: Record<string, Prepare> = {
  async 'a gift published'(lucia) {
    const address = getMainAddress(lucia.state());
    // `publishProduct` takes no arguments, so the fields have to be in the store before the
    // command runs.
    lucia.dispatch(publish.update({ title: 'Silla', category: 3, condition: 'GOOD', address }));
    return {
      command: publish.publishProduct(),
      count: async () => (await called(lucia, 'Silla')).length,
      isShown: () => lucia.state().publish.published,
    };
  },
  async 'a wish published'(lucia) {
    lucia.dispatch(
      publish.update({ title: 'Silla', category: 3, address: getMainAddress(lucia.state()) }),
    );
    return {
      command: publish.publishWish(),
      count: async () => (await called(lucia, 'Silla')).length,
      isShown: () => lucia.state().publish.published,
    };
  },
  async 'a gift edited'(lucia) {
    const id = await idOf(lucia, 'Cometa de colores');
    // Puts the gift into the store, where `isShown` looks for its new name.
    await lucia.run(products.getProduct(id));
    const { category, condition, location, photos } = await read(lucia.api.products.get(id));
    // Just the title changes. The rest goes back as it was read, though under the names that
    // `publish` uses: `location` as `address` and `photos` as `images`.
    const [title, address, images] = ['Cometa azul', location, photos];
    lucia.dispatch(
      publish.update({ id, title, category: category.id, condition, address, images }),
    );
    return {
      command: publish.updateProduct(),
      count: async () => (await called(lucia, title)).length,
      isShown: () => lucia.state().products.product?.name === title,
    };
  },
  async 'a gift deleted'(lucia) {
    const id = await idOf(lucia, 'Cometa de colores');
    return { command: products.delete(id), count: () => isGone(lucia.api.products.get(id)) };
  },
  async 'a wish deleted from the profile'(lucia) {
    const id = await idOf(lucia, 'Tambor para niños');
    // The same three arguments load the list and say where to delete from. The store keeps that
    // list under the last two in reverse order, 'wishes wishing'.
    const tab = [myId(lucia), 'wishing', 'wishes'] as const;
    await lucia.run(profileItems.getItems(...tab));
    const rows = () => lucia.state().profileItems[myId(lucia)]?.lists['wishes wishing'] ?? [];
    return {
      command: profileItems.deleteItem(...tab, id),
      count: () => isGone(lucia.api.wishes.get(id)),
      // An empty or missing list gives 0 and fails, so the row has to be gone while others are
      // still there.
      isShown: () => rows().length && !rows().some((row) => row.id === id),
    };
  },
  async 'a wish renewed'(lucia) {
    const id = await idOf(lucia, 'Regadera grande');
    await lucia.run(wishes.getWish(id));
    return {
      command: wishes.reactivate(id),
      // Turns the expiry round, so that the count goes from 0 to 1 when the wish is renewed.
      count: async () => !(await read(lucia.api.wishes.get(id))).expired,
      isShown: () => !lucia.state().wishes.wish?.expired,
    };
  },
  async 'a gift taken off the lists'(lucia) {
    const id = await idOf(lucia, 'Cometa de colores');
    return {
      command: products.unListProduct(id),
      count: async () => (await read(lucia.api.products.get(id))).status === PRODUCT.ARCHIVED,
    };
  },
  async 'a gift liked'(lucia, marcos) {
    const id = await idOf(marcos, 'Cafetera italiana');
    await lucia.run(products.getProduct(id));
    // Noted before the command runs. Should a repeated toggle take the like back, the number would
    // end where it began, and both the count and the store would miss the expected one more.
    const { likes = 0 } = lucia.state().products.product ?? {};
    return {
      command: products.toggleLike(id),
      count: async () => (await read(lucia.api.products.get(id))).likes,
      isShown: () => lucia.state().products.product?.likes === likes + 1,
    };
  },
  async 'a gift closed to requests'(lucia) {
    const id = await idOf(lucia, 'Cometa de colores');
    await lucia.run(products.getProduct(id));
    return {
      command: products.updateBlockedRequests(true),
      count: async () => (await read(lucia.api.products.get(id))).blockedRequests,
      isShown: () => lucia.state().products.product?.blockedRequests,
    };
  },
  async 'a gift offered for a wish'(lucia, marcos) {
    const wishId = await idOf(marcos, 'Cómoda con cajones');
    const giftId = await idOf(lucia, 'Cometa de colores');
    return {
      command: wishes.offer(wishId, giftId, 'Es tuya'),
      // Read as Marcos, whose wish it is, so it shows what arrived at the other side and not what
      // Lucía's phone believes.
      count: async () => (await read(marcos.api.wishes.offers(wishId))).length,
      isShown: () => routeOf(lucia) === 'Chat',
    };
  },
};

/**
 * `answering` and `statusOf` stand further down. That works because the functions in this table
 * are called by the tests, after the whole module has been loaded.
 */
const exchangeDeeds: Record<string, Prepare> = {
  async 'a gift asked for'(lucia, marcos) {
    const id = await idOf(marcos, 'Cafetera italiana');
    await lucia.run(products.getProduct(id));
    return {
      command: products.request(id, '¿Sigue libre?', 1),
      count: async () => (await read(marcos.api.products.requestList(id))).length,
      isShown: () => lucia.state().products.product?.myRequest?.status === 'requested',
    };
  },
  'a request accepted': (lucia, marcos) => answering(lucia, marcos, 'accept', 'accepted'),
  'a request rejected': (lucia, marcos) => answering(lucia, marcos, 'reject', 'rejected'),
  async 'a delivery confirmed'(lucia, marcos) {
    // Lucía is the giver here, so her confirmation is expected to end in 'confirmed_by_giver'.
    const { id } = await exchange(lucia, marcos, 'accept');
    return {
      command: requests.confirm(id),
      count: async () => (await statusOf(lucia, id)) === 'confirmed_by_giver',
    };
  },
  async 'a shipment asked for'(lucia, marcos) {
    // The roles are swapped: Marcos gives, and Lucía asks for the shipment as the receiver.
    const { productId } = await exchange(marcos, lucia, 'accept');
    return {
      command: requests.requestShipping(productId),
      // Without the fallback a missing field would become NaN in `Number`, and NaN + 1 equals
      // nothing, so the test could not pass.
      count: async () => (await read(lucia.api.products.get(productId))).shipmentRequested ?? false,
      isShown: () => lucia.state().requests.shippingRequests.length === 1,
    };
  },
  async 'a receiver rated'(lucia, marcos) {
    const { id } = await exchange(lucia, marcos, 'accept', 'confirm');
    // The rating works on the request as the back-end has it after both steps, so it is read again
    // here and not taken from `exchange`.
    lucia.dispatch(rate.set(await read(lucia.api.productsRequests.get(id))));
    lucia.dispatch(rate.updateRate({ stars: 5 }));
    return {
      command: rate.sendRate(),
      count: async () => (await read(lucia.api.productsRequests.get(id))).giverRating?.stars === 5,
      isShown: () => routeOf(lucia) === 'RateSuccess',
    };
  },
  async 'a giver rated and thanked with a key'(lucia, marcos) {
    const { id } = await exchange(marcos, lucia, 'accept', 'confirm');
    // `exchange` confirms for the giver alone; this is Lucía's own confirmation, as the receiver,
    // before she rates.
    await read(lucia.api.productsRequests.confirm(id));
    lucia.dispatch(rate.set(await read(lucia.api.productsRequests.get(id))));
    lucia.dispatch(rate.updateRate({ stars: 5 }));
    lucia.dispatch(rate.updateThankyou({ badges: [1], extraPoints: '1' }));
    return {
      command: rate.send(),
      async count() {
        const movements = await read(lucia.api.profile.pointList({ page: 1, perPage: 100 }));
        // Each key given with a thank-you shows as a movement of this type, so one that was given
        // twice would count as two. Movements beyond the first hundred are not looked at.
        return movements.filter(({ type }) => type === 'receiver-donation').length;
      },
      isShown: () => routeOf(lucia) === 'RateSuccess',
    };
  },
};

const statusOf = async ({ api }: Phone, requestId: Id) =>
  (await read(api.productsRequests.get(requestId))).status;

/**
 * Leaves the request unanswered by calling `exchange` without steps, with Lucía as the giver, and
 * makes her answer the deed. `answer` names the action to take and `status` what the back-end
 * should then say.
 */
async function answering(
  lucia: Phone,
  marcos: Phone,
  answer: 'accept' | 'reject',
  status: string,
): Promise<Deed> {
  const { id, productId } = await exchange(lucia, marcos);
  // Loads the requests of the gift into the store, where `isShown` looks at the first of them.
  await lucia.run(products.getRequests(productId));
  return {
    command: requests[answer](id, { productId }),
    count: async () => (await statusOf(lucia, id)) === status,
    isShown: () => lucia.state().products.requests[0]?.status !== 'requested',
  };
}

// Members, groups and keys

/** Something between Lucía and another member, by how they stand to each other afterwards. */
const towards =
  (username: string, act: (id: number) => UnknownAction, status: FriendshipStatus): Prepare =>
  async (lucia) => {
    // With `true` the member is looked up by username, and without it by id. `act` needs the id.
    const { id } = await read(lucia.api.profile.getUser(username, true));
    await lucia.run(profile.get(id));
    return {
      command: act(id),
      count: async () => (await read(lucia.api.profile.getUser(id))).friendshipStatus === status,
      // Strict on purpose for a friend given up, whose status is null: a profile that isn't in the
      // store gives undefined and fails.
      isShown: () => lucia.state().profile.byId[id]?.friendshipStatus === status,
    };
  };

/** Something between Lucía and a group, by how she belongs to it afterwards. */
const inGroup =
  (name: string, act: (id: number) => UnknownAction, status: Group['status']): Prepare =>
  async (lucia) => {
    await lucia.run(groups.search(name));
    // The summary has to be loaded first, since `before` is taken from it and the number shown is
    // compared with that.
    await lucia.run(myProfile.getSummary());
    const id = Number(lucia.state().groups.groupsFinder[0]?.id);
    const before = lucia.state().myProfile.summary.groups;
    return {
      command: act(id),
      count: async () => (await read(lucia.api.groups.get(id))).status === status,
      // A status means that she joined, and undefined that she left. With three groups before,
      // joining has to show four and leaving two.
      isShown: () => lucia.state().myProfile.summary.groups === before + (status ? 1 : -1),
    };
  };

const memberDeeds: Record<string, Prepare> = {
  'a member asked for friendship': towards('omar', profile.follow, 'pending'),
  'a friend given up': towards('marcos', (id) => friends.unfollow('list', id), null),
  'a member blocked': towards('omar', profile.block, 'blocked'),
  'a friendship accepted': towards('nadia', friendsRequests.acceptRequest, 'accepted'),
  'a friendship rejected': towards('dani', friendsRequests.rejectRequest, 'rejected'),
  async 'a member reported'(lucia, marcos) {
    return {
      command: profile.report(myId(marcos), 'No vino'),
      count: async () => (await read(lucia.api.profile.getUser(myId(marcos)))).reports?.count ?? 0,
    };
  },
  async 'keys given'(_, marcos) {
    return {
      command: profile.givePoints(myId(marcos), '1'),
      // The balance itself is the count. One key is given, so it rises by exactly the one that the
      // tests expect, and keys given twice would show as two.
      count: async () => (await read(marcos.api.profile.getMyUser())).balance.balance,
    };
  },
  async "a friend's code taken"(lucia, marcos) {
    const { inviteCode = '' } = await read(marcos.api.profile.getMyUser());
    return {
      command: invitationCode.check(inviteCode, true),
      // Counted with Marcos, whose code it was, because a code taken twice would show in his
      // number of invited friends.
      count: async () =>
        (await read(marcos.api.profile.getMyUser())).onboarding?.invited_friends ?? 0,
      isShown: () => routeOf(lucia) === 'InitialPoint',
    };
  },
  'a group joined': inGroup('Vecinos', groups.join, 'accepted'),
  'a group left': inGroup('Club de lectura', groups.quit, undefined),
  'the own group left to the others': inGroup('Montaña', groups.quit, undefined),
  async 'a group made'(lucia) {
    const body = { name: 'Patinetes', description: '', private: true };
    const all = async () => read(lucia.api.profile.groups());
    return {
      command: group.save(null, body),
      count: async () => (await all()).filter(({ name }) => name === body.name).length,
      isShown: () => lucia.state().group.data.name === body.name,
    };
  },
  async 'a group deleted'(lucia) {
    await lucia.run(groups.fetchMyGroups());
    // Deleting needs a group of her own, so it is picked by `isMine` from the groups just loaded.
    const id = lucia.state().groups.groups.find(({ isMine }) => isMine)?.id ?? 0;
    return {
      command: group.deleteGroup(id),
      count: () => isGone(lucia.api.groups.get(id)),
      isShown: () => lucia.state().groups.groups.every((one) => one.id !== id),
    };
  },
  async 'a favourite given up'(lucia) {
    await lucia.run(myFavorites.getGifts());
    // The favourite comes from the store, so the list has to be loaded before; an empty list gives
    // 0.
    const [id = 0] = lucia.state().myFavorites.giftsIds;
    return {
      command: myFavorites.removeFavoriteProduct(id),
      count: async () => !(await read(lucia.api.products.get(id))).liked,
      isShown: () => !lucia.state().myFavorites.giftsIds.includes(id),
    };
  },
};

/**
 * Kept before any test replaces fetch. The replacements call this one; calling `globalThis.fetch`
 * inside them would lead back into themselves.
 */
const send = globalThis.fetch;
// Runs also after a test that failed halfway. Otherwise the lost answers or the shifted clock
// would reach into the next sign-in.
afterEach(() => jest.restoreAllMocks());
/** Has something happen each time that an answer arrives, from the first change on. */
function atAnswers(act: (isFirst: boolean) => void) {
  // Belongs to one call of `atAnswers`: it starts as false and stays true once the first change
  // was answered, so reads made before that pass untouched.
  let isDone = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // The request goes out and is answered before `act` has its turn. When `act` throws, the
    // back-end has already done the deed and just the answer is lost, which is the case that
    // tempts a phone to do it twice.
    const answer = await send(address, options);
    // Worked out before `isDone` is set, so it is true for one answer at most. Whatever isn't
    // marked as a GET counts as a change; later answers, reads among them, reach `act` with false.
    const isFirst = !isDone && options?.method !== 'GET';
    isDone ||= isFirst;
    if (isDone) act(isFirst);
    return answer;
  });
}
/**
 * Fails as fetch does without a connection, with a TypeError. Returning `never` lets it stand
 * where a value is expected.
 */
function lose(): never {
  throw new TypeError('fetch failed');
}

/**
 * Each way runs the command to its end and checks the outcome of the run. What the back-end and
 * the store say afterwards is checked by the caller, alike for all.
 */
const ways: Record<string, (phone: Phone, command: UnknownAction) => Promise<void>> = {
  async 'with its answer lost'(phone, command) {
    // One answer is lost and later ones arrive, so the command has to find out within the same run
    // that its deed was done.
    atAnswers((isFirst) => isFirst && lose());
    expect(await phone.run(command)).toBeTruthy();
  },
  async 'with all answers lost for a while, and sent again'(phone, command) {
    // From the first change on nothing gets back, so attempts made within the run are lost as well
    // and it has to end with false.
    atAnswers(lose);
    expect(await phone.run(command)).toBe(false);
    jest.restoreAllMocks();
    // The failed run may have left a dialog. It is closed here because the caller expects no error
    // in the store at the end.
    phone.dispatch(global.cleanModals());
    expect(await phone.run({ ...command })).toBeTruthy();
  },
  async 'sent twice at once'(phone, command) {
    // Both are under way before either has ended. The second has to succeed, while the outcome of
    // the first is left open; that the deed happened once is for the count to say.
    const ends = await Promise.all([phone.run(command), phone.run({ ...command })]);
    expect(ends[1]).toBeTruthy();
  },
};

/** The same phone after its application was closed and opened. */
function restart({ state, tokenKey }: Phone) {
  let workers = bindings;
  // Loads the workers and what they import as fresh copies, so whatever the modules kept in memory
  // is gone. The new phone has just the state, the token key and what is stored outside of
  // modules. The callback is synchronous, so `workers` is replaced before it is used.
  jest.isolateModules(() => {
    workers = jest.requireActual<{ bindings: typeof bindings }>('./bindings').bindings;
  });
  return startPhone(state(), tokenKey, [workers]);
}

const deeds = { ...itemDeeds, ...exchangeDeeds, ...memberDeeds };
describe.each(Object.entries(deeds))('%s', (_, prepare) => {
  async function start() {
    const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
    const deed = await prepare(lucia, marcos);
    // Counted after the preparation, which may itself change the number, and before the command.
    return { lucia, deed, before: Number(await deed.count()) };
  }

  test.each(Object.entries(ways))('happens once %s', async (_, take) => {
    const { lucia, deed, before } = await start();
    await take(lucia, deed.command);
    expect(Number(await deed.count())).toBe(before + 1);
    // Deeds without `isShown` pass through `?? true`. A false or a 0 is not nullish, so it is kept
    // and fails.
    expect(deed.isShown?.() ?? true).toBeTruthy();
    expect(lucia.state().global.error).toBeNull();
  });

  test('leads nowhere once the member has gone on', async () => {
    const { lucia, deed, before } = await start();
    // Lucía moves on just before the first answer to a change reaches the application. Deeds that
    // would lead to a chat or a success page must then leave her on 'Levels', with no dialog over
    // it.
    atAnswers((isFirst) => isFirst && lucia.dispatch(navigate('Levels')));
    await lucia.run(deed.command);
    expect(Number(await deed.count())).toBe(before + 1);
    expect(getCurrentRoute(lucia.state().navigator)?.routeName).toBe('Levels');
    expect(isTelling(lucia)).toBe(false);
  });
});

describe('a try without an answer', () => {
  async function start(name: string) {
    // Looks in all three tables. The cast hides a misspelt name from the compiler, so that would
    // first show when it is called.
    const prepare = deeds[name] as Prepare;
    const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
    const { command, count } = await prepare(lucia, marcos);
    return { lucia, marcos, command, count, before: Number(await count()) };
  }

  test.each(['keys given', 'a gift published', 'a member reported'])(
    'is known again after a restart: %s',
    async (name) => {
      const { lucia, command, count, before } = await start(name);
      atAnswers(lose);
      expect(await lucia.run(command)).toBe(false);
      jest.restoreAllMocks();
      // The phone may be another member's next.
      expect(localStorage.getItem('TRIES')).not.toMatch(/No vino|Silla/);
      const phone = await restart(lucia);
      expect(await phone.run({ ...command })).toBeTruthy();
      // One more than before: the repeat on the restarted phone was matched with the deed whose
      // answer was lost.
      expect(Number(await count())).toBe(before + 1);
    },
  );

  test('has made the gift that then gets what was changed for the next one', async () => {
    const { lucia, command } = await start('a gift published');
    atAnswers(lose);
    expect(await lucia.run(command)).toBe(false);
    jest.restoreAllMocks();
    lucia.dispatch(publish.setImage({ image: { url: '/pictures/gifts/chair.jpg' } } as Photo));
    // The content now differs from that of the lost try, so the next publishing cannot be matched
    // by comparing all the fields.
    lucia.dispatch(publish.update({ description: 'Cojea' }));
    expect(await lucia.run(publish.publishProduct())).toBeTruthy();
    const [chair, ...others] = await called(lucia, 'Silla');
    const { description, photos } = await read(lucia.api.products.get(chair?.id ?? 0));
    expect([description, photos.length]).toEqual(['Cojea', 1]);
    // The picture and the description are on the first gift and there is no second one, so the
    // sending after the loss went to the gift that was already made.
    expect(others).toEqual([]);
  });

  test('is over after a while: who then gives the same keys gives them again', async () => {
    const { lucia, command, count, before } = await start('keys given');
    atAnswers(lose);
    await lucia.run(command);
    jest.restoreAllMocks();
    const now = Date.now();
    // `now` is read before the clock is replaced, and the clock then stands still 660,000
    // milliseconds, eleven minutes, later.
    jest.spyOn(Date, 'now').mockImplementation(() => now + 11 * 60_000);
    expect(await lucia.run({ ...command })).toBe(true);
    // Two more: the keys whose answer was lost did arrive, and after the wait the same command is
    // a new gift.
    expect(Number(await count())).toBe(before + 2);
  });

  test("isn't mistaken for the keys that went with a thank-you", async () => {
    const { lucia, marcos, command, count } = await start('keys given');
    const thank = exchangeDeeds['a giver rated and thanked with a key'] as Prepare;
    const thanks = await thank(lucia, marcos);
    // Unlike `atAnswers`, this doesn't send the change at all, so these keys were not given. Reads
    // still get through, and they must not mislead the phone into believing otherwise.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      return options?.method === 'GET' ? send(address, options) : lose();
    });
    expect(await lucia.run(command)).toBe(false);
    jest.restoreAllMocks();
    await lucia.run(thanks.command);
    // Read after the thank-you, whose key must not be mixed up with the one that follows. Were the
    // repeat taken for already done, the balance would stay at this number.
    const before = Number(await count());
    expect(await lucia.run({ ...command })).toBe(true);
    expect(Number(await count())).toBe(before + 1);
  });
});

test('who rates an exchange that the other has called off meanwhile is told so', async () => {
  const [lucia, marcos] = [await signIn('lucia@yorbel.test'), await signIn('marcos@yorbel.test')];
  const { id } = await exchange(marcos, lucia, 'accept');
  lucia.dispatch(rate.set(await read(lucia.api.productsRequests.confirm(id))));
  lucia.dispatch(rate.updateRate({ stars: 5 }));
  // Marcos calls it off after Lucía has opened the rating, so her phone still holds the request as
  // it was confirmed.
  await read(marcos.api.productsRequests.reject({ requestId: id, params: { message: 'No' } }));
  expect(await lucia.run(rate.send())).toBe(false);
  expect(lucia.state().global.error).toBe(errorModals.REQUEST_ENDED);
});

describe('a group that is refused once the member has gone on', () => {
  const body = { name: 'Patinetes', description: '', private: true };
  // Sends a group from its form, leaves by `step` while the answer is on its way, and returns the
  // banners and the typed forms that remain.
  async function leaveWith(phone: Phone, step: UnknownAction) {
    phone.dispatch(navigate('Group'));
    // The refusal is held back for 50 milliseconds, which gives `step` time to take effect before
    // it arrives.
    await next({ path: '/api/groups/', method: 'POST', status: 403, delay: 50 });
    const isSent = new Promise<void>((resolve) => {
      jest.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
        // Resolves when the POST sets out. Leaving on this signal makes sure that the request was
        // sent and is not dropped together with the screen.
        if (options?.method === 'POST') resolve();
        return send(address, options);
      });
    });
    const end = phone.run(group.save(null, body));
    await isSent;
    phone.dispatch(step);
    expect(await end).toBe(false);
    expect(isTelling(phone)).toBe(false);
    const { notification, writing } = phone.state();
    return { banners: notification.localNotifications, forms: writing.forms };
  }

  test('is told on the other screen, and what was typed stays until it is delivered', async () => {
    const lucia = await signIn('lucia@yorbel.test');
    const { banners, forms } = await leaveWith(lucia, navigate('Levels'));
    // The banner carries the route of the form, so the member can get back to what was refused.
    expect(banners).toMatchObject([{ route: { routeName: 'Group' } }]);
    expect(forms).toEqual({ [formOf('group')]: body });
    // The prepared refusal was used up, so the same group now goes through and the kept form is
    // emptied.
    expect(await lucia.run(group.save(null, body))).toBeTruthy();
    expect(lucia.state().writing.forms).toEqual({});
  });

  test('is no news for who has signed out, nor for the next member', async () => {
    const lucia = await signIn('lucia@yorbel.test');
    // Signing out is the step here. The refusal arrives as before but leaves no banner, and what
    // was typed is gone, so the next member sees neither.
    expect(await leaveWith(lucia, auth.logout())).toEqual({ banners: [], forms: {} });
  });
});
