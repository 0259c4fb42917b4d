import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import * as system from '../core/system';
import { bindings } from './bindings';

interface Slice {
  default: Record<string, { type: string }>;
  handlers: Record<string, unknown>;
}
const folder = join(__dirname, '../state');
const slices: Slice[] = readdirSync(folder)
  .filter((file) => /^\w+\.ts$/.test(file))
  .map((file) => require(join(folder, file)))
  .filter((module) => module.handlers && module.default)
  .concat(system);

/** Nobody sends these. */
const unanswered = [
  'ADDRESS_EDIT',
  'AUTH_SIGNUP_SOCIAL_CONFIRMATION',
  'AUTH_VALIDATE_EMAIL',
  'CHAT_CLEAN_INSTANCE',
  'INVITATION_REQUEST',
  'MY_FAVORITES_FETCH_GIFTS',
  'MY_FAVORITES_FETCH_WISHES',
  'MY_PROFILE_SET_CONFIRMATION_CODE',
  'NAVIGATION_INVITE',
  'PRODUCTS_CANCEL_REQUEST',
  'REQUESTSV2_DELETE_REQUEST',
  'REQUESTSV2_SET_TOAST_VISIBILITY',
  'REQUESTS_DELETE_REQUEST',
];

test('every command has its worker, and only one', () => {
  const bound = bindings.map(({ type }) => type);
  const answered = new Set([...bound, ...slices.flatMap(({ handlers }) => Object.keys(handlers))]);
  const actions = slices.flatMap((slice) => Object.values(slice.default).map(({ type }) => type));
  // A list may have no further pages.
  const missing = actions.filter((type) => !answered.has(type) && !type.endsWith('_LOAD_MORE'));
  expect(missing.sort()).toEqual(unanswered);
  expect(bound).toEqual([...new Set(bound)]);
});
