import { useEffect, useState } from 'react';
import type { Id } from '../../core/records';
import { useSelector, useStore } from '../../state/hooks';
import writing, { formOf, type Typed } from '../../state/writing';

type TextForm = { [Kind in keyof Typed]: Typed[Kind] extends string ? Kind : never }[keyof Typed];

/** The text of a form, which is still there when the form is opened again, until it's delivered. */
export function useTyped(kind: TextForm, about: Id) {
  const { dispatch } = useStore();
  const form = formOf(kind, about);
  const typed = useSelector((state) => (state.writing.forms[form] as string | undefined) ?? '');
  return [typed, (text: string) => void dispatch(writing.keep(form, text))] as const;
}

/**
 * What a form of several fields had sent in vain when it was last left. It is given back once: who
 * then leaves without sending it gives it up.
 */
export function useUndelivered<Kind extends keyof Typed>(kind: Kind, about?: Id | null) {
  const { dispatch, getState } = useStore();
  const form = formOf(kind, about);
  const [left] = useState(() => getState().writing.forms[form] as Typed[Kind] | undefined);
  useEffect(() => {
    if (left !== undefined) dispatch(writing.forget(form, left));
  }, [dispatch, form, left]);
  return left;
}
