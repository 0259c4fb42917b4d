import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const minute = 60_000;

/** The present time, for what tells how long ago something was: it goes on while nothing else changes. */
export function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const renew = () => setNow(Date.now());
    const timer = setInterval(renew, minute);
    const subscription = AppState.addEventListener('change', renew);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, []);
  return now;
}
