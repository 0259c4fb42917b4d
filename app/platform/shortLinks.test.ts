import { shorten } from './shortLinks';

const long = 'https://yorbel.example/yb/g/123-lamp';
const service = { url: 'https://short.example', appId: 'app', appStoreId: '1' };
const answer =
  (body: object, status = 200) =>
  async () =>
    Response.json(body, { status });

it.each([
  ['the short link', answer({ shortLink: 'https://s.example/a' }), 'https://s.example/a'],
  ['the long one after a refusal', answer({ shortLink: 'https://s.example/a' }, 500), long],
  ['the long one for an answer without a link', answer({}), long],
  ['the long one without a network', () => Promise.reject(new Error('offline')), long],
])('gives %s', async (_name, fetch, link) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(fetch);
  expect(await shorten(long, service)).toBe(link);
});
