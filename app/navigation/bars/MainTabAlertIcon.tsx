import { useSelector } from '../../state/hooks';
import { MainTabIcon, type MainTabIconProps } from './MainTabIcon';

type Props = Omit<MainTabIconProps, 'withAlert'> & { type: 'chat' | 'notification' };

/** A tab that shows when something in it waits for the member. */
export function MainTabAlertIcon({ type, ...props }: Props) {
  const count = useSelector(({ chat, notification }) =>
    type === 'chat' ? chat.numPendingsV2 : notification.numPendings,
  );
  return <MainTabIcon {...props} withAlert={count > 0} />;
}
