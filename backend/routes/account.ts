import type { Address, NotificationSetting } from '../../app/core/records';
import { type Call, fieldsOf, isOn, numberOf, pageOf, type Routes, refuse, textOf } from '../http';
import { hasReservedKeys, moveKeys, topUp } from '../rules/keys';
import { acceptInvitation, erase, givenName, leave } from '../rules/members';
import { friendsOf, groupsOf } from '../rules/relations';
import { find, type StoredMovement } from '../state';
import { dateOf, memberProfile, memberSummary, zoneOf, zoneOfAddress } from '../views/members';
import { keepPicture, pathOf } from '../views/pictures';
import { byEmail, emailCode, emailOf } from './signIn';

const usernameOf = (value: unknown) => textOf(value, 60).trim().replace(/^@/, '');

function edit(call: Call) {
  const { state, me, body } = call;
  const username = usernameOf(body.username) || me.username;
  const isTaken = state.members.some((one) => one !== me && one.username === username);
  if (isTaken || !/^[\w.-]+$/.test(username)) {
    refuse(422, { error: 'username', username: ['Este alias no está disponible.'] });
  }
  // An address that the member already has changes only with a code.
  if (!me.email && body.email) {
    if (byEmail(state, body.email)) {
      refuse(422, { error: 'email', email: ['Ya hay una cuenta con este correo electrónico.'] });
    }
    me.email = emailOf(body.email);
  }
  const fullname = textOf(body.name, 250).trim() || me.fullname;
  Object.assign(me, { username, fullname, name: givenName(fullname) });
  if (body.bio !== undefined) me.bio = textOf(body.bio, 500);
  const picture = pathOf(textOf(body.picture));
  if (/^\/uploads\/\w+\.\w+$/.test(picture)) me.picture = picture;
  return memberProfile(call, me);
}

function editAddress({ me, body }: Call) {
  const { lat, lng, name, province, city, zip_code, country, countryCode } = body;
  // The profile is saved with its address, and some members have none.
  if (!textOf(name) || !numberOf(lat) || !numberOf(lng)) {
    return { address: me.address, zone: zoneOfAddress(me.address) };
  }
  const address: Address = {
    id: me.address?.id ?? me.id,
    name: textOf(name),
    province: textOf(province),
    city: textOf(city),
    zip_code: textOf(zip_code, 5),
    country: textOf(country),
    countryCode: textOf(countryCode),
    lat: numberOf(lat),
    lng: numberOf(lng),
    status: 'valid',
    isDefault: false,
  };
  me.address = address;
  return { address, zone: zoneOfAddress(address) };
}

const attachCode = ({ state, me, body }: Call) => acceptInvitation(state, me, body.invite_code);

// Keys

const movementView = (
  call: Call,
  { memberId, sourceId, destId, at, ...movement }: StoredMovement,
) => ({
  ...movement,
  image: movement.image?.startsWith('/') ? call.address(movement.image) : movement.image,
  date: dateOf(at),
  sourceUser: sourceId && memberSummary(call, find(call.state.members, sourceId)),
  destUser: destId && memberSummary(call, find(call.state.members, destId)),
});

/** The keys that running requests hold come first, then what has moved, newest first. */
function movements(call: Call) {
  const { state, me } = call;
  const reserved = state.exchanges
    .filter((exchange) => exchange.receiverId === me.id && hasReservedKeys(exchange))
    .map((exchange): StoredMovement => {
      const gift = find(state.items, exchange.giftId);
      return {
        id: exchange.id,
        memberId: me.id,
        type: 'request-points',
        amount: -exchange.bid,
        reason: gift.title,
        final: me.keys,
        process: true,
        image: gift.photos[0]?.url,
        sourceId: me.id,
        destId: exchange.giverId,
        at: exchange.stageAt,
      };
    });
  const moved = state.movements.filter(({ memberId }) => memberId === me.id);
  return pageOf([...reserved.reverse(), ...moved.reverse()], call.query).map((one) =>
    movementView(call, one),
  );
}

/** The second one holds more than its name says. */
const packs: Record<string, number> = {
  'com.yorbel.3keys': 3,
  'com.yorbel.10keys': 11,
  'com.yorbel.20keys': 20,
};

/** The application reports a purchase again until it was told that this one was taken. */
function purchase({ state, me, params, body }: Call) {
  if (params.id !== String(me.id)) refuse(403);
  const store = fieldsOf(body.store);
  const product = textOf(store.productId);
  const transaction = textOf(store.transactionId ?? store.purchaseToken ?? store.id);
  if (!transaction || !(product in packs || product.startsWith('com.yorbel.donation.')))
    refuse(422);
  if (state.purchases.has(transaction)) return;
  state.purchases.add(transaction);
  const amount = packs[product] ?? 0;
  moveKeys(state, me, { type: 'user-purchase', amount, reason: `Pack de ${amount} llaves` });
}

// Notices by e-mail and push; null where the channel doesn't exist

