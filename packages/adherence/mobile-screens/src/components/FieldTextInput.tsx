import { Field, type FieldProps } from '@zq-bc/ports';

interface FieldTextInputProps extends Omit<FieldProps, 'leadingIcon' | 'error'> {
  /** An icon before the text. */
  start?: string;
  danger?: boolean;
}

/** Asks for a text. */
export const FieldTextInput = ({ start, danger, ...field }: FieldTextInputProps) => (
  <Field leadingIcon={start} error={danger ?? Boolean(field.problem)} {...field} />
);
