/** Makes the introduction film from the shapes of the pictures: `npm run film` (needs ffmpeg). */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { renderAsync } from '@resvg/resvg-js';
import { logo } from './emblems.ts';
import { animations } from './extras.ts';
import './people.ts';
import { tune } from './tune.ts';
import { palette, put, render, sparks, svg, type Thing, take, type Tone, tones } from './studio.ts';

const [width, height, perSecond, length] = [1280, 720, 25, 29];
const file = fileURLToPath(new URL('../../app/assets/video/introduction.mp4', import.meta.url));

/** When a thing pops up, and when and where it goes then. Phones held upright see only the middle. */
type Part = [at: number, thing: Thing, goes?: { at: number; x: number; up?: number }];
type Act = { at: number; tone: Tone; ground: number; parts: Part[] };

const gift: Thing[3] = { tint: 'yellow>orange purple>pink' };
const acts: Act[] = [
  // What one no longer needs
  {
    at: 0,
    tone: 'peach',
    ground: 560,
    parts: [
      [0.5, ['lamp', 500, 270]],
      [1, ['teddy-bear', 745, 230]],
      [1.5, ['books', 620, 90]],
      [2.4, ['wrapped-gift', 640, 330, gift]],
    ],
  },
  // shown to the neighbourhood
  {
    at: 4.8,
    tone: 'mint',
    ground: 600,
    parts: [
      [5.2, ['phone', 640, 420]],
      [6.2, ['pin', 480, 130, { up: 190 }]],
      [6.5, ['pin', 800, 150, { up: 250, tint: 'red>orange' }]],
      [6.8, ['pin', 815, 110, { up: 40, tint: 'red>pink' }]],
      [7.1, ['pin', 470, 110, { up: 20, tint: 'red>orange' }]],
    ],
  },
  // and asked for in a chat,
  {
    at: 9.6,
    tone: 'berry',
    ground: 730,
    parts: [
      [9.9, ['rosa', 500, 380]],
      [10.2, ['omar', 780, 380]],
      [10.9, ['bubble', 560, 150, { up: 420 }]],
      [12, ['bubble', 725, 120, { up: 400, tint: 'red>orange', flip: true }]],
    ],
  },
  // changes hands
  {
    at: 14.4,
    tone: 'peach',
    ground: 730,
    parts: [
      [14.6, ['rosa', 470, 400]],
      [14.8, ['omar', 810, 400]],
      [15.2, ['wrapped-gift', 520, 170, { ...gift, up: 30 }], { at: 16.2, x: 760 }],
      [17.3, ['red-heart', 640, 130, { up: 430 }]],
    ],
  },
  // and earns keys for the next wish.
  {
    at: 19.2,
    tone: 'rose',
    ground: 570,
    parts: [
      [19.6, ['key', 640, 360, { tint: '#FFC233>#F93045' }]],
      [20.3, ['key', 500, 270, { turn: -18 }]],
      [20.6, ['key', 780, 270, { turn: 18 }]],
      [21.5, ['glowing-star', 640, 90, { up: 400 }]],
    ],
  },
];
/** The player's buttons are white from half a second later on. */
const end = 24;

/** From 0 to 1 with a little too much on the way. */
const pop = (time: number) => (time < 0 ? 0 : 1 - Math.exp(-7 * time) * Math.cos(11 * time));
const glide = (time: number) => {
  const part = Math.min(1, Math.max(0, time));
  return part * part * (3 - 2 * part);
};

/** Each thing is drawn once; the frames move its picture. */
const sprites = new Map<Thing, { data: string; wide: number; high: number }>();
for (const [, thing] of acts.flatMap(({ parts }) => parts)) {
  const [what, , size, how] = thing;
  const { width: across, height: up } = take(what);
  const side = 1.5 * size * Math.max(1, across / up);
  const { up: _, ...look } = how ?? {};
  const drawing = svg(side, side, put(what, side / 2, side / 2 + size / 2, size, look));
  const data = (await render(drawing, side)).toString('base64');
  sprites.set(thing, { data, wide: side, high: side / 2 + size / 2 });
}

