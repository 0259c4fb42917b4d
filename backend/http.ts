import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Member, State } from './state';

/** Ends a handler with an answer other than 200. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {
    super(`Refused with ${status}`);
  }
}
export function refuse(status: number, body: object = {}): never {
  throw new Refusal(status, body);
}

export type Fields = Record<string, unknown>;

/** What a handler gets of a call that needs no signed-in member. */
export interface Visit {
  state: State;
  /** The named parts of the path. */
  params: Record<string, string>;
  query: Record<string, string>;
  body: Fields;
  /** The whole address of one of this server's paths, as the caller reaches it. */
  address: (path: string) => string;
  /** Where the application runs that calls. */
  caller: string;
}
/** The call of a signed-in member. */
export interface Call extends Visit {
  me: Member;
}
/** By method and path. `undefined` is answered with an empty record, `null` with nothing (204). */
export type Routes<Kind extends Visit = Call> = Record<string, (call: Kind) => unknown>;

export interface Route {
  method: string;
  pattern: RegExp;
  handle: (call: Call) => unknown;
  isOpen: boolean;
}
/** Fixed parts of a path go before named ones: `/user/groups` before `/user/:id`. */
export function compileRoutes(routes: Routes, isOpen: boolean): [path: string, route: Route][] {
  return Object.entries(routes).map(([line, handle]) => {
    const [method = '', path = ''] = line.split(' ');
    const pattern = new RegExp(`^${path.replace(/:(\w+)/g, '(?<$1>[^/]+)')}/?$`);
    return [path.replaceAll(':', '~'), { method, pattern, handle, isOpen }];
  });
}

const largestBody = 30 * 1024 * 1024;

export async function readBody(request: IncomingMessage): Promise<Fields> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request) {
    size += chunk.length;
    if (size > largestBody) refuse(413);
    chunks.push(chunk);
  }
  if (!size) return {};
  try {
    const body = JSON.parse(Buffer.concat(chunks).toString()) ?? {};
    if (typeof body === 'object' && !Array.isArray(body)) return body;
  } catch {}
  return refuse(400, { error: 'invalid_json', message: 'El cuerpo no es un objeto JSON.' });
}

export function sendJson(response: ServerResponse, status: number, body?: unknown) {
  const text = body == null ? '' : JSON.stringify(body);
  response.writeHead(status, {
    'Content-Type': 'application/json; charset=utf-8',
    'Cache-Control': 'no-store',
  });
  response.end(text);
}

// Readers of what callers send, which may be anything.

export const textOf = (value: unknown, longest = 5000) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).slice(0, longest) : '';
/** Without capitals and accents, to compare texts and to make addresses. */
export const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');
export const isOn = (value: unknown) => value === true || value === 'true';
export const numberOf = (value: unknown, otherwise = 0) => {
  const number = textOf(value) === '' ? Number.NaN : Number(value);
  return Number.isFinite(number) ? number : otherwise;
};
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
export const fieldsOf = (value: unknown): Fields =>
  value && typeof value === 'object' ? (value as Fields) : {};

/** The rows of the page that the query asks for. */
export function pageOf<Row>(rows: Row[], query: Visit['query'], usual = 20): Row[] {
  const size = Math.max(1, numberOf(query.perPage, usual));
  const page = Math.max(1, numberOf(query.page, 1));
  return rows.slice((page - 1) * size, page * size);
}
export function metaOf(total: number, query: Visit['query'], usual = 20) {
  const per_page = Math.max(1, numberOf(query.perPage, usual));
  return {
    current_page: Math.max(1, numberOf(query.page, 1)),
    last_page: Math.max(1, Math.ceil(total / per_page)),
    per_page,
    total,
  };
}
