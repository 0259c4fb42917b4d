import { type Id, sameId } from '../core/records';
import handshakesHistory from '../state/handshakesHistory';
import { bind, type Steps } from './shared/steps';

const load =
  (kind: 'Handshakes' | 'Groupshakes') =>
  async ({ api, dispatch, getState, wait }: Steps, { userId }: { userId: Id }) => {
    dispatch(handshakesHistory.setUser(userId));
    const { ok, data } = await wait(api.handshakes[`getMonthly${kind}`]({ userId }));
    if (!ok || !data || !sameId(getState().handshakesHistory.userId, userId)) return false;
    dispatch(handshakesHistory[`set${kind}`](data));
    return true;
  };

export const handshakesHistoryWorkers = bind(handshakesHistory, {
  getHandshakes: load('Handshakes'),
  getGroupshakes: load('Groupshakes'),
});
