import type { ComponentRef } from 'react';
import type { ScrollView, TextInput, View } from 'react-native';

export type TextInputRef = ComponentRef<typeof TextInput>;
export type ViewRef = ComponentRef<typeof View>;
export type ScrollViewRef = ComponentRef<typeof ScrollView>;

export interface FieldError {
  /** Tells the kind of error. */
  name: string;
  /** The text shown; an empty one marks the field without a text of its own. */
  message: string;
  /** False keeps an error of the screen's own from showing. */
  visible?: boolean;
}

export interface FieldValidator {
  validationFn: (value: unknown) => boolean;
  error: FieldError;
}

/** What a field publishes to the inputs inside it. */
export interface FormFieldState {
  // biome-ignore lint/suspicious/noExplicitAny: an input knows what kind of value it reports
  value: any;
  /** Reported beside the value: a picker's label, or the record of a checkbox group. */
  other: unknown;
  /** Absent while each input decides for itself. */
  editable?: boolean;
  errors: readonly FieldError[];
  touched: boolean;
  dirty: boolean;
  focus: boolean;
  onValueChange: (value: unknown, other?: unknown) => void;
  onFocusChange: (focus: boolean, value?: unknown) => void;
  onBlur: (value?: unknown) => void;
  /** Answers the keyboard's submit key. */
  onSubmitEditing: (() => void) | null;
  onTextInputRef: (input: TextInputRef | null) => void;
  clearErrors: () => void;
}

/** What a field is told by the screen; it follows every change. */
export interface FieldSettings {
  /** Key in the form's result; dots nest. */
  name?: string;
  initialValue?: unknown;
  /** What somebody else holds, also `undefined`. The field shows this alone; its inputs only report what was touched. */
  value?: unknown;
  editable?: boolean;
  validators?: readonly (FieldValidator | null | undefined | false)[];
  /** Errors that the screen found, such as a postal code without an address. */
  externalErrors?: readonly FieldError[];
  /** Validates at every change, even before the field was left once. */
  validateOnValueChange?: boolean;
  onValueChange?: (value: never, other: never) => void;
  onFocus?: () => void;
  onBlur?: (value: never) => void;
}

/** The fields' values, side values and first errors by name; an empty `error` means that the form is valid. */
// biome-ignore lint/suspicious/noExplicitAny: a form that doesn't name its data gives it as it is
export interface FormSubmitResult<Data = Record<string, any>> {
  data: Data;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  other: Record<string, any>;
  // biome-ignore lint/suspicious/noExplicitAny: nested like the data
  error: Record<string, any>;
}
