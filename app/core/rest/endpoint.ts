import type { Id, Page } from '../records';
import { isRecord } from '../utilities';
import { type ApiResponse, type Client, client, type Request } from './client';

type Call<Argument, Data> = (argument: Argument) => Promise<ApiResponse<Data>>;
type Send<Argument> = (argument: Argument) => unknown;

let current = client;
/**
 * Makes a call through another client than the application's: that is how several members fit into
 * one process.
 */
export function through<Result>(other: Client, call: () => Result) {
  const before = current;
  current = other;
  try {
    return call();
  } finally {
    current = before;
  }
}

/** Sends the whole argument, also what its path names. */
export const whole = (argument: unknown) => argument;
const params = (argument: unknown) => (isRecord(argument) ? argument.params : undefined);

/**
 * A line of the endpoint tables, typed by its argument and its answer:
 *
 *     requestProduct: post<{ productId: Id; params: Bid }, ProductRequest>('/api/product/:productId/request'),
 *
 * The argument, or its fields, fill the path. What is sent besides are its `params`, or all of it
 * where the path names nothing; `send` says otherwise.
 */
const endpoint =
  (method: Request['method'], read?: (body: unknown) => unknown) =>
  <Argument = void, Data = unknown>(
    path: string,
    send: Send<Argument> = path.includes(':') ? params : whole,
    server?: Request['server'],
  ): Call<Argument, Data> =>
  async (argument) => {
    const sendable = encode(method, path, argument, send(argument));
    if (!sendable) return { ok: false, problem: 'CLIENT_ERROR', status: null, data: null };
    const answer = await current.request({ method, ...sendable, server });
    if (!answer.ok) return answer;
    const data = (read ?? anyRecord)(answer.data) as Data | null;
    if (read && !data) return { ...answer, ok: false, problem: 'SERVER_ERROR', data: null };
    return { ...answer, data };
  };

const anyRecord = (body: unknown) => (isRecord(body) ? body : null);
const record = (body: unknown) => (isRecord(body) && body.id !== undefined ? body : null);
const list = (body: unknown) => (Array.isArray(body) ? body : null);
const page = (body: unknown) => {
  const answer = Array.isArray(body) ? { data: body } : body;
  return isRecord(answer) && Array.isArray(answer.data) ? answer : null;
};

export const get = endpoint('GET');
export const post = endpoint('POST');
export const put = endpoint('PUT');
export const del = endpoint('DELETE');
/** For answers that have to bring a record with its id: what brings anything else has failed. */
export const getRecord = endpoint('GET', record);
export const postRecord = endpoint('POST', record);
const putRecord = endpoint('PUT', record);
const delRecord = endpoint('DELETE', record);
export const getList: <Argument, Row>(
  path: string,
  send?: Send<Argument>,
) => Call<Argument, Row[]> = endpoint('GET', list);
/** Also takes a bare list, as a page without `meta`. */
export const getPage: <Argument, Row, More = unknown>(
  path: string,
  send?: Send<Argument>,
) => Call<Argument, Page<Row> & More> = endpoint('GET', page);

/** The same call, whose answer is brought into the form that the application reads. */
export const reading =
  <Argument, Given, Data>(
    call: Call<Argument, Given>,
    read: (answer: Given) => Data,
  ): Call<Argument, Data> =>
  async (argument) => {
    const answer = await call(argument);
    if (!answer.ok) return answer;
    return { ...answer, data: answer.data && read(answer.data) };
  };

/**
 * The calls that answer with records of one kind, each of which is read by `read`:
 *
 *     const request = answering(requestOf);
 *     accept: request.put<Id>('/api/product-request/:id/accept'),
 */
export const answering = <Data extends object>(read: (given: Data) => Data) => {
  const one =
    (call: typeof getRecord) =>
    <Argument = void>(path: string, send?: Send<Argument>) =>
      reading(call<Argument, Data>(path, send), read);
  const getOne = one(getRecord);
  return {
    get: getOne,
    post: one(postRecord),
    put: one(putRecord),
    /** A step that may answer only with what has changed: filled gaps would wipe the rest. */
    change: <Argument = void>(path: string) =>
      reading(putRecord<Argument, Data>(path), (given) => {
        const told = Object.entries(read(given)).filter(([field]) => field in given);
        return Object.fromEntries(told) as Partial<Data>;
      }),
    del: one(delRecord),
    list: <Argument = void>(path: string, send?: Send<Argument>) =>
      reading(getList<Argument, Data>(path, send), (rows) => rows.map((row) => read(row))),
    page: <Argument = void, More = unknown>(path: string, send?: Send<Argument>) =>
      reading(getPage<Argument, Data, More>(path, send), (page) => ({
        ...page,
        data: page.data.map((row) => read(row)),
      })),
    /** One by its id or, as links name it, by the id-slug. */
    getByIdOrSlug(resource: string) {
      const byId = getOne<Id>(`${resource}/:id/show`);
      const bySlug = getOne<Id>(`${resource}/:idSlug`);
      return (idOrSlug: Id, isIdSlug = false) => (isIdSlug ? bySlug : byId)(idOrSlug);
    },
  };
};

/** The arguments of lists that come a page at a time. */
export interface PageQuery {
  page: number;
  perPage: number;
}
export type MemberPageQuery = PageQuery & { userId: Id; search?: string };

function encode(method: Request['method'], path: string, argument: unknown, sent: unknown) {
  try {
    const filled = path.replace(/:(\w+)/g, (_, name) =>
      segment(isRecord(argument) ? argument[name] : argument),
    );
    if (method === 'POST' || method === 'PUT') return { path: filled, body: JSON.stringify(sent) };
    const query = Object.entries(sent ?? {})
      .filter(([, value]) => value !== null && value !== undefined)
      .map((pair) => pair.map(encodeURIComponent).join('='))
      .join('&');
    return { path: query ? `${filled}?${query}` : filled };
  } catch {
    return undefined; // text that no address can hold
  }
}

function segment(value: unknown) {
  const text = String(value ?? '');
  // Dots are resolved even when they are percent-encoded.
  if (/^\.{0,2}$/.test(text)) throw new URIError('The path would change');
  return encodeURIComponent(text).replace(/%3A/g, ':');
}
