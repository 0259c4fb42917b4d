import badges from '../state/badges';
import chat from '../state/chat';
import home from '../state/home';
import { bind } from './shared/steps';

export const badgesWorkers = bind(badges, {
  check({ dispatch, getState }) {
    if (!getState().auth.user) return;
    dispatch(home.checkSummary());
    dispatch(chat.checkSummaryV2());
  },
});
