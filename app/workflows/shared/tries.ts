import { kept } from '../../core/kept';
import type { Id } from '../../core/records';
import { storage } from '../../platform/storage';

/**
 * Tries to make something whose end nobody could tell, each with what was there before. They outlive
 * a restart, and count for ten minutes: who does the same later means it.
 */
type Tries = Record<string, { before: Id[]; at: number }>;

const all = kept<Tries>(storage, 'TRIES', {});
const minutes = 60_000;

const recent = (held: Tries): Tries =>
  Object.fromEntries(
    Object.entries(held).filter(([, { at }]) => Math.abs(Date.now() - at) < 10 * minutes),
  );
// Without storage they just don't count.
const read = () => all.read().then(recent, (): Tries => ({}));
const change = (make: (held: Tries) => Tries) =>
  all.change((held) => make(recent(held))).catch(() => undefined);

/** A name tells what the member has written: nobody is to read that in the phone's storage. */
function disguise(name: string) {
  let hash = 2166136261;
  for (let i = 0; i < name.length; i++) hash = Math.imul(hash ^ name.charCodeAt(i), 16777619);
  return String(hash);
}

export const tries = {
  find: async (name: string) => (await read())[disguise(name)]?.before,
  keep: (name: string, before: Id[]) =>
    change((held) => ({ ...held, [disguise(name)]: { before, at: Date.now() } })),
  forget: (name: string) => change(({ [disguise(name)]: _done, ...others }) => others),
};
