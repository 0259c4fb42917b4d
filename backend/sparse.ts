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
    }),
  ],
  ['latitude', (place) => ({ ...place, circleRadius: null, delta: null })],
  ['byWish', ({ date, ...counts }) => ({ ...counts, date: dayjs(String(date)).format('MM/YYYY') })],
];

/** An answer as another back-end may give it, which tells no more than it must. */
export const sparse = (answer: unknown) =>
  JSON.parse(
    JSON.stringify(answer ?? null, (_, value) => {
      const fields = fieldsOf(value);
      const kind = kinds.find(([name]) => name in fields);
      return kind ? kind[1](fields) : value;
    }),
  );
