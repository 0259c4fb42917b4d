import { type ParamsOf, type TextKey, trans } from './trans';

type GroupWith<Part extends string, Key = TextKey> = Key extends `${infer Group}.${Part}`
  ? Group
  : never;

/** The title and the text of a dialog, which stand together in the catalogue. */
export function titled<Group extends GroupWith<'title'> & GroupWith<'text'>>(
  group: Group,
  ...[params]: ParamsOf<`${Group}.title` | `${Group}.text`>
) {
  const part = (name: string) => trans(`${group}.${name}` as TextKey, params);
  return { title: part('title'), text: part('text') };
}
