/*
 * Answers HTTP requests from a sample state held in memory, so handlers, uploads and short links
 * share whatever earlier calls changed. Each request goes through fixed stages: preflight, test
 * controls, a planned disturbance, short links, the API, and last the files and pages. A stage
 * that answers ends the request, while a refusal thrown at any depth travels up to the single
 * catch in the server callback. The address stays empty until listening has begun.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join, resolve } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { folder, namesFile, sendFile } from './files';
import {
  type Call,
  compileRoutes,
  type Fields,
  Refusal,
  type Routes,
  readBody,
  refuse,
  sendJson,
} from './http';
import { accountRoutes } from './routes/account';
import { exchangeRoutes } from './routes/exchanges';
import { friendRoutes } from './routes/friends';
import { groupRoutes } from './routes/groups';
import { homeRoutes } from './routes/home';
import { itemRoutes } from './routes/items';
import { memberItemRoutes } from './routes/memberItems';
import { memberRoutes } from './routes/members';
import { paymentRoutes } from './routes/payments';
import { memberOfToken, signInRoutes } from './routes/signIn';
import { deviceRoutes, openRoutes } from './routes/system';
import { uploadRoutes } from './routes/uploads';
import { cancelUnanswered } from './rules/exchange';
import { neighbourhood } from './sample/neighbourhood';
import { sparse } from './sparse';
import { Switches } from './switches';
import { websitePage } from './website';

const signedIn: Routes = {
  ...accountRoutes,
  ...deviceRoutes,
  ...exchangeRoutes,
  ...friendRoutes,
  ...groupRoutes,
  ...homeRoutes,
  ...itemRoutes,
  ...memberItemRoutes,
  ...memberRoutes,
  ...paymentRoutes,
  ...uploadRoutes,
};
/**
 * Two passes, because the second argument marks which routes do without a member. The lookup takes
 * the first fitting route, so this order decides: `:` has become `~`, which sorts after letters,
 * digits and `/`, putting `/user/groups` ahead of `/user/~id`.
 */
const routes = [
  ...compileRoutes({ ...signInRoutes, ...openRoutes } as Routes, true),
  ...compileRoutes(signedIn, false),
]
  .sort(([one], [other]) => (one < other ? -1 : 1))
  .map(([, route]) => route);

const anyOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': 'authorization, content-type',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Max-Age': '86400',
};

/**
 * Malformed escapes such as `%E0%A4%A` make `decodeURIComponent` throw; here that becomes a 400
 * instead of ending as a 500.
 */
function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return refuse(400);
  }
}

/** A browser asks again by itself, unless the answer has already begun when the line breaks. */
function breakOff(response: ServerResponse) {
  // Two bytes are promised and one is sent, so the client can tell that the answer was cut off.
  // Destroying waits for the write callback, or the headers might never leave.
  response.writeHead(200, { 'Content-Length': 2 });
  response.write('{', () => response.destroy());
}

const pictures = folder(join(__dirname, 'pictures'));
/**
 * `resolve` makes the root absolute and normal, which the prefix check in `folder` relies on: a
 * root like `./dist` would never match the joined path.
 */
const webBuild = folder(resolve(process.env.WEB_BUILD ?? join(__dirname, '..', 'dist')));
const brand = folder(join(__dirname, '..', 'app', 'assets', 'brand'));

