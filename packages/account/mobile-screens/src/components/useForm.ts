import { createContext, useEffect, useState } from 'react';

interface FormField {
  isWrong(): boolean;
  focus(): void;
}

export interface FormCheck {
  /** The customer has tried to go on, so what is wrong shows. */
  isChecked: boolean;
  check(): void;
  fields: Set<FormField>;
}

/** Knows the fields inside it, in their order. */
export const FormContext = createContext<FormCheck | null>(null);

/** The fields of a form, the first wrong one of which gets the focus at each try. */
export function useForm(): FormCheck {
  const [tries, setTries] = useState(0);
  const [fields] = useState(() => new Set<FormField>());
  useEffect(() => {
    if (tries > 0) [...fields].find(field => field.isWrong())?.focus();
  }, [tries, fields]);
  return { isChecked: tries > 0, check: () => setTries(tries + 1), fields };
}
