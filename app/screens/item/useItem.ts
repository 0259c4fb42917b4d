import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useCommand } from '../../components/basics/useCommand';
import type { Ref } from '../../core/navigator/params';
import { sameId } from '../../core/records';
import { useFocus } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { idOf } from './itemRules';
import type { AnyItem, ItemKind } from './kinds';

/**
 * The item that a route names, loaded anew whenever its page comes into focus. The store has room
 * for one item while several pages may lie on each other, so each page keeps its own.
 */
export function useItem<Of extends AnyItem>(kind: ItemKind<Of>, ref: Ref) {
  const dispatch = useDispatch();
  const [send, isLoading] = useCommand();
  const [hasFailed, setFailed] = useState(false);
  const held = useSelector(kind.held);
  const [item, setItem] = useState<Of>();
  const id = idOf(ref);
  if (held && held !== item && sameId(held.id, id)) setItem(held);

  async function load() {
    dispatch(myProfile.getMyGroups());
    setFailed(!(await send(kind.load(ref))));
  }
  useFocus(load);
  useEffect(() => () => void (id === undefined || dispatch(kind.clean(id))), [dispatch, kind, id]);
  return { item, hasFailed: hasFailed && !isLoading, load };
}