const notificationSettings: NotificationSetting[] = [
  ['Tus regalos', 'Solicitudes de tus regalos', true, true],
  ['Tus regalos', 'Regalos a punto de caducar', true, true],
  ['Tus regalos', 'Consejos para regalar', false, null],
  ['Tus deseos', 'Ofertas para tus deseos', true, true],
  ['Tus deseos', 'Regalos que coinciden con tus deseos', false, true],
  ['Mensajes', 'Mensajes de tus chats', null, true],
  ['Mensajes', 'Valoraciones y agradecimientos', true, true],
  ['Comunidad', 'Solicitudes de amistad', true, true],
  ['Comunidad', 'Invitaciones a grupos', true, true],
  ['Comunidad', 'Novedades de Yorbel', true, null],
].map(([section, name, email, push], index) => ({
  id: index + 1,
  section: section as string,
  name: name as string,
  email: email as boolean | null,
  push: push as boolean | null,
}));

export const accountRoutes: Routes = {
  'GET /api/user': (call) => memberProfile(call, call.me),
  'PUT /api/user/edit': edit,
  'POST /api/user/image': (call) => {
    const { url, ...size } = keepPicture(call.state, call.body.picture);
    call.me.picture = url;
    return { ...size, url: call.address(url) };
  },
  'DELETE /api/user/delete': ({ state, me, query }) =>
    isOn(query.anonimize) ? erase(state, me) : leave(state, me),
  'GET /api/user/meta': ({ me }) => ({ meta: me.meta }),
  'PUT /api/user/meta': ({ me, body }) => {
    Object.assign(me.meta, fieldsOf(body.meta));
    return { meta: me.meta };
  },
  'PUT /api/user/onboarding': ({ me, body }) => {
    const { tutorial_step, sent_friend_invited, request_a_wish } = body;
    if (tutorial_step !== undefined) me.onboarding.tutorial_step = numberOf(tutorial_step);
    if (sent_friend_invited !== undefined) {
      me.onboarding.sent_friend_invited = isOn(sent_friend_invited);
    }
    if (request_a_wish !== undefined) me.onboarding.request_a_wish = isOn(request_a_wish);
  },
  'PUT /api/user/session': ({ state, me }) => {
    me.seenAt = state.now();
    topUp(state, me);
  },
  'PUT /api/user/terms/accept': ({ me }) => {
    me.termsAccepted = true;
  },
  'PUT /api/user/invited-people': ({ me }) => {
    me.onboarding.sent_friend_invited = true;
  },
  'POST /api/user/permissions': () => {},
  'POST /api/user/events': () => {},
  'POST /api/support/ticket': () => {},
  'POST /api/rate': ({ me, body }) => {
    if (!isOn(body.later)) me.hasRatedApp = true;
  },
  'POST /api/user/networks': (call) => {
    const { state, me, body } = call;
    const [network, id] = [textOf(body.network), textOf(body.network_id)];
    const isTaken = state.members.some(({ networks }) =>
      networks.some((one) => one.network === network && one.id === id),
    );
    if (!network || !id || isTaken) refuse(422);
    me.networks.push({ network, id });
    return memberProfile(call, me);
  },

  'POST /api/user/validate-field': ({ state, me, body }) => {
    const isEmail = body.fieldName === 'email';
    const value = isEmail ? emailOf(body.fieldValue) : textOf(body.fieldValue);
    const owner = isEmail && byEmail(state, value);
    if (!value || (owner && owner !== me)) refuse(422);
    me.pendingField = { name: isEmail ? 'email' : 'password', value };
  },
  'POST /api/user/confirm-field': ({ me, body }) => {
    if (textOf(body.confirmationCode) !== emailCode()) refuse(400);
    if (me.pendingField) Object.assign(me, { [me.pendingField.name]: me.pendingField.value });
    Object.assign(me, { emailConfirmed: true, pendingField: undefined });
  },
  'POST /api/user/invite-code': attachCode,
  'POST /api/invite-code': attachCode,

  'GET /api/user/address/list': ({ me }) => (me.address ? [me.address] : []),
  'PUT /api/user/address/edit': editAddress,
  'POST /api/user/address/add': editAddress,
  'POST /api/address/check': ({ body }) => ({
    zone: zoneOf(numberOf(textOf(body.zip_code, 2)), textOf(body.province) || undefined),
  }),
  'GET /api/zone/:id': ({ me, params }) =>
    zoneOf(numberOf(params.id), me.address?.province || undefined),
  'PUT /api/user/mark-as-pioneer': () => {},
  'POST /api/subscription/submit': () => {},

  'GET /api/user/menu/summary': ({ state, me }) => ({
    friends: friendsOf(state, me.id).length,
    groups: groupsOf(state, me.id).length,
    favorites: state.items.filter(({ likedBy, isDeleted }) => !isDeleted && likedBy.has(me.id))
      .length,
    yorbelGroupsCount: state.groups.length,
  }),
  'GET /api/user/notification-settings': ({ me }) =>
    notificationSettings.map((row) => ({ ...row, ...me.notificationSettings[row.id] })),
  'PUT /api/user/notification-settings/:id': ({ me, params, body }) => {
    const { id } = find(notificationSettings, params.id);
    const channel = (value: unknown) => (value === null ? null : isOn(value));
    me.notificationSettings[id] = { email: channel(body.email), push: channel(body.push) };
  },

  'GET /api/user/point-transfer/list': movements,
  'POST /api/user/:id/store/purchase': purchase,
};
