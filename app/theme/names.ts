/** The words that are no names; a word known only when the application runs counts as one. */
type Unknown<S extends string, Name extends string> = S extends `${infer Head} ${infer Tail}`
  ? Unknown<Head, Name> | Unknown<Tail, Name>
  : string extends S
    ? never
    : S extends Name | ''
      ? never
      : S;

/** A string of style names; one that is misspelt fails to compile and is named in the message. */
export type Names<S extends string, Name extends string> = [Unknown<S, Name>] extends [never]
  ? S
  : `no style named ${Unknown<S, Name>}`;

type Values = { [key: string]: unknown };
const isGroup = (value: unknown): value is Values => value?.constructor === Object;

/** Lays a look over another, property by property, also within the parts of a component. */
function cover(under: Values, over: Values): Values {
  const look = { ...under };
  for (const [key, value] of Object.entries(over)) {
    const covered = look[key];
    look[key] = isGroup(value) && isGroup(covered) ? cover(covered, value) : value;
  }
  return look;
}

/**
 * Reads strings of style names. `_base` is part of every look, a later name wins over an earlier
 * one property by property, and a name that the table lacks adds nothing. Each string is worked
 * out and registered once.
 */
export function vocabulary<Look extends object>(
  table: { _base: Look; [name: string]: Partial<Look> },
  register = (look: Look) => look,
) {
  const known = new Map<string, Look>();
  return (names = ''): Look => {
    let look = known.get(names);
    if (!look) {
      const named = ['_base', ...names.split(' ')].filter((name) => Object.hasOwn(table, name));
      look = register(named.map((name) => table[name] as Values).reduce(cover) as Look);
      known.set(names, look);
    }
    return look;
  };
}

/** A component's own names and, after them, those that it was given. */
export const addNames = (own: string, given = ''): string => `${own} ${given}`;
