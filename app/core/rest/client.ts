import type { UnknownAction } from '@reduxjs/toolkit';
import { connectivity } from '../../platform/connectivity';
import { secrets } from '../../platform/secrets';
import { config } from '../config';
import global from '../global';
import { isRecord } from '../utilities';

/**
 * What every endpoint answers; none ever raises. What somebody else answers, as the log-in page of a
 * public Wi-Fi does, or what lacks the form that was asked for, is a failed call.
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
  /** Another server: it never gets the member's token. */
  server?: { url: string };
}

interface Store {
  getState(): { global: { connected: boolean }; system: { apiEndpoint: string | null } };
  dispatch(action: UnknownAction): unknown;
}

export const STATUS = { UNAUTHORIZED: 401, NOT_FOUND: 404 };

/** Speaks with the back-end for one member, whose token it keeps in the phone's secret storage. */
export function createClient(tokenKey = 'AUTH_TOKEN') {
  let store: Store | undefined;
  let onUnauthorized = () => {};
  let timeout = 50_000;
  let authorization = Promise.resolve('');

  const client = {
    /** Gives it the store and what to do once the back-end refuses the member's token. */
    async connect(newStore: Store, signOut: () => void, milliseconds = timeout) {
      store = newStore;
      onUnauthorized = signOut;
      timeout = milliseconds;
      // Requests wait until the token has been read.
      authorization = secrets.get(tokenKey).then(
        (token) => (token ? `Bearer ${token}` : ''),
        () => '',
      );
      await authorization;
    },
    /** Signs the requests from now on, also after a restart. */
    async setAuthorization(token: string) {
      authorization = Promise.resolve(`Bearer ${token}`);
      await secrets.set(tokenKey, token).catch(() => undefined);
    },
    async removeAuthorization() {
      authorization = Promise.resolve('');
      await secrets.remove(tokenKey).catch(() => undefined);
    },

    async request({ method, path, body, server }: Request): Promise<ApiResponse> {
      const { url } = server ?? { url: store?.getState().system.apiEndpoint || config.api.url };
      const address = `${url.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
      const headers: Record<string, string> = { Accept: 'application/json' };
      if (body !== undefined) headers['Content-Type'] = 'application/json';
      const signed = authorization;
      if (!server) headers.Authorization = await signed;

      const answer = await exchange(address, { method, headers, body }, timeout);
      if (!answer) store?.dispatch(global.disconnect());
      // What is meant for a member who has signed out since reaches nobody.
      const isLeft = !server && signed !== authorization;
      if (!answer || isLeft) {
        const status = isLeft ? STATUS.UNAUTHORIZED : null;
        return { ok: false, problem: 'NO_ANSWER', status, data: null };
      }
      const { status, data, isPage } = answer;
      if (status >= 200 && status < 300 && !isPage) {
        if (store?.getState().global.connected === false) store.dispatch(global.connect());
        return { ok: true, problem: null, status, data };
      }
      if (status === STATUS.NOT_FOUND) probeConnection();
      // Signing out removes the device: refused, that must not sign out again.
      const isMember = !server && !address.includes('/user/device');
      if (status === STATUS.UNAUTHORIZED && isMember) onUnauthorized();
      const problem = status >= 400 && status < 500 ? 'CLIENT_ERROR' : 'SERVER_ERROR';
      return { ok: false, problem, status, data: refusalOf(data) };
    },
  };

  /** A network that lets nothing through may answer "not found" in the back-end's place. */
  async function probeConnection() {
    const isConnected = await connectivity.isConnected().catch(() => true);
    if (!isConnected) store?.dispatch(global.disconnect());
  }
  return client;
}
export type Client = ReturnType<typeof createClient>;
/** The application's. */
export const client = createClient();

/** The answer with its JSON read, or nothing if none came in time. */
async function exchange(address: string, options: RequestInit, timeout: number) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(address, { ...options, signal: controller.signal });
    const text = await response.text();
    return { status: response.status, data: parse(text), isPage: /^\s*</.test(text) };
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

function refusalOf(data: unknown): Refusal | null {
  if (typeof data === 'string') return { message: data };
  return isRecord(data) ? data : null;
}
