import { loadAsync } from 'expo-font';
import { iconFonts, textFonts } from '../assets/fonts';

/** Until this is done, no text can be drawn. */
export const loadFonts = (): Promise<void> => loadAsync({ ...textFonts, ...iconFonts });