function draw([at, thing, goes]: Part, ground: number, time: number): string {
  const sprite = sprites.get(thing);
  const [, from, size, how] = thing;
  const scale = pop(time - at);
  if (!sprite || scale <= 0) return '';
  const way = goes ? glide(time - goes.at) : 0;
  const x = from + way * ((goes?.x ?? from) - from);
  const up = (how?.up ?? 0) + Math.sin(way * Math.PI) * 60;
  const sway = Math.sin(time * 1.7 + from) * 1.2;
  const shadow = how?.up
    ? ''
    : `<ellipse cx="${x}" cy="${ground}" rx="${size * 0.42 * scale}" ry="${size * 0.05}" fill="url(#shadow)"/>`;
  return `${shadow}<image transform="translate(${x} ${ground - up}) rotate(${sway}) scale(${scale})"
    x="${-sprite.wide / 2}" y="${-sprite.high}" width="${sprite.wide}" height="${sprite.wide}"
    xlink:href="data:image/png;base64,${sprite.data}"/>`;
}

const stage = ({ tone, ground, parts }: Act, index: number, time: number) =>
  `<rect width="${width}" height="${height}" fill="${tones[tone][1]}"/>
  <circle cx="640" cy="330" r="${400 + 8 * Math.sin(time)}" fill="${tones[tone][0]}"/>
  ${sparks(width, height, index)}${parts.map((part) => draw(part, ground, time)).join('')}`;

const toss = animations.logo(palette.white, palette.red)().frames;
/** The heart is thrown up and caught again, over the name. */
function close(time: number): string {
  const symbol = (toss[Math.floor((time - end) * 20) % toss.length] ?? '').replace(
    /<svg([^>]*?) width="\d+" height="\d+"/,
    '<svg$1 x="520" y="150" width="240" height="240"',
  );
  return `<rect width="${width}" height="${height}" fill="url(#brand)"/>${symbol}
    <g opacity="${glide((time - end - 0.8) * 2)}">${logo('wordmark', 640, 500, 74, palette.white)}</g>`;
}

/** Each act opens in a circle over the one before. */
function frame(time: number): string {
  const scenes = [
    ...acts.map((act, index) => ({ at: act.at, body: () => stage(act, index, time) })),
    { at: end, body: () => close(time) },
  ].filter(({ at }) => at <= time);
  const [now, before] = scenes.reverse();
  const open = now && before ? glide((time - now.at) * 1.8) : 1;
  return svg(
    width,
    height,
    `<defs><linearGradient id="brand" x2=".6" y2="1"><stop stop-color="#FF5F47"/><stop offset="1" stop-color="#F20143"/></linearGradient>
    <radialGradient id="shadow"><stop stop-color="#7A1538" stop-opacity=".4"/><stop offset="1" stop-color="#7A1538" stop-opacity="0"/></radialGradient>
    <clipPath id="open"><circle cx="640" cy="360" r="${open * 740}"/></clipPath></defs>
    ${open < 1 ? before?.body() : ''}<g clip-path="url(#open)">${now?.body()}</g>`,
  );
}

const sound = join(tmpdir(), 'yorbel-tune.wav');
writeFileSync(sound, tune(length));
mkdirSync(dirname(file), { recursive: true });
const encoder = spawn(
  'ffmpeg',
  `-y -loglevel error -f rawvideo -pix_fmt rgba -s ${width}x${height} -r ${perSecond} -i - -i ${sound}
  -c:v libx264 -preset veryslow -tune animation -crf 27 -pix_fmt yuv420p -c:a aac -b:a 48k
  -movflags +faststart -fflags +bitexact ${file}`.split(/\s+/),
  { stdio: ['pipe', 'inherit', 'inherit'] },
);
const count = length * perSecond;
const ahead = 16;
for (let first = 0; first < count; first += ahead) {
  const times = Array.from({ length: Math.min(ahead, count - first) }, (_, i) => (first + i) / perSecond);
  for (const picture of await Promise.all(times.map((time) => renderAsync(frame(time))))) {
    if (!encoder.stdin.write(picture.pixels)) await once(encoder.stdin, 'drain');
  }
}
encoder.stdin.end();
await once(encoder, 'close');
rmSync(sound);
