import { useRef, useState } from 'react';
import type { Rule } from '../../core/validation';

type Texts<Name extends string> = Record<Name, string>;

/**
 * What the fields of a form hold, and what is wrong with them by the rules of each:
 *
 *     const { field, submit } = useForm({ email: [requiredRule, emailRule] }, ({ email }) => …);
 *     <Input label={…} {...field('email')} />
 *
 * A field says what is wrong once the member has left it or has tried to send the form, which only
 * goes out without a fault. The return key leads to the next field, and sends from the last one.
 */
export function useForm<Name extends string>(
  rules: Record<Name, Rule[]>,
  send: (texts: Texts<Name>) => unknown,
  initial: Partial<Texts<Name>> = {},
) {
  const names = Object.keys(rules) as Name[];
  const [texts, setTexts] = useState(
    () => Object.fromEntries(names.map((name) => [name, initial[name] ?? ''])) as Texts<Name>,
  );
  const [touched, setTouched] = useState<Name[]>([]);
  const inputs = useRef<{ [name: string]: { focus: () => void } | null }>({});

  const faultOf = (name: Name) =>
    rules[name].map((rule) => rule(texts[name])).find((fault) => fault !== undefined);

  function submit() {
    setTouched(names);
    const wrong = names.find(faultOf);
    if (wrong) inputs.current[wrong]?.focus();
    else send(texts);
  }

  const field = (name: Name) => ({
    ref(input: { focus: () => void } | null) {
      inputs.current[name] = input;
    },
    value: texts[name],
    error: touched.includes(name) ? faultOf(name) : undefined,
    onChangeText: (text: string) => setTexts((others) => ({ ...others, [name]: text })),
    onBlur: () => setTouched((others) => [...others, name]),
    onSubmit() {
      const next = names[names.indexOf(name) + 1];
      if (next) inputs.current[next]?.focus();
      else submit();
    },
  });
  return { texts, field, submit };
}
