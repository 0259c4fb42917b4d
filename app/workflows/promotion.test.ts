import promotion from '../state/promotion';
import { promotionWorkers } from './promotion';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(promotionWorkers);

test('a promotion that does not load leaves none, not the one before', async () => {
  const member = await signIn('lucia@yorbel.test');
  expect(await member.run(promotion.fetch(1))).toBe('there');
  expect(member.state().promotion.data?.title).toMatch(/\w/);
  await next({ path: '/api/promotions/*', status: 500 });
  expect(await member.run(promotion.fetch(1))).toBe(false);
  expect(await member.run(promotion.fetch(999))).toBe('gone');
  expect(member.state().promotion).toEqual({ data: null, isFetching: false });
});
