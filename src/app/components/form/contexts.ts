import { createContext } from 'react';
import type { FormStore } from './FormStore';
import type { FormFieldState } from './formTypes';

/** The field around an input; nothing for an input that stands alone. */
export const FormFieldContext = createContext<FormFieldState | null>(null);

export const FormContext = createContext<FormStore | null>(null);

/** The visible label around an input, which is its name for screen readers too. */
export const FieldLabelContext = createContext<string | undefined>(undefined);
