import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { analytics } from '../../core/analytics/analytics';
import { navigate } from '../../core/navigator/navigator';
import { ADDRESS_STATUS } from '../../core/statuses';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import { useQuestion } from '../basics/useQuestion';

const { requiredAddress } = analytics.events.publish;

type Props = {
  action: () => void;
  /** Draws the control, which calls what it is given when it is pressed. */
  children: (press: () => void) => ReactNode;
};

/** Lets a member act only once the service knows where they live, and asks for it otherwise. */
export function RequiredAddress({ action, children }: Props) {
  const dispatch = useDispatch();
  const status = useSelector(({ myProfile }) => myProfile.profile?.address?.status);
  const ask = useQuestion();
  async function askForIt() {
    const cancel = () => analytics.trackEvent(requiredAddress.notNow);
    if (!(await ask({ ...modalCatalogue.REQUIRED_ADDRESS, cancel }))) return;
    dispatch(navigate('EditProfileAddress'));
    analytics.trackEvent(requiredAddress.editAddress);
  }
  return children(status === ADDRESS_STATUS.VALID ? action : askForIt);
}
