import type { storage } from '../platform/storage';

/**
 * A record that the phone keeps over a restart, in its `storage` or among its `secrets`. Changes wait
 * for each other, lest one undoes another.
 */
export function kept<Held>(place: Pick<typeof storage, 'get' | 'set'>, key: string, none: Held) {
  const read = async (): Promise<Held> => {
    const text = await place.get(key);
    return text === null ? none : JSON.parse(text);
  };
  let last: Promise<unknown> = Promise.resolve();
  return {
    read,
    change(make: (held: Held) => Held) {
      const end = last.then(async () => place.set(key, JSON.stringify(make(await read()))));
      last = end.catch(() => undefined);
      return end;
    },
  };
}
