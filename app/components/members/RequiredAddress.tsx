import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import global from '../../core/global';
import { ADDRESS_STATUS } from '../../core/statuses';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';

type Props = {
  action: () => void;
  /** Draws the control, which calls what it is given when it is pressed. */
  children: (press: () => void) => ReactNode;
};

/** Lets a member act only once the service knows where they live, and asks for it otherwise. */
export function RequiredAddress({ action, children }: Props) {
  const dispatch = useDispatch();
  const status = useSelector(({ myProfile }) => myProfile.profile?.address?.status);
  const askForIt = () => void dispatch(global.modalRequest(modalCatalogue.REQUIRED_ADDRESS));
  return children(status === ADDRESS_STATUS.VALID ? action : askForIt);
}
