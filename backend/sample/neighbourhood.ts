import {
  accept,
  confirm,
  offer,
  rate,
  request,
  say,
  thank,
  withdraw,
} from '../exchangeRules';
import { blankItem } from '../items';
import { availableKeys, topUp } from '../keys';
import { friendsOf } from '../relations';
import { newMember } from '../signIn';
import { day, type Exchange, type Item, type Member, State, type StoredPhoto } from '../state';
import { cards } from './cards';
import { gifts, pastGifts } from './gifts';
import { friendRequests, friends, members, password } from './members';
import {
  agreements,
  groups,
  ratingsOfGivers,
  ratingsOfReceivers,
  replies,
  requests,
  thanks,
} from './phrases';
import { wishes } from './wishes';

const hour = day / 24;

/** Picks from a list by any number, always the same for the same one. */
const pick = <Value>(values: Value[], number: number): Value =>
  values[number % values.length] as Value;

const photoOf = (picture: string): StoredPhoto => ({
  url: `/pictures/gifts/${picture}.jpg`,
  width: 800,
  height: 600,
});

/**
 * A lively neighbourhood in Madrid. Its past is lived through by the rules that hold for everybody,
 * so that keys, karma, chats and histories fit each other.
 */
export function neighbourhood(): State {
  const state = new State();
  const start = Date.now();
  const at = (time: number, act: () => void) => {
    state.past = time;
    act();
  };

  // Members

  const named = new Map<string, Member>();
  const who = (name: string) => named.get(name) as Member;
  at(start - 420 * day, () => {
    for (const { fullname, portrait, bio, place, invitedBy, more } of members) {
      const name = fullname.split(' ')[0] ?? '';
      const plain = name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
      const member = newMember(state, {
        fullname,
        username: plain,
        email: `${plain}@yorbel.test`,
        password,
        emailConfirmed: true,
        bio,
        picture: portrait && `/pictures/members/${portrait}.jpg`,
        invitedBy: invitedBy && who(invitedBy).id,
        meta: { postWelcomeStep: 2, firstMyFriends: true, firstMyGroups: true, whatIsPoints: true },
        onboarding: { tutorial_step: 3, request_a_wish: true, sent_friend_invited: true },
        ...more,
      });
      named.set(name, member);
      if (!place) continue;
      const [street, city, zip_code, lat, lng] = place;
      const province = zip_code.startsWith('46') ? 'Valencia' : 'Madrid';
      member.address = {
        id: member.id,
        name: `${street}, ${zip_code} ${city}`,
        province,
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
  });

  for (const line of friends.trim().split('\n')) {
    const [name = '', others = ''] = line.split(': ');
    for (const other of others.split(' ')) {
      const [from, to] = [who(name).id, who(other).id];
      state.friendships.push({ from, to, state: 'accepted', reason: '' });
    }
  }

  const publish = (owner: Member, kind: Item['kind'], known: Partial<Item>): Item => {
    const { name = '', lat = 0, lng = 0 } = owner.address ?? {};
    const item = { ...blankItem(state, kind, owner.id), place: { name, lat, lng }, ...known };
    state.items.push(item);
    return item;
  };

  // What has been given so far

  /** An exchange from the first message to the thanks, which leaves out what `until` comes before. */
  const live = (receiver: Member, gift: Item, number: number): Exchange => {
    const giver = state.members.find(({ id }) => id === gift.ownerId) as Member;
    const bid = gift.urgent ? 0 : Math.min(1, availableKeys(state, receiver));
    const exchange = request(state, receiver, gift, pick(requests, number), bid);
    say(state, exchange, giver.id, pick(replies, number));
    say(state, exchange, receiver.id, pick(agreements, number));
    return exchange;
  };
  const finish = (exchange: Exchange, giver: Member, receiver: Member, number: number) => {
    accept(state, giver, exchange);
    confirm(state, giver, exchange);
    confirm(state, receiver, exchange);
    const stars = number % 9 ? 5 : 4;
    rate(state, giver, exchange, { stars, text: pick(ratingsOfReceivers, number) });
    rate(state, receiver, exchange, { stars, text: pick(ratingsOfGivers, number) });
    const badges = [...new Set([1 + (number % 6), 1 + ((number * 5) % 6)])];
    thank(state, receiver, exchange, { text: pick(thanks, number), badges, extraPoints: 0 });
  };

  const givers = members.flatMap(({ fullname, gave }) =>
    Array.from({ length: gave }, (_, index) => ({ name: fullname.split(' ')[0] ?? '', index })),
  );
  const active = members.filter(({ place }) => place).map(({ fullname }) => fullname.split(' ')[0]);
  givers.sort((one, other) => one.index - other.index);
  const pace = (400 * day) / givers.length;
  givers.forEach(({ name, index }, number) => {
    at(start - 410 * day + number * pace, () => {
      const giver = who(name);
      const others = active.filter((one) => one !== name);
      const receiver = who(pick(others, giver.id * 5 + index * 7) ?? '');
      topUp(state, receiver);
      const [picture, title, categoryId] = pick(pastGifts, number);
      const gift = publish(giver, 'product', {
        title,
        categoryId,
        photos: [photoOf(picture)],
        urgent: !availableKeys(state, receiver),
      });
      finish(live(receiver, gift, number), giver, receiver, number);
    });
  });
  return state;
}
