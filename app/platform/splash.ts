import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that stands while the application starts. */
export const splash = {
  /** Before the first drawing: leaves the picture until it is hidden. */
  keep: () => void preventAutoHideAsync(),
  hide,
};
