import type { TimelineCard } from '../../app/core/records';
import { plain } from '../http';
import { giveKeys, offer } from '../rules/exchange';
import { isOnOffer } from '../rules/items';
import { karmaLevelOf } from '../rules/karma';
import { availableKeys, isLive, moveKeys, topUp } from '../rules/keys';
import { acceptInvitation, givenName, newMember } from '../rules/members';
import { cardOf, defaultFace, firstCards } from '../rules/news';
import { befriend, friendsOf, groupsOf } from '../rules/relations';
import { day, find, type Item, type Kind, type Member, State } from '../state';
import { cardsAt } from './cards';
import { gifts, type More, pastGifts } from './gifts';
import { groups, invitations } from './groups';
import { goThrough, itemNamed, photoOf, pick, publish, who } from './living';
import { friendRequests, friends, members, password } from './members';
import { exchanges, keyGifts, keyPacks, mostWanted, offers } from './present';
import { wishes } from './wishes';

function addMembers(state: State) {
  for (const { fullname, portrait, network, place, invitedBy, bio, more } of members) {
    const name = givenName(fullname);
    const username = plain(name);
    const email = `${username}@yorbel.test`;
    const member = newMember(state, {
      fullname,
      username,
      email,
      networks: network ? [{ network, id: email }] : [],
      password,
      emailConfirmed: true,
      bio,
      picture: portrait && `/pictures/members/${portrait}.jpg`,
      meta: { postWelcomeStep: 2, firstMyFriends: true, firstMyGroups: true, whatIsPoints: true },
      onboarding: { tutorial_step: 3, request_a_wish: true, sent_friend_invited: true },
      ...more,
    });
    if (invitedBy) acceptInvitation(state, member, who(state, invitedBy).inviteCode);
    if (!place) continue;
    const [street, city, zip_code, lat, lng] = place;
    member.address = {
      id: member.id,
      name: `${street}, ${zip_code} ${city}`,
      province: zip_code.startsWith('46') ? 'Valencia' : 'Madrid',
      city,
      zip_code,
      country: 'España',
      countryCode: 'ES',
      lat,
      lng,
      status: 'valid',
      isDefault: false,
    };
  }
  for (const line of friends.trim().split('\n')) {
    const [name = '', others = ''] = line.split(': ');
    for (const other of others.split(' ')) {
      befriend(state, who(state, name).id, who(state, other).id);
    }
  }
}

/** Over a year of gifts, given by the rules that hold for everybody. */
function liveThroughThePast(state: State, from: number, until: number) {
  const active = members.filter(({ place }) => place).map(({ fullname }) => givenName(fullname));
  const given = members
    .flatMap(({ fullname, gave }) =>
      Array.from({ length: gave }, (_, index) => ({ name: givenName(fullname), index })),
    )
    .sort((one, other) => one.index - other.index);
  given.forEach(({ name, index }, number) => {
    state.past = from + (number * (until - from)) / given.length;
    const giver = who(state, name);
    const others = active.filter((other) => other !== name);
    const receiver = who(state, pick(others, giver.id * 5 + index * 7));
    topUp(state, receiver);
    const [picture, title, categoryId] = pick(pastGifts, number);
    const gift = publish(state, giver, 'product', {
      title,
      categoryId,
      photos: [photoOf(picture)],
      urgent: !availableKeys(state, receiver),
    });
    goThrough(state, receiver, gift, 'completed', number);
  });
}

function addGroups(state: State) {
  const admins = state.members.filter(({ address }) => address);
  groups.forEach(([name, description, picture, isPrivate = false], number) => {
    const admin = number ? pick(admins, number * 3) : who(state, 'Lucía');
    const invited = invitations[name]?.map((one) => who(state, one)) ?? [];
    const joined = admins.filter(
      (one, index) => one === admin || ((index + number) % 4 === 0 && !invited.includes(one)),
    );
    const ids = (some: Member[], status: 'invited' | 'accepted') =>
      some.map(({ id }) => ({ id, status }));
    state.groups.push({
      id: state.newId(),
      name,
      description,
      image: photoOf(picture),
      private: isPrivate,
      inviteCode: `BARRIO${number + 1}`,
      adminId: admin.id,
      members: [...ids(joined, 'accepted'), ...ids(invited, 'invited')],
    });
  });
  for (const item of state.items) {
    item.visibleForGroups = groupsOf(state, item.ownerId)
      .filter((group) => group.private || !item.private)
      .map(({ id }) => id);
  }
}

