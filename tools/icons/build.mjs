// Makes the icon font and the map of its glyphs from glyphs.txt: code point, our name, and MDI's name
// or the file of a drawing of our own.
// A code point stays with its name; a new glyph takes the next one.
import { readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { SVGPathData } from 'svg-pathdata';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

const at = (path) => new URL(path, import.meta.url);
const assets = at('../../app/assets/');
const glyphs = readFileSync(at('glyphs.txt'), 'utf8')
  .trim()
  .split('\n')
  .map((line) => line.split(' '));

/** The drawing of a file without the margin around it: a glyph is as large as its font size says. */
function trimmed(file, isWord) {
  const [, path] = readFileSync(file, 'utf8').match(/ d="([^"]+)"/);
  const { minX, maxX, minY, maxY } = new SVGPathData(path).getBounds();
  const size = Math.max(maxX - minX, maxY - minY);
  const [width, height] = isWord ? [maxX - minX, maxY - minY] : [size, size];
  const moved = new SVGPathData(path)
    .toAbs()
    .translate((width - minX - maxX) / 2, (height - minY - maxY) / 2)
    .encode();
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><path d="${moved}"/></svg>`;
}

const font = new SVGIcons2SVGFontStream({
  fontName: 'YorbelIcons',
  fontHeight: 1200,
  descent: 150,
  normalize: true,
  log: () => {},
});
const drawn = text(font);
for (const [code, name, source] of glyphs) {
  const isWord = name === 'logo';
  const file = isWord
    ? new URL('brand/wordmark.svg', assets)
    : at(
        source.startsWith('shapes/') ? `${source}.svg` : `node_modules/@mdi/svg/svg/${source}.svg`,
      );
  const glyph = Readable.from([trimmed(file, isWord)]);
  font.write(
    Object.assign(glyph, {
      metadata: { name, unicode: [String.fromCodePoint(Number.parseInt(code, 16))] },
    }),
  );
}
font.end();

// Without a date of its own, the same glyphs make the same file.
writeFileSync(new URL('fonts/icons.ttf', assets), svg2ttf(await drawn, { ts: 1 }).buffer);

const key = (name) => (/^\w+$/.test(name) ? name : `'${name}'`);
writeFileSync(
  new URL('glyphs.ts', assets),
  `// Made by tools/icons: change its glyphs.txt and run it.
export const glyphs = {
${glyphs.map(([code, name]) => `  ${key(name)}: '\\u${code}',\n`).join('')}} as const;

export type IconName = keyof typeof glyphs;
`,
);
