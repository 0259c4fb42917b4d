import { type ComponentProps, useState } from 'react';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import { Fault } from './Fault';

type Props = Pick<ComponentProps<typeof Fault>, 'onRetry' | 'onLeave'>;

/** Stands where something could not be loaded, and says whether the connection is to blame. */
export function LoadFailed(ways: Props) {
  const isConnected = useSelector(({ global }) => global.connected);
  // What went wrong stays true when the connection is back.
  const [wasConnected] = useState(isConnected);
  const texts = wasConnected
    ? {}
    : {
        title: trans('system.noConnectionFound.title'),
        text: trans('system.noConnectionFound.subTitle'),
      };
  return <Fault {...texts} {...ways} />;
}
