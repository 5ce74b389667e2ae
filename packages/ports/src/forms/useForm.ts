import type { MaskRules } from '@zq-bc/design-system';
import { createContext, useEffect, useState } from 'react';

export interface FormField {
  isWrong(): boolean;
  focus(): void;
}

interface FormScope {
  /** Those that can be typed into, in their order. */
  fields: Set<FormField>;
  /** What the keyboard's submit key does in the last one. */
  onSubmit?: () => void;
}

export const FormContext = createContext<FormScope | null>(null);

/** The names of the values that are typed. */
type TextName<Values> = { [Name in keyof Values]: Values[Name] extends string ? Name : never }[keyof Values];

/** What is wrong with each value. */
export type Problems<Values> = { [Name in keyof Values]?: string | false };

export interface Form<Values> extends Pick<FormScope, 'fields'> {
  values: Values;
  change(values: Partial<Values>): void;
  /** Makes a `Field` the one of this value. */
  field(
    name: TextName<Values>,
    mask?: MaskRules,
  ): { value: string; mask?: MaskRules; problem?: string | false; onChangeText: (text: string) => void };
  /** Whether nothing is wrong. From now on what is shows, and the first wrong field gets the focus. */
  check(): boolean;
}

/** The values of a form, and what is wrong with them once the customer has tried to go on. */
export function useForm<Values extends object>(
  first: Values | (() => Values),
  findProblems: (values: Values) => Problems<Values> = () => ({}),
): Form<Values> {
  const [values, setValues] = useState(first);
  const [tries, setTries] = useState(0);
  const [fields] = useState(() => new Set<FormField>());
  useEffect(() => {
    if (tries > 0) [...fields].find(field => field.isWrong())?.focus();
  }, [tries, fields]);

  const problems = findProblems(values);
  const change = (next: Partial<Values>) => setValues(before => ({ ...before, ...next }));
  return {
    fields,
    values,
    change,
    field: (name, mask) => ({
      mask,
      value: values[name] as string,
      problem: tries > 0 && problems[name],
      onChangeText: text => change({ [name]: text } as Partial<Values>),
    }),
    check() {
      setTries(tries + 1);
      return !Object.values(problems).some(Boolean);
    },
  };
}
