import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type Id, type ProductRequest, sameId } from '../../core/records';
import { useNavigation } from '../../navigation/screen';
import { neighboursOf } from './requestRules';

/**
 * The one of several requests that a screen's route names. The place of one that is gone takes the
 * next one, which `show` puts into the route.
 */
export function useShown(requests: ProductRequest[], id: Id, show: (id: Id) => void) {
  const { back } = useNavigation();
  const next = useRef<Id>(undefined);
  const shown = requests.find((request) => sameId(request.id, id));
  const leave = useEffectEvent((to?: Id) => (to === undefined ? back() : show(to)));
  const isThere = shown !== undefined;
  useLayoutEffect(() => {
    const neighbour = next.current;
    const { left, right } = neighboursOf(requests, id);
    next.current = (right ?? left)?.id;
    if (!isThere) leave(neighbour);
  }, [requests, id, isThere]);
  return shown;
}
