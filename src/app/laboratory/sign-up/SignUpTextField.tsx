import { InputLabelOverField } from '~/app/components/field-label';
import { type FieldValidator, Form } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { TextField, type TextFieldProps } from '~/app/components/text-field';

interface SignUpTextFieldProps extends Omit<TextFieldProps, 'value' | 'onValueChange'> {
  name: string;
  label: string;
  value?: string | null;
  validators?: FieldValidator[];
  onChange?: (text: string) => void;
}

/** One line of the sign-up form. */
export function SignUpTextField({
  name,
  label,
  value,
  validators,
  editable,
  onChange,
  ...input
}: SignUpTextFieldProps) {
  return (
    <>
      <Form.Field
        name={name}
        initialValue={value ?? ''}
        validators={validators}
        editable={editable}
        onValueChange={onChange}
      >
        <InputLabelOverField label={label}>
          <TextField {...input} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator small />
    </>
  );
}