/** The local back-end with a neighbourhood of its own, on a free port unless one is named. */
export function createBackend(port = 0) {
  // Reassigned by a reset, so read it afresh for each request rather than keeping a copy outside.
  let state = neighbourhood();
  const switches = new Switches();

  // Reached by POST on the exact path, ahead of planned disturbances, so a test can still steer
  // while one is waiting. A control that returns nothing is answered with `{}`.
  const controls: Record<string, (body: Fields) => unknown> = {
    '/_test/next': (body) => switches.plan(body),
    '/_test/unused': switches.unusedPaths,
    '/_test/service': (body) => void Object.assign(state.service, body),
    '/_test/reset': () => {
      state = neighbourhood();
      switches.clear();
    },
  };

  async function callApi(request: IncomingMessage, path: string, query: Call['query']) {
    const { method = 'GET', headers } = request;
    const fitting = routes.filter(({ pattern }) => pattern.test(path));
    const route = fitting.find((one) => one.method === method);
    // 405 when the path fits some route under another method, 404 when it fits none.
    if (!route) return refuse(fitting.length ? 405 : 404, { message: `No ${method} ${path}` });
    const named = Object.entries(route.pattern.exec(path)?.groups ?? {});
    const address = (local: string) => `http://${headers.host}${local}`;
    // Parts are decoded after matching, so `/user/a%2Fb` still fits `/user/:id` and gives `a/b`.
    // The body is read before the token is looked at: broken JSON gets its 400 even from a caller
    // who isn't signed in.
    const visit = {
      state,
      query,
      params: Object.fromEntries(named.map(([name, value]) => [name, decode(value)])),
      body: await readBody(request),
      address,
      caller: headers.origin ?? address(''),
    };
    cancelUnanswered(state);
    // Open handlers are typed to do without a member.
    const me = route.isOpen ? undefined : memberOfToken(state, headers.authorization);
    return route.handle({ ...visit, me } as Call);
  }

  /** Pictures, pages of the website and the application itself. */
  async function findFile(path: string, query: Fields, isSent: boolean) {
    const page = (text: string) => ({ type: 'text/html; charset=utf-8', bytes: Buffer.from(text) });
    // The leading slash yields an empty first piece, which is skipped: `/web/a/b` gives `web` and
    // `a/b`.
    const [, top, ...rest] = decode(path).split('/');
    const name = rest.join('/');
    if (top === 'uploads') return state.uploads.get(/^\w*/.exec(name)?.[0] ?? '');
    if (top === 'pictures') {
      // Thumbnails are served from the full picture: `cat-thumb.jpg` tries `cat.jpg`, then
      // `cat.png`.
      const picture = (ending: string) => pictures(name.replace('-thumb.jpg', ending));
      return (await picture('.jpg')) ?? picture('.png');
    }
    if (top === 'web') {
      if (name === 'assets/wordmark.svg') return brand('wordmark.svg');
      if (name === 'assets/img/face3.png') return pictures('avatar.png');
      const text = websitePage(name, query, isSent);
      return text === undefined ? undefined : page(text);
    }
    // A missing file with a known ending must end as 404. Any other path gets the index page, so
    // that the application can route it by itself.
    if (namesFile(path)) return webBuild(path);
    return (
      (await webBuild('index.html')) ??
      page('<p>Build the application first: <code>npm run build web</code></p>')
    );
  }

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const { method = 'GET', url = '/' } = request;
    const [path = '/', search = ''] = url.split('?', 2);
    // When a name is repeated the last value wins: `a=1&a=2` gives `2`.
    const query = Object.fromEntries(new URLSearchParams(search));
    // Set before anything can answer, so refusals and errors carry these headers too.
    for (const [name, value] of Object.entries(anyOrigin)) response.setHeader(name, value);
    if (method === 'OPTIONS') return sendJson(response, 204);
    const control = method === 'POST' && controls[path];
    if (control) {
      return sendJson(response, 200, control(await readBody(request)) ?? {});
    }

    const planned = switches.take(method, path);
    if (planned) {
      // With `isDone` the handler's changes remain although its result is dropped. If it refuses,
      // that refusal goes out at once, without the delay.
      if (planned.isDone) await callApi(request, path, query);
      await wait(planned.delay, undefined, { ref: false });
      // Status 0 breaks the line, any other status is sent as planned, and without one the request
      // merely arrives late and goes on below.
      if (planned.status === 0) return breakOff(response);
      if (planned.status) return sendJson(response, planned.status, planned.body);
    }

    const link = state.shortLinks.get(path.replace('/short-links/', ''));
    if (link) return response.writeHead(302, { Location: link }).end();
    if (/^\/(api|oauth|status-server|short-links)(\/|$)/.test(path)) {
      const whole = await callApi(request, path, query);
      const result = state.service.isSparse && whole ? sparse(whole) : whole;
      return sendJson(response, result === null ? 204 : 200, result === undefined ? {} : result);
    }
    const file = (await findFile(path, query, method === 'POST')) ?? refuse(404);
    return sendFile(request, response, file);
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      // Once headers are out no second status can be sent; cutting the connection is all that is
      // left.
      if (response.headersSent) return response.destroy();
      if (error instanceof Refusal) return sendJson(response, error.status, error.body);
      console.error(request.method, request.url?.split('?')[0], error);
      return sendJson(response, 500, { message: 'Server Error' });
    });
  });

  return {
    url: '',
    /** Gives the address. */
    async listen(): Promise<string> {
      // Port 0 lets the system choose, so the real port is known only after `listening`. `once`
      // rejects on an `error` event, such as a port already taken.
      server.listen(port, '127.0.0.1');
      await once(server, 'listening');
      this.url = `http://localhost:${(server.address() as AddressInfo).port}`;
      return this.url;
    },
    async close() {
      // Idle keep-alive connections would otherwise hold up the `close` event awaited below.
      server.closeAllConnections();
      server.close();
      await once(server, 'close');
    },
  };
}
