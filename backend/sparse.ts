import dayjs from 'dayjs';
import { type Fields, fieldsOf, listOf } from './http';

const only = (record: Fields, names: string[]) =>
  Object.fromEntries(names.map((name) => [name, record[name]]));

/** What a member's record can't do without; most of it only their own has. */
const ofMember = [
  ...['id', 'name', 'picture', 'activeRecently', 'email', 'emailConfirmed'],
  ...['canRequest', 'termsAccepted', 'availableBalance', 'address'],
];

/** Each kind of record, known by a field of its own, with all left out that may be missing. */
const kinds: [string, (record: Fields) => Fields][] = [
  ['karmaLevel', (member) => only(member, ofMember)],
  [
    'isMine',
    (group) => ({
      ...only(group, ['id', 'name', 'status']),
      image: [fieldsOf(listOf(group.image)[0]).image],
      members: listOf(group.members).map((member) => only(fieldsOf(member), ['id', 'name'])),
    }),
  ],
  // Who has said it may have left.
  ['ratingText', (handshake) => ({ ...handshake, judge: null })],
  ['latitude', (place) => ({ ...place, circleRadius: null, delta: null })],
  ['byWish', ({ date, ...counts }) => ({ ...counts, date: dayjs(String(date)).format('MM/YYYY') })],
];

/** Null stands for none of these. */
const emptied = [
  ...['photos', 'photo', 'visibleForGroups', 'badges', 'metadata', 'paymentMethods'],
  ...['numRequests', 'numOffers', 'requestCount'],
];

/** An answer as another back-end may give it, which tells no more than it must. */
export const sparse = (answer: unknown) =>
  JSON.parse(
    JSON.stringify(answer ?? null, (field, value) => {
      if (field === 'price') return Number(value).toFixed(2);
      if (emptied.includes(field) && !(Array.isArray(value) ? value.length : value)) return null;
      const fields = fieldsOf(value);
      const kind = kinds.find(([name]) => name in fields);
      return kind ? kind[1](fields) : value;
    }),
  );
