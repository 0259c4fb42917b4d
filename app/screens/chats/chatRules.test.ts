import type { Role } from '../../core/exchange';
import type { RequestStatus } from '../../core/records';
import { amountDue, cutAtLinks, expiryNote, isBlocked, isSilenced } from './chatRules';

type Waiting = Parameters<typeof expiryNote>[0];
const request = (status: RequestStatus, remainingDays: number, more: Partial<Waiting> = {}) => ({
  status,
  remainingDays,
  accepted: false,
  approved: true,
  product: {},
  ...more,
});
const inLine = { approved: false, product: { overRequested: true } };

test.each<[Waiting, Role, string | undefined]>([
  [request('offering', 2), 'giver', 'Quedan 2 días para que venza tu oferta.'],
  [request('offering', 1), 'giver', 'Quedan horas para que venza tu oferta.'],
  [request('offering', 2, inLine), 'receiver', 'Te quedan 2 días para aceptar este regalo.'],
  [request('requested', 6), 'giver', 'Te quedan 6 días para aceptar esta petición.'],
  [request('requested', 0), 'giver', 'Te quedan horas para aceptar esta petición.'],
  [
    request('requested', 6),
    'receiver',
    'Tu petición está pendiente de respuesta. Si no es aceptada, caducará en 6 días.',
  ],
  [
    request('requested', 6, inLine),
    'receiver',
    'Tu petición está en lista de espera. Ana podrá verla si descarta otras.',
  ],
  [
    request('requested', 6, { approved: false }),
    'receiver',
    'Tu petición puede tardar en mostrarse a Ana. Si recibe muchas, puede que sólo vea las más destacadas..',
  ],
  [request('requested', 1, inLine), 'receiver', 'Tu petición caducará en horas si no es aceptada.'],
  [request('confirmed_by_receiver', 1, { accepted: true }), 'giver', undefined],
  [request('accepted', 3), 'giver', undefined],
])('the note about what waits for an answer: %j, %s', (waiting, role, note) => {
  expect(expiryNote(waiting, role, 'Ana')).toBe(note);
});

const gift = { price: 5 };
const wish = { price: 8 };
test.each<[Parameters<typeof amountDue>[0], Role, number]>([
  [{ status: 'accepted', accepted: true, product: gift }, 'receiver', 5],
  [{ status: 'requested', accepted: false, product: gift }, 'receiver', 0],
  [{ status: 'accepted', accepted: true, product: gift }, 'giver', 0],
  [{ status: 'requested', accepted: false, product: gift, wish }, 'giver', 8],
  [{ status: 'offering', accepted: false, product: gift, wish }, 'giver', 0],
  [{ status: 'cancelled', accepted: false, product: gift, wish }, 'giver', 0],
  [{ status: 'completed', accepted: true, product: gift }, 'receiver', 0],
  [
    { status: 'accepted', accepted: true, product: gift, payment: { status: 'succeeded' } },
    'receiver',
    0,
  ],
])('what has to be paid: %j, %s', (request, role, amount) => {
  expect(amountDue(request, role)).toBe(amount);
});

test('who is blocked back writes nothing more, but can call off what was agreed', () => {
  const other = { friendshipStatus: 'mutuallyBlocked' } as const;
  expect([isSilenced(other), isBlocked(other)]).toEqual([true, false]);
});

test.each([
  ['Sin enlaces. De verdad', ['Sin enlaces. De verdad']],
  ['Mira https://a.es/b?c=1.', ['Mira ', 'https://a.es/b?c=1', '.']],
  ['(www.a.es) o HTTP://b.es', ['(', 'www.a.es', ') o ', 'HTTP://b.es', '']],
])('the addresses in "%s"', (text, parts) => {
  expect(cutAtLinks(text)).toEqual(parts);
});
