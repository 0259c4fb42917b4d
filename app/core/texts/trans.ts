import texts from './texts';

type Texts = typeof texts;
type Plural = { one: string; other: string };

type KeysOf<Group> = {
  [Key in keyof Group & string]: Group[Key] extends string | readonly unknown[] | Plural
    ? Key
    : `${Key}.${KeysOf<Group[Key]>}`;
}[keyof Group & string];
type ListKey = 'levels' | 'karma.generosityModal.levels' | 'karma.respectModal.levels';
/** The keys that give one text. */
export type TextKey = Exclude<KeysOf<Texts>, ListKey>;

type At<Group, Path> = Path extends `${infer Key extends keyof Group & string}.${infer Rest}`
  ? At<Group[Key], Rest>
  : Path extends keyof Group
    ? Group[Path]
    : never;

type Params = Record<string, string | number>;
type NamesIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;
type NamesOf<Entry> = Entry extends Plural ? 'count' | NamesIn<Entry[keyof Entry]> : NamesIn<Entry>;
/** Nothing is known of a key that may be any of them. */
type NeededBy<Key> = TextKey extends Key ? never : NamesOf<At<Texts, Key>>;
type Args<Names extends string> = [Names] extends [never]
  ? [params?: Params]
  : [params: Record<Names, string | number> & Params];
/** The parameters that the texts of a key need. */
export type ParamsOf<Key> = Args<NeededBy<Key>>;

function formFor(count: unknown, { zero, one, other }: Plural & { zero?: string }) {
  if (count === 0) return zero ?? other;
  return count === 1 ? one : other;
}

/**
 * The text of a key, with its `{{name}}` places filled and its form chosen by `count`:
 *
 *     trans('date.minutes', { count: 7 })
 *
 * Three keys give lists. A key that comes from outside and names no text is given back.
 */
export function trans<Key extends TextKey | ListKey>(
  key: Key,
  ...params: ParamsOf<Key>
): Key extends ListKey ? At<Texts, Key> : string;
export function trans(key: string, params: Params = {}): unknown {
  const entry = key
    .split('.')
    .reduce<unknown>((group, name) => (group as Record<string, unknown>)?.[name], texts);
  if (Array.isArray(entry)) return entry;
  const text = entry instanceof Object ? formFor(params.count, entry as Plural) : entry;
  if (typeof text !== 'string') return key;
  return text.replace(/{{(\w+)}}/g, (place, name) => String(params[name] ?? place));
}
