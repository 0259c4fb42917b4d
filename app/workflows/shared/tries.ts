import type { Id } from '../../core/records';
import { storage } from '../../platform/storage';

/**
 * Tries to make something whose end nobody could tell, each with what was there before. They outlive
 * a restart, and count for ten minutes: who does the same later means it.
 */
type Tries = Record<string, { before: Id[]; at: number }>;

const key = 'TRIES';
const minutes = 60_000;

async function read(): Promise<Tries> {
  const held: Tries = JSON.parse((await storage.get(key)) ?? '{}');
  const isRecent = ({ at }: Tries[string]) => Math.abs(Date.now() - at) < 10 * minutes;
  return Object.fromEntries(Object.entries(held).filter(([, one]) => isRecent(one)));
}

let last = Promise.resolve();
function change(make: (held: Tries) => Tries) {
  last = last
    .then(async () => storage.set(key, JSON.stringify(make(await read()))))
    // Without storage they just don't count.
    .catch(() => undefined);
  return last;
}

export const tries = {
  find: async (name: string) => (await read().catch((): Tries => ({})))[name]?.before,
  keep: (name: string, before: Id[]) =>
    change((held) => ({ ...held, [name]: { before, at: Date.now() } })),
  forget: (name: string) => change(({ [name]: _done, ...others }) => others),
};
