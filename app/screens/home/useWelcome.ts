import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import global, { FLAG_STATUS } from '../../core/global';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { useSelector } from '../../state/hooks';

const { FIRST_HOME, FIRST_LOGIN } = FLAG_STATUS;

/**
 * Asks who has just signed in about push messages once the deck is there, and shows a new member
 * only its oldest cards for a moment.
 */
export function useWelcome(hasCards: boolean) {
  const dispatch = useDispatch();
  const { [FIRST_HOME]: isNewMember, [FIRST_LOGIN]: isNewSession } = useSelector(
    ({ global }) => global.flag,
  );
  const [isBrief, setBrief] = useState(false);
  const welcome = useEffectEvent(() => {
    if (!isNewMember && !isNewSession) return;
    dispatch(global.setFalse(FIRST_LOGIN));
    promptAllowPushNotifications(dispatch).then(() => setBrief(Boolean(isNewMember)));
  });
  useEffect(() => {
    if (hasCards) welcome();
  }, [hasCards]);
  useEffect(() => {
    if (!isBrief) return;
    const timer = setTimeout(() => {
      dispatch(global.setFalse(FIRST_HOME));
      setBrief(false);
    }, 2000);
    return () => clearTimeout(timer);
  }, [isBrief, dispatch]);
  return { isBrief, isNewMember: Boolean(isNewMember) };
}
