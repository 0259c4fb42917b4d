import { type FontFile, iconFonts, textFonts } from '../assets/fonts';
import type { loadFonts as phone } from './fonts';

declare const require: (file: string) => string;
const emoji = require('../assets/fonts/emoji.ttf');

const faces = (fonts: Record<string, FontFile>, display: string) =>
  Object.entries(fonts).map(
    ([family, file]) =>
      `@font-face { font-family: '${family}'; src: url('${file}'); font-display: ${display}; }`,
  );

/** The few emoji of the texts, for computers that have none of their own. */
const emojiFaces = Object.keys(textFonts).map(
  (family) =>
    `@font-face { font-family: '${family}'; src: local('Apple Color Emoji'), local('Segoe UI Emoji'), local('Noto Color Emoji'), url('${emoji}'); unicode-range: U+2600-27BF, U+FE0F, U+1F300-1FAFF; }`,
);

/** The browser fetches a font when a text first needs it, so the first paint waits for none. */
export const loadFonts: typeof phone = async () => {
  const style = document.createElement('style');
  const rules = [...faces(textFonts, 'swap'), ...emojiFaces, ...faces(iconFonts, 'block')];
  style.textContent = rules.join('\n');
  document.head.append(style);
};
