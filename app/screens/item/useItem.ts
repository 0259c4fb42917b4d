import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useLoad } from '../../components/basics/useLoad';
import type { Ref } from '../../core/navigator/params';
import { sameId } from '../../core/records';
import { useFocus } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { idOf } from './itemRules';
import type { AnyItem, ItemKind } from './kinds';

/**
 * The item that a route names, loaded anew whenever its page comes into focus. The store has room
 * for one item while several pages may lie on each other, so each page keeps its own.
 */
export function useItem<Of extends AnyItem>(kind: ItemKind<Of>, ref: Ref) {
  const dispatch = useDispatch();
  const { load, answer, hasFailed } = useLoad(() => kind.load(ref));
  const held = useSelector(kind.held);
  const [item, setItem] = useState<Of>();
  const id = idOf(ref);
  if (held && held !== item && sameId(held.id, id)) setItem(held);

  useFocus(load);
  useEffect(() => () => void (id === undefined || dispatch(kind.clean(id))), [dispatch, kind, id]);
  const isGone = answer === 'gone';
  return { item: isGone ? undefined : item, isGone, hasFailed, load };
}
