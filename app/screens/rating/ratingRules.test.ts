import type { ProductRequest } from '../../core/records';
import { outcomeOf, receivedBy, toggleBadge } from './ratingRules';

test('three badges can be given, in the order in which they were chosen', () => {
  const choose = (...ids: number[]) => ids.reduce(toggleBadge, [] as number[]);
  expect(choose(5, 2, 6, 1)).toEqual([5, 2, 6]);
  expect(choose(5, 2, 6, 2, 1)).toEqual([5, 6, 1]);
});

const rating = (stars: number, text = '') => ({ stars, text }) as ProductRequest['giverRating'];
const thanks = { text: '¡Gracias!', badges: [5, 99, 2], extraPoints: 1 };
const noThanks = { text: 'Llegó roto' };

test.each<[string, 'giver' | 'receiver', object, string, object]>([
  ['nothing yet', 'giver', { giverRating: rating(5) }, 'pending', { badges: [], extraPoints: 0 }],
  [
    'thanks',
    'giver',
    { giverRating: rating(1), receiverRating: rating(4, 'Muy bien'), receiverThankYou: thanks },
    'done',
    {
      stars: 4,
      text: 'Muy bien',
      thanks: '¡Gracias!',
      badges: [
        { id: 2, name: 'diamond' },
        { id: 5, name: 'lightning' },
      ],
      extraPoints: 1,
    },
  ],
  [
    'no thanks',
    'giver',
    { receiverRating: rating(2), receiverNoThankYou: noThanks },
    'done',
    { stars: 2, text: '', thanks: 'Llegó roto', badges: [], extraPoints: 0 },
  ],
  [
    'a rating alone',
    'receiver',
    { giverRating: rating(5, 'Puntual'), receiverRating: rating(1), receiverThankYou: thanks },
    'done',
    { stars: 5, text: 'Puntual', badges: [], extraPoints: 0 },
  ],
])('%s for the %s', (_, role, request, outcome, received) => {
  expect(outcomeOf(request, role)).toBe(outcome);
  expect(receivedBy(role, request)).toEqual(received);
});
