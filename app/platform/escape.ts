import { BackHandler } from 'react-native';

/** Hears the button that leaves what lies over a screen; gives the function that ends it. */
export function onEscape(listener: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

/** For a sheet of options, which hears a phone's button by itself; gives what ends it. */
export const whileSheet = (): (() => void) => () => undefined;
