import { createContext, useEffect, useState } from 'react';

export interface FormField {
  isWrong(): boolean;
  focus(): void;
}

export interface FormCheck {
  /** The customer has tried to go on, so what is wrong shows. */
  isChecked: boolean;
  check(): void;
  fields: Set<FormField>;
}

interface FormScope {
  /** Those that can be typed into, in their order. */
  fields: Set<FormField>;
  /** What the keyboard's submit key does in the last one. */
  onSubmit?: () => void;
}

export const FormContext = createContext<FormScope | null>(null);

/** The fields of a form, the first wrong one of which gets the focus at each try. */
export function useForm(): FormCheck {
  const [tries, setTries] = useState(0);
  const [fields] = useState(() => new Set<FormField>());
  useEffect(() => {
    if (tries > 0) [...fields].find(field => field.isWrong())?.focus();
  }, [tries, fields]);
  return { isChecked: tries > 0, check: () => setTries(tries + 1), fields };
}