function addItems(state: State, now: number) {
  const everybody = state.members.map(({ id }) => id);
  let number = 0;
  const add = (name: string, kind: Kind, known: Partial<Item>, more: More = {}) => {
    const { daysAgo = 0.2 + ((number * 7) % 45), availableIn = 0, ...rest } = more;
    publish(state, who(state, name), kind, {
      ...known,
      publishedAt: now - daysAgo * day,
      availableAt: now + (availableIn * day) / 24,
      likedBy: new Set(everybody.filter((id) => (id + number) % 7 === 0)),
      ...rest,
    });
    number += 1;
  };
  for (const [name, rows] of Object.entries(gifts)) {
    for (const [picture, title, categoryId, condition, description, more] of rows) {
      const photos = [photoOf(picture)];
      add(name, 'product', { title, categoryId, condition, description, photos }, more);
    }
  }
  for (const [name, rows] of Object.entries(wishes)) {
    for (const [title, categoryId, description, picture, more] of rows) {
      const photos = picture ? [photoOf(picture)] : [];
      add(name, 'wish', { title, categoryId, description, photos, notifyMatches: true }, more);
    }
  }
}

function addExchanges(state: State, now: number) {
  state.past = now - 9 * day;
  for (const [name, amount] of keyPacks) {
    const reason = `Pack de ${amount} llaves`;
    moveKeys(state, who(state, name), { type: 'user-purchase', amount, reason });
  }
  for (const [from, to, amount] of keyGifts) {
    giveKeys(state, who(state, from), who(state, to), amount);
  }
  const latestLast = [...exchanges].sort((one, other) => other[3] - one[3]);
  latestLast.forEach(([gift, receiver, until, daysAgo], number) => {
    state.past = now - daysAgo * day;
    goThrough(state, who(state, receiver), itemNamed(state, gift), until, number);
  });
  mostWanted.receivers.forEach((name, number) => {
    state.past = now - (6 - number / 4) * day;
    goThrough(state, who(state, name), itemNamed(state, mostWanted.gift), 'requested', number);
  });
  state.past = now - 2 * day;
  for (const [gift, wish, message] of offers) {
    const item = itemNamed(state, gift);
    offer(state, find(state.members, item.ownerId), itemNamed(state, wish), item, message);
  }
}

/** The home deck: what friends give and wish for, with the service's own cards in between. */
function deckOf(state: State, member: Member): TimelineCard[] {
  const mine = new Set(friendsOf(state, member.id).map(({ id }) => id));
  const news = state.items
    .filter((item) => mine.has(item.ownerId) && !item.private && isOnOffer(state, item))
    .sort((one, other) => other.publishedAt - one.publishedAt)
    .slice(0, 24)
    .map(({ id, kind, ownerId, title, photos }) => {
      const { name, picture = defaultFace } = find(state.members, ownerId);
      const [photo] = photos;
      const common = { name: `friend-${kind}`, label: 'Ver', link: `${kind}/${id}` };
      return kind === 'product' && photo
        ? cardOf(
            state,
            { ...common, title, body: `${name} lo regala cerca de ti.`, image: photo.url },
            { imageType: 'Image@Dch' },
          )
        : cardOf(state, {
            ...common,
            title: `${name} necesita algo`,
            body: `${title}. ¿Lo tienes en casa?`,
            image: picture,
          });
    });
  return [...cardsAt(karmaLevelOf(state, member)), ...firstCards]
    .flatMap((card, index) => [
      cardOf(state, card, { urc: index > 0 }),
      ...news.slice(index * 3, index * 3 + 3),
    ])
    .map((card, index) => ({ ...card, read: index > 2 }));
}

/** A lively neighbourhood in Madrid, the same at every start but for its dates. */
export function neighbourhood(): State {
  const state = new State();
  const now = Date.now();
  state.past = now - 420 * day;
  addMembers(state);
  liveThroughThePast(state, now - 410 * day, now - 10 * day);
  addItems(state, now);
  addGroups(state);
  addExchanges(state, now);
  for (const [from, to, reason] of friendRequests) {
    const ids = { from: who(state, from).id, to: who(state, to).id };
    state.friendships.push({ ...ids, state: 'pending', reason });
  }
  for (const { id, likedBy } of state.handshakes) {
    for (const member of state.members) if ((member.id + id) % 9 === 0) likedBy.add(member.id);
  }
  for (const exchange of state.exchanges) {
    const last = exchange.messages.at(-1)?.id ?? 0;
    if (!isLive(exchange)) exchange.read = { giver: last, receiver: last };
  }
  for (const member of state.members) {
    if (member.name !== 'Noor') member.seenAt = now;
    member.toppedUpAt = now;
    member.cards = deckOf(state, member);
    member.notices = member.notices
      .slice(0, 35)
      .map((notice, index) => ({ ...notice, read: index > 1 }));
  }
  state.past = undefined;
  return state;
}
