export {
  ChoiceContext,
  type FieldFrame,
  FieldFrameContext,
  FieldLabelContext,
  FieldNoteContext,
  FormContext,
  FormFieldContext,
} from './contexts';
export type { FieldStore } from './FieldStore';
export { Form, type FormHandle } from './Form';
export { FormField, type FormFieldProps } from './FormField';
export type { FieldError, FieldValidator, FormFieldState, FormSubmitResult } from './formTypes';
export { KeptFields } from './KeptFields';
export { Validators } from './Validators';
