import { useEffectEvent, useLayoutEffect } from 'react';
import { isLive } from '../../core/exchange';
import global from '../../core/global';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useStore } from '../../state/hooks';
import { neighboursOf } from './requestRules';
import type { Side } from './sides';

/**
 * The one of several requests that a screen's route names, and the way to the others; `show` puts one
 * into the route. Once it is no more, the member is told so, back on the list.
 */
export function useShown(
  { gone }: Side,
  requests: ProductRequest[],
  id: Id,
  show: (id: Id) => void,
) {
  const { dispatch, getState } = useStore();
  const { back } = useNavigation();
  const { left, right } = neighboursOf(requests, id);
  const next = right ?? left;
  const shown = requests.find((request) => sameId(request.id, id));
  const isGone = shown === undefined;
  const leave = useEffectEvent(() => {
    back();
    const { chat, global: dialogs } = getState();
    // What the member has done with it tells more, and so does its chat.
    const { request } = chat;
    const isKnown = request && sameId(request.id, id) && !isLive(request.status);
    if (!isKnown && !dialogs.error && !dialogs.modalRequest) {
      dispatch(global.error({ text: trans(gone) }));
    }
  });
  useLayoutEffect(() => {
    if (isGone) leave();
  }, [isGone]);
  return {
    shown,
    left,
    right,
    /** For who has turned the request down. */
    moveOn: () => (next ? show(next.id) : back()),
  };
}
