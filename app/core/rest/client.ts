import type { UnknownAction } from '@reduxjs/toolkit';
import { connectivity } from '../../platform/connectivity';
import { secrets } from '../../platform/secrets';
import { config } from '../config';
import global from '../global';

/**
 * What every endpoint answers; none ever raises. An answer can be `ok` and yet bring nothing, as
 * from the log-in page of a public Wi-Fi: `data` is null unless it has the form that was asked for.
 */
export type ApiResponse<Data = unknown> =
  | { ok: true; problem: null; status: number; data: Data | null }
  | {
      ok: false;
      /** A 4xx answer or an argument that can't be sent is a "CLIENT_ERROR". */
      problem: 'CLIENT_ERROR' | 'SERVER_ERROR' | 'NO_ANSWER';
      status: number | null;
      data: Refusal | null;
    };
/** Why the back-end refused, field by field; a text that came alone is the `message`. */
export type Refusal = Record<string, unknown>;

export interface Request {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** With its query. */
  path: string;
  body?: string;
  /** Another server's address: it never gets the member's token. */
  baseUrl?: string;
}

interface Store {
  getState(): { global: { connected: boolean }; system: { apiEndpoint: string | null } };
  dispatch(action: UnknownAction): unknown;
}

export const AUTH_TOKEN = 'AUTH_TOKEN';
const STATUS = { UNAUTHORIZED: 401, NOTFOUND: 404 };

let store: Store | undefined;
let onUnauthorized = () => {};
let timeout = 50_000;
let authorization = Promise.resolve('');

/** Gives the client the store and what to do once the back-end refuses the member's token. */
export function connectClient(newStore: Store, signOut: () => void, milliseconds = timeout) {
  store = newStore;
  onUnauthorized = signOut;
  timeout = milliseconds;
  return setAuthorization();
}

/** Signs the requests from now on with the stored token; they wait until it has been read. */
export async function setAuthorization() {
  authorization = secrets.get(AUTH_TOKEN).then(
    (token) => (token ? `Bearer ${token}` : ''),
    () => '',
  );
  await authorization;
}
export function removeAuthorization() {
  authorization = Promise.resolve('');
}

export async function request({ method, path, body, baseUrl }: Request): Promise<ApiResponse> {
  const base = baseUrl ?? (store?.getState().system.apiEndpoint || config.api.url);
  const address = `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  const headers: Record<string, string> = { Accept: 'application/json' };
  if (body !== undefined) headers['Content-Type'] = 'application/json';
  if (baseUrl === undefined) headers.Authorization = await authorization;

  const answer = await exchange(address, { method, headers, body });
  if (!answer) {
    store?.dispatch(global.disconnect());
    return { ok: false, problem: 'NO_ANSWER', status: null, data: null };
  }
  const { status, data } = answer;
  if (status >= 200 && status < 300) {
    if (store?.getState().global.connected === false) store.dispatch(global.connect());
    return { ok: true, problem: null, status, data };
  }
  if (status === STATUS.NOTFOUND) probeConnection();
  // Signing out removes the device: refused, that must not sign out again.
  const isMember = baseUrl === undefined && !address.includes('/user/device');
  if (status === STATUS.UNAUTHORIZED && isMember) onUnauthorized();
  const problem = status >= 400 && status < 500 ? 'CLIENT_ERROR' : 'SERVER_ERROR';
  return { ok: false, problem, status, data: refusalOf(data) };
}

/** The answer with its JSON read, or nothing if none came in time. */
async function exchange(address: string, options: RequestInit) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(address, { ...options, signal: controller.signal });
    return { status: response.status, data: parse(await response.text()) };
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function refusalOf(data: unknown): Refusal | null {
  if (typeof data === 'string') return { message: data };
  return isRecord(data) ? data : null;
}

/** A network that lets nothing through may answer "not found" in the back-end's place. */
async function probeConnection() {
  const isConnected = await connectivity.isConnected().catch(() => true);
  if (!isConnected) store?.dispatch(global.disconnect());
}
