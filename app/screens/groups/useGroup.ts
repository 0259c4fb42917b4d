import { useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import type { Id } from '../../core/records';
import { useFocus } from '../../navigation/screen';
import groupActions, { getGroup } from '../../state/group';
import { useSelector } from '../../state/hooks';

/** What a screen's group was named by; a new one has neither. */
interface Named {
  groupId?: Id;
  /** Of a link, which also takes the member into the group. */
  groupSlug?: string;
}

/** The group that a screen was opened for, whichever else is open meanwhile. */
export function useGroup({ groupId, groupSlug }: Named) {
  const [id, setId] = useState(groupId ?? groupSlug);
  const [hasFailed, setFailed] = useState(false);
  const [isGone, setGone] = useState(false);
  const [send] = useCommand();
  const group = useSelector((state) => getGroup(state, id));
  async function load() {
    if (id === undefined) return;
    const isSlug = id === groupSlug;
    setFailed(false);
    const found = await send(groupActions.get(id, isSlug, isSlug));
    setGone(found === null);
    if (found === false) setFailed(true);
    else if (found !== null) setId(found);
  }
  // It changes elsewhere, too.
  useFocus(() => void load());
  return {
    group,
    load,
    hasFailed: hasFailed && group.id === null,
    /** It was deleted, or isn't for this member. */
    isGone,
    isLoading: id !== undefined && group.id === null && !hasFailed,
    /** Tells which one a new group has become. */
    become: setId,
  };
}
