import { useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import { useStart } from '../../components/basics/useStart';
import type { Id, UserProfile } from '../../core/records';
import { sameId } from '../../core/records';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import profile from '../../state/profile';

/** A member by the id, or by the name that links carry; nobody named is the signed-in one. */
export interface Named {
  id?: Id | null;
  username?: string;
}

/** The member whose profile or history a route names, loaded as the screen opens. */
export function useMember({ id: givenId, username }: Named) {
  const [send] = useCommand();
  const me = useSelector(({ auth }) => auth.user?.id);
  const [foundId, setFoundId] = useState<Id>();
  const id = givenId ?? foundId ?? (username ? undefined : me);
  const isMine = sameId(id, me);
  const member: UserProfile | null | undefined = useSelector(({ myProfile, profile }) =>
    isMine ? myProfile.profile : profile.byId[id ?? ''],
  );
  /** Whether the first load has ended, whatever came of it. */
  const [isSettled, setSettled] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const [isGone, setGone] = useState(false);

  async function load() {
    setLoading(true);
    const found = isMine ? me : await send(profile.get(id ?? username ?? '', id === undefined));
    setGone(found === null);
    if (found) setFoundId(found);
    // The member's own link leads here, too.
    if (sameId(found || undefined, me)) await send(myProfile.get());
    setLoading(false);
    setSettled(true);
  }
  useStart(load);
  return { id, member: isGone ? undefined : member, isMine, isLoading, isSettled, isGone, load };
}
