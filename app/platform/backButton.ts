import { BackHandler } from 'react-native';

export interface BackSteps {
  /** Takes one step back; false where the button leaves the application. */
  press(): boolean;
  /** How many presses it takes to get there, of which a press without effect is the last. */
  count(): number;
  /** Hears when they change; gives the function that ends it. */
  subscribe(listener: () => void): () => void;
}

/** Android's button under the screen. Gives the function that lets go of it. */
export function connectBackButton({ press }: BackSteps): () => void {
  const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
    if (!press()) BackHandler.exitApp();
    return true;
  });
  return remove;
}
