import type { ActivityItem, RequestStatus } from '../../core/records';
import { drawerOf, type ItemsTab, interestIn, tagOf, toolsOf } from './activityRules';

const item = (fields: Partial<ActivityItem> = {}): ActivityItem => ({
  id: 1,
  type: 'product',
  title: 'Silla',
  photo: '',
  date: '01/02/2026',
  price: 0,
  numRequests: 0,
  numOffers: 0,
  defaultImage: true,
  ...fields,
});
const listOf = (tab: ItemsTab, isMine = true, filter = 'all') => ({ tab, filter, isMine });
const wish = { type: 'wish' } as const;
const standing = (primaryRequestStatus: RequestStatus) => ({ primaryRequestStatus });

test.each<[ItemsTab, Partial<ActivityItem>, own: string, others: string]>([
  ['gifts', {}, 'Publicado orange', 'Publicado orange'],
  ['gifts', { visibleOnlyForOffers: true }, 'Sólo ofertas orange', 'Sólo ofertas orange'],
  ['gifts', { visibleOnlyForOffers: true, private: true }, 'Privado orange', 'Privado orange'],
  ['gifts', { private: true, expired: true }, 'Caducado darkgray', 'Caducado darkgray'],
  ['gifts', { isOffer: true, ...standing('rejected') }, 'Ofrecido orange', 'Ofrecido orange'],
  ['gifts', standing('accepted'), 'Reservado darkgray', 'Reservado darkgray'],
  ['gifts', standing('confirmed_by_giver'), 'Valorado orange', 'Reservado darkgray'],
  ['gifts', standing('confirmed_by_receiver'), 'Pendiente de entrega orange', 'Reservado darkgray'],
  ['gifts', { expired: true, ...standing('completed') }, 'Regalado orange', 'Regalado orange'],
  ['gifts', standing('closed'), 'none', 'none'],
  ['wishes', wish, 'Formulado pink', 'Formulado pink'],
  ['wishes', {}, 'Solicitud pink', 'Solicitud pink'],
  ['wishes', { requestStatus: 'requested' }, 'Solicitado pink', 'Solicitado pink'],
  ['wishes', { ...wish, ...standing('confirmed_by_receiver') }, 'Entregado pink', 'Reservado pink'],
  ['wishes', { ...wish, ...standing('completed') }, 'Completado pink', 'Completado pink'],
])('among the %s, %j is tagged %s, and for others %s', (tab, fields, own, others) => {
  const tags = [true, false].map((isMine) => tagOf(item(fields), listOf(tab, isMine)));
  expect(tags.map((tag) => (tag ? `${tag.text} ${tag.color}` : 'none'))).toEqual([own, others]);
});

test('members edit, delete and renew only what is theirs and not over', () => {
  const tools = (fields: Partial<ActivityItem>, tab: ItemsTab, isMine = true) =>
    toolsOf(item(fields), listOf(tab, isMine)).join();
  expect(tools({}, 'gifts')).toBe('delete,edit');
  expect(tools({ expired: true }, 'gifts')).toBe('delete,reactivate');
  expect(tools(wish, 'wishes')).toBe('delete,edit');
  expect([tools({}, 'wishes'), tools({}, 'gifts', false)]).toEqual(['', '']);
  expect(tools(standing('completed'), 'gifts')).toBe('');
});

test('who asks for a gift shows until somebody has it, and how often it was given after that', () => {
  const wanted = item({ numRequests: 3, handshakes: { total: 2 } });
  expect(drawerOf(wanted, listOf('gifts'))).toEqual({ of: 'requests', count: 3 });
  expect(drawerOf(wanted, listOf('gifts', false))).toBe(false);
  const taken = { ...wanted, ...standing('accepted') };
  expect(drawerOf(taken, listOf('gifts'))).toBe(false);
  expect(interestIn(taken, listOf('gifts'))).toEqual({ of: 'requests', count: 3 });

  const given = listOf('gifts', true, 'handshakes');
  expect(drawerOf(wanted, given)).toEqual({ of: 'handshakes', count: 2 });
  expect(drawerOf(item({ handshakes: { total: 1 } }), given)).toBe(false);
  const offered = item({ ...wish, numOffers: 1 });
  expect(drawerOf(offered, listOf('wishes'))).toEqual({ of: 'offers', count: 1 });
  // A gift that the member asked for is not theirs to give.
  expect(interestIn(wanted, listOf('wishes'))).toEqual({ of: 'requests', count: 3 });
  expect(drawerOf(wanted, listOf('wishes'))).toBe(false);
});
