import type { Id } from '../core/records';
import handshakesHistory from '../state/handshakesHistory';
import { bind, type Steps } from './shared/steps';

const load =
  (kind: 'Handshakes' | 'Groupshakes') =>
  async (steps: Steps, { userId = steps.getState().auth.user?.id }: { userId?: Id }) => {
    const { api, dispatch, wait } = steps;
    if (userId === undefined) return false;
    dispatch(handshakesHistory.setUser(userId));
    const { ok, data } = await wait(api.handshakes[`getMonthly${kind}`]({ userId }));
    if (!ok || !data) return false;
    dispatch(handshakesHistory[`set${kind}`](data));
    return true;
  };

export const handshakesHistoryWorkers = bind(handshakesHistory, {
  getHandshakes: load('Handshakes'),
  getGroupshakes: load('Groupshakes'),
});
