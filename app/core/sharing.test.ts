import { share } from '../platform/share';
import { shorten } from '../platform/shortLinks';
import { shareInvitation } from './sharing';

jest.mock('../platform/share', () => ({ share: jest.fn(async () => true) }));
jest.mock('../platform/shortLinks', () => ({ shorten: jest.fn(async () => 'https://corto/1') }));

test.each([
  [undefined, /^Te invito a compartir .* aquí https:\/\/corto\/1 o con mi código .* AB12 /],
  [{ name: 'Libros' }, /^Te invito al grupo Libros .* aquí https:\/\/corto\/1 .* AB12 /],
])('an invitation carries the code and a short link that applies it', async (group, message) => {
  // A second touch opens no second sheet.
  const touches = [shareInvitation('AB12', group), shareInvitation('AB12', group)];
  expect(await Promise.all(touches)).toEqual([true, false]);
  expect(jest.mocked(shorten).mock.lastCall?.[0]).toMatch(/\/yb\/invite\/AB12$/);
  expect(share).toHaveBeenLastCalledWith('Yorbel', expect.stringMatching(message));
});
