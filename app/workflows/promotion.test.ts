import promotion from '../state/promotion';
import { promotionWorkers } from './promotion';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(promotionWorkers);

test('a promotion that does not load leaves none, not the one before', async () => {
  const member = await signIn('lucia@yorbel.test');
  expect(await member.run(promotion.fetch(1))).toBe(true);
  expect(member.state().promotion.data?.title).toMatch(/\w/);
  await next({ path: '/api/promotions/*', status: 404 });
  expect(await member.run(promotion.fetch(2))).toBe(false);
  expect(member.state().promotion).toEqual({ data: null, isFetching: false });
});
