import { accept, confirm, rate, request, say, thank, withdraw } from '../rules/exchange';
import { blankItem } from '../rules/items';
import { availableKeys } from '../rules/keys';
import { find, type Item, type Member, type State, type StoredPhoto } from '../state';
import {
  agreements,
  ratingsOfGivers,
  ratingsOfReceivers,
  replies,
  requests,
  thanks,
} from './phrases';

/** Picks from a list by any number, always the same for the same one. */
export const pick = <Value>(values: readonly Value[], number: number): Value =>
  values[number % values.length] as Value;

export const who = ({ members }: State, name: string): Member => {
  const member = members.find((one) => one.name === name);
  if (!member) throw new Error(`Nobody is called ${name}`);
  return member;
};
export const itemNamed = ({ items }: State, title: string): Item => {
  const item = items.findLast((one) => one.title === title);
  if (!item) throw new Error(`Nothing is called ${title}`);
  return item;
};

export const photoOf = (picture: string): StoredPhoto => ({
  url: `/pictures/gifts/${picture}.jpg`,
  width: 800,
  height: 600,
});

export function publish(state: State, owner: Member, kind: Item['kind'], known: Partial<Item>) {
  const { name = '', lat = 0, lng = 0 } = owner.address ?? {};
  const item = { ...blankItem(state, kind, owner.id), place: { name, lat, lng }, ...known };
  state.items.push(item);
  return item;
}

const steps = [
  'requested',
  'accepted',
  'confirmed_by_receiver',
  'delivered',
  'rated by the giver',
  'completed',
] as const;
export type Step = (typeof steps)[number] | 'confirmed_by_giver' | 'rejected' | 'cancelled';

/** Lives through an exchange up to a step, with what neighbours write on the way. */
export function goThrough(state: State, receiver: Member, gift: Item, until: Step, number: number) {
  const giver = find(state.members, gift.ownerId);
  const bid = gift.urgent ? 0 : Math.min(1, availableKeys(state, receiver));
  const exchange = request(state, receiver, gift, pick(requests, number), bid);
  if (until === 'rejected') {
    return withdraw(state, giver, exchange, 'Lo siento, ya se lo he prometido a otra persona.');
  }
  if (until === 'cancelled') {
    return withdraw(state, receiver, exchange, 'Al final he encontrado otro. ¡Gracias!');
  }
  const stars = number % 9 ? 5 : 4;
  const badges = [...new Set([1 + (number % 6), 1 + ((number * 5) % 6)])];
  const further = [
    () => {
      say(state, exchange, giver.id, pick(replies, number));
      accept(state, giver, exchange);
      say(state, exchange, receiver.id, pick(agreements, number));
    },
    () => confirm(state, until === 'confirmed_by_giver' ? giver : receiver, exchange),
    () => confirm(state, giver, exchange),
    () => rate(state, giver, exchange, { stars, text: pick(ratingsOfReceivers, number) }),
    () => {
      rate(state, receiver, exchange, { stars, text: pick(ratingsOfGivers, number) });
      thank(state, receiver, exchange, { text: pick(thanks, number), badges, extraPoints: 0 });
    },
  ];
  const last = until === 'confirmed_by_giver' ? 'confirmed_by_receiver' : until;
  for (const act of further.slice(0, steps.indexOf(last))) act();
}
