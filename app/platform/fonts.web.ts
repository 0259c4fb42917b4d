import { type FontFile, iconFonts, textFonts } from '../assets/fonts';
import type { loadFonts as phone } from './fonts';

const faces = (fonts: Record<string, FontFile>, display: string) =>
  Object.entries(fonts).map(
    ([family, file]) =>
      `@font-face { font-family: '${family}'; src: url('${file}'); font-display: ${display}; }`,
  );

/** The browser fetches a font when a text first needs it, so the first paint waits for none. */
export const loadFonts: typeof phone = async () => {
  const style = document.createElement('style');
  style.textContent = [...faces(textFonts, 'swap'), ...faces(iconFonts, 'block')].join('\n');
  document.head.append(style);
};
