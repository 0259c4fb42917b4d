import { useState } from 'react';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import { NoResults } from './NoResults';

/** Stands where something could not be loaded, and says whether the connection is to blame. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  const isConnected = useSelector(({ global }) => global.connected);
  // What went wrong stays true when the connection is back.
  const [wasConnected] = useState(isConnected);
  const [title, text] = wasConnected
    ? (['error.unknown.title', 'error.unknown.text'] as const)
    : (['system.noConnectionFound.title', 'system.noConnectionFound.subTitle'] as const);
  return (
    <NoResults
      transparent
      image="error"
      title={trans(title)}
      text={trans(text)}
      textStyle="center"
      btnOk={trans('system.unavailable.button')}
      action={onRetry}
    />
  );
}
