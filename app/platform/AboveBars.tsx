import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaListener } from 'react-native-safe-area-context';
import { useKeyboard } from './useKeyboard';

interface Props {
  children: ReactNode;
}

/**
 * Stands around the whole application. Android draws its buttons and the keyboard over it, so it
 * ends above them; on an iPhone each component does that for itself.
 */
export const AboveBars = ({ children }: Props) =>
  Platform.OS === 'android' ? <Raised>{children}</Raised> : children;

function Raised({ children }: Props) {
  const [bar, setBar] = useState(initialWindowMetrics?.insets.bottom ?? 0);
  // Counted from the bar on; a keyboard that floats has less than nothing.
  const keyboard = Math.max(0, useKeyboard());
  return (
    <SafeAreaListener
      onChange={({ insets }) => setBar(insets.bottom)}
      style={{ paddingBottom: bar + keyboard, backgroundColor: 'white' }}
    >
      {children}
    </SafeAreaListener>
  );
}
