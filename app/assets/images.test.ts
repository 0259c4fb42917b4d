import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { imageNamed } from './images';

test.each(['error', 'premium.keyRed', 'rank.12', 'thanks.disabled.fire'])(
  '%s is a picture',
  (name) => {
    expect(imageNamed(name)).toBeTruthy();
  },
);

test.each([
  '',
  'premium',
  'premium.',
  'rank.15',
  'rank.length',
  'error.uri',
  'toString',
  '__proto__',
])('"%s" names no picture', (name) => expect(imageNamed(name)).toBeUndefined());

test('the catalogue names every picture that there is, and no other', () => {
  const named = readFileSync(join(__dirname, 'images.ts'), 'utf8').match(
    /(?<='\.\/images\/).+(?='\))/g,
  );
  const files = readdirSync(join(__dirname, 'images'), { recursive: true }).map(String);
  expect([...new Set(named)].sort()).toEqual(files.filter((file) => file.includes('.')).sort());
});
