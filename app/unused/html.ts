interface Block {
  isTitle: boolean;
  text: string;
}

const signs: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: ' ',
};
const readSign = (whole: string, name: string) => {
  const code = name.match(/^#(x?)([\da-f]+)$/i);
  if (!code) return signs[name] ?? whole;
  const point = Number.parseInt(code[2] ?? '', code[1] ? 16 : 10);
  return point <= 0x10ffff ? String.fromCodePoint(point) : whole;
};

/** The titles and paragraphs of a page that is written for browsers. */
export const blocksOf = (html: string): Block[] =>
  html
    .split(/(?=<(?:h1|p|li|div)\b)|<\/(?:h1|p|li|div)>/i)
    .map((part) => ({
      isTitle: /^\s*<h1\b/i.test(part),
      text: part
        .replace(/\s+/g, ' ')
        .replace(/<br\s*\/?>\s*/gi, '\n')
        .replace(/<[^>]*>/g, '')
        .replace(/&(#?\w+);/g, readSign)
        .trim(),
    }))
    .filter(({ text }) => text);
