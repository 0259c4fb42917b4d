import { isRecord } from './utilities';

/**
 * The new value, but for each part of it that equals what is held, the held one: so only what has
 * changed is drawn again after a reload. Rows of a list are found by their ids.
 */
export function keepEqual<Value>(held: Value, value: Value): Value;
export function keepEqual(held: unknown, value: unknown) {
  if (Array.isArray(held) && Array.isArray(value)) {
    const rows = new Map(held.map((row, at) => [idOf(row) ?? at, row]));
    return heldIfEqual(
      held,
      value.map((row, at) => keepEqual(rows.get(idOf(row) ?? at), row)),
    );
  }
  if (!isRecord(held) || !isRecord(value)) return value;
  const parts = Object.entries(value).map(([key, part]) => [key, keepEqual(held[key], part)]);
  return heldIfEqual(held, Object.fromEntries(parts));
}

const idOf = (row: unknown) => (isRecord(row) ? row.id : undefined);

function heldIfEqual(held: object, value: object) {
  const parts = new Map(Object.entries(held));
  const entries = Object.entries(value);
  const isKept = ([key, part]: [string, unknown]) => parts.has(key) && parts.get(key) === part;
  return entries.length === parts.size && entries.every(isKept) ? held : value;
}
