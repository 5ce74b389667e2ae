import { TextField, type TextFieldProps } from '@zq-bc/design-system';

interface FieldProps extends TextFieldProps {
  /** What is wrong with the value, once the customer has been told to look. */
  problem?: string | false;
}

export const Field = ({ problem, ...props }: FieldProps) => (
  <TextField fullWidth error={Boolean(problem)} errorMessage={problem || undefined} {...props} />
);
