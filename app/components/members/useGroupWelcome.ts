import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { Group, Id } from '../../core/records';
import { showGroupWelcomeHelp } from '../../state/dialogs/prompts';

interface Open {
  id?: Id | null;
  name?: string | null;
  status?: Group['status'] | null;
}

/** Explains the group that shows once the member has become part of it. */
export function useGroupWelcome(group?: Open) {
  const dispatch = useDispatch();
  const last = useRef(group);
  useEffect(() => {
    const before = last.current;
    last.current = group;
    const hasJoined = group?.status === 'accepted' && before && before.status !== 'accepted';
    if (hasJoined && group.id && group.name && before.id === group.id) {
      showGroupWelcomeHelp(dispatch, { groupId: group.id, navTitle: group.name });
    }
  }, [group, dispatch]);
}
