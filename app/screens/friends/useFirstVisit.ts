import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile, { initialState } from '../../state/myProfile';

/** What the welcome to each area is opened and remembered by. */
const welcomes = { firstMyFriends: 'FriendsWelcome', firstMyGroups: 'GroupsWelcome' } as const;
type Area = keyof typeof welcomes;

/** Shows the welcome to an area to who hasn't seen it. */
export function useFirstVisit(area: Area) {
  const { navigate } = useNavigation();
  const isFirst = useSelector(
    ({ myProfile: { meta } }) => meta !== initialState.meta && !meta[area],
  );
  useEffect(() => {
    if (isFirst) navigate(welcomes[area]);
  }, [isFirst, area, navigate]);
}

/** Remembers that the member has seen the welcome. */
export function useWelcomed(area: Area) {
  const dispatch = useDispatch();
  const meta = useSelector(({ myProfile }) => myProfile.meta);
  const remember = useEffectEvent(() => dispatch(myProfile.updateMeta({ ...meta, [area]: true })));
  useEffect(() => void remember(), []);
}
