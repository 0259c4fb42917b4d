import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** The height of the phone's keyboard: 0 while it is closed. */
export function useKeyboard() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => listeners.forEach((listener) => void listener.remove());
  }, []);
  return height;
}
