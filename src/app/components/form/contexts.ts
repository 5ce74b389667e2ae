import { createContext } from 'react';
import type { FormStore } from './FormStore';
import type { FormFieldState } from './formTypes';

/** The field around an input; nothing for an input that stands alone. */
export const FormFieldContext = createContext<FormFieldState | null>(null);

export const FormContext = createContext<FormStore | null>(null);

/** The visible label around an input, which is its name for screen readers too. */
export const FieldLabelContext = createContext<string | undefined>(undefined);

/** The text under an input: its error, else its hint. Screen readers read it together with the input. */
export const FieldNoteContext = createContext<{ id: string; text?: string }>({ id: '' });

/** Told by the options of a choice, which together are a group with the field's name. */
export const ChoiceContext = createContext(() => {});

/** What the label asks of the frame on which it stands. */
export interface FieldFrame {
  /** Shows a field that was left without errors as a success. */
  successValidation?: boolean;
  infoValidation?: boolean;
  slim?: boolean;
}

export const FieldFrameContext = createContext<FieldFrame>({});
