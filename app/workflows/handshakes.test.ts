/*
 * Checks likes and the history of handshakes against the state their workers leave. The like test
 * notes a count first and follows it through two lists as likes succeed, fail and repeat. The
 * history test fills both lists for one member, then fails for another.
 */
import { push } from '../core/navigator/navigator';
import handshakes from '../state/handshakes';
import handshakesHistory from '../state/handshakesHistory';
import { handshakesWorkers } from './handshakes';
import { handshakesHistoryWorkers } from './handshakesHistory';
import { withWorkers } from './testing';

const { next, signIn } = withWorkers(handshakesWorkers, handshakesHistoryWorkers);

test('a like counts in every list that shows the handshake, and can be taken back', async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const me = lucia.state().auth.user?.id ?? 0;
  await lucia.run(handshakes.getThanks(me));
  const { thanksInstances } = lucia.state().handshakes;
  const [id = 0] = thanksInstances[me]?.ids ?? [];
  const { likes = 0 } = thanksInstances[me]?.byId[id] ?? {};
  // The likes in the plain list and in the thanks, in that order; undefined where the handshake
  // isn't loaded.
  const shown = () => {
    const { instances, thanksInstances: thanks } = lucia.state().handshakes;
    return [instances, thanks].map((lists) => lists[me]?.byId[id]?.likes);
  };

  // Twice in a row, as a finger does.
  await Promise.all([lucia.run(handshakes.toggleLike(id)), lucia.run(handshakes.toggleLike(id))]);
  // Toggles are queued, so the second sees what the first left and takes it back. The plain list
  // hasn't been loaded yet, hence undefined.
  expect(shown()).toEqual([undefined, likes]);
  // From here on both lists hold the handshake, and a like must reach both.
  await lucia.run(handshakes.getList(me));
  await lucia.run(handshakes.toggleLike(id));
  expect(shown()).toEqual([likes + 1, likes + 1]);
  await next({ path: '/api/handshake/*/like', status: 500 });
  expect(await lucia.run(handshakes.toggleLike(id))).toBe(false);
  await next({ path: '/api/handshake/*/like', isDone: true, times: 1 });
  // It is liked already and true is asked for outright, so the count must stay at likes + 1.
  expect(await lucia.run(handshakes.toggleLike(id, true))).toBe(true);
  expect(shown()).toEqual([likes + 1, likes + 1]);

  await lucia.run(handshakes.get({ id }));
  expect(lucia.sent(push)).toMatchObject([
    { routeName: 'Handshake', params: { handshake: { liked: true } } },
  ]);
});

test("a failed history doesn't show the member before", async () => {
  const lucia = await signIn('lucia@yorbel.test');
  const me = lucia.state().auth.user?.id ?? 0;
  await lucia.run(handshakesHistory.getHandshakes(me));
  await lucia.run(handshakesHistory.getGroupshakes(me));
  const { handshakes: months, groupshakes } = lucia.state().handshakesHistory;
  expect([months.length, groupshakes.length]).toEqual([12, 12]);
  // The newest month comes first.
  expect(Date.parse(months[0]?.date ?? '')).toBeGreaterThan(Date.parse(months[1]?.date ?? ''));
  await next({ path: '/api/user/*/handshakes/monthly', status: 500 });
  expect(await lucia.run(handshakesHistory.getHandshakes(2))).toBe(false);
  // Both lists must be empty, although the failed request was for one of them.
  expect(lucia.state().handshakesHistory).toMatchObject({ handshakes: [], groupshakes: [] });
});
