/*
 * Reads files below a root folder and sends them with type, cache lifetime and, where it helps,
 * gzip. A reader made by `folder` yields a record that `sendFile` accepts, or undefined when there
 * is nothing to serve. Buffers of files with hashed names are kept, and the zipped copies hang on
 * those same buffers, so both steps are done once for them.
 */
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

/**
 * Also the list of what may be served: a file whose ending is missing here is treated as absent.
 * Endings are matched in lower case.
 */
const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
export const namesFile = (path: string) => extname(path) in types;
/** These are small already. */
const isCompressed = /^(image\/(?!svg|x-icon)|video|font\/woff)/;

const zip = promisify(gzip);
/**
 * Keyed by the buffer itself, so only a buffer that is sent again profits; an entry can go when
 * its buffer does. Holding the promise lets simultaneous requests share one compression.
 */
const zipped = new WeakMap<Buffer, Promise<Buffer>>();
function zipOnce(bytes: Buffer) {
  const result = zipped.get(bytes) ?? zip(bytes);
  zipped.set(bytes, result);
  return result;
}

export async function sendFile(
  { headers }: IncomingMessage,
  response: ServerResponse,
  file: { type: string; bytes: Buffer; lifetime?: number },
) {
  const { type, bytes, lifetime = 0 } = file;
  const isZipped = !isCompressed.test(type) && /\bgzip\b/.test(String(headers['accept-encoding']));
  const body = isZipped ? await zipOnce(bytes) : bytes;
  response.writeHead(200, {
    'Content-Type': type,
    'Content-Length': body.length,
    'Cache-Control': lifetime ? `public, max-age=${lifetime}` : 'no-cache',
    'X-Content-Type-Options': 'nosniff',
    Vary: 'Accept-Encoding',
    ...(isZipped && { 'Content-Encoding': 'gzip' }),
  });
  response.end(body);
}

const hour = 3600;
const year = 365 * 24 * hour;
/** The build puts a hash of the content into such names, so they never change. */
const hasHash = /[-.][0-9a-f]{20,}\./;

/** Reads files below a folder; nothing for a path that leads out of it or nowhere. */
export function folder(root: string) {
  const lasting = new Map<string, Buffer>();
  return async (path: string) => {
    // `join` resolves any `..` first, then the prefix is compared. The added separator keeps a
    // neighbour such as `dist-old` from passing as part of `dist`.
    const file = join(root, path);
    const type = types[extname(file)];
    if (!type || !file.startsWith(root + sep)) return undefined;
    const bytes = lasting.get(file) ?? (await readFile(file).catch(() => undefined));
    if (!bytes) return undefined;
    const isLasting = hasHash.test(file);
    if (isLasting) lasting.set(file, bytes);
    const isPicture = type.startsWith('image/');
    // In seconds: a hashed name gets a year, `logo.png` an hour, and `index.html` 0, which
    // `sendFile` turns into `no-cache`.
    return { type, bytes, lifetime: isLasting ? year : isPicture ? hour : 0 };
  };
}
