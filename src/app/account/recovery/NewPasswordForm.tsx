import { useRef, useState } from 'react';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { PasswordField } from '~/app/components/text-field';
import { Localized, PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '~/app/core/texts';
import { recoveryEvents } from './recoveryEvents';

interface NewPasswordFormProps {
  sendNewPassword: (password: string) => void;
  loading: boolean;
}

/** Takes a new password, twice. */
export function NewPasswordForm({ sendNewPassword, loading }: NewPasswordFormProps) {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const form = useRef<FormHandle>(null);
  const { form: texts, forgotPassword } = Localized.strings;
  const page = forgotPassword.newPasswordPage;
  const isReady = password.length >= PASSOWRD_MIN_LENGTH && password === confirmation;

  const submit = ({ data, error }: FormSubmitResult<{ password: string }>) => {
    if (loading || Object.keys(error).length > 0) return;
    recoveryEvents.newPasswordTyped();
    sendNewPassword(data.password);
  };
  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Field
        name="password"
        validationPlaceholder={page.passwordLength}
        onValueChange={setPassword}
        validators={[
          Validators.MaxLength(PASSOWRD_MAX_LENGTH, page.passwordLength),
          Validators.MinLength(PASSOWRD_MIN_LENGTH, page.passwordLength),
          Validators.Required(texts.password.required),
        ]}
      >
        <InputLabelOverField label={page.newPasswordInputText}>
          <PasswordField isNew />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field
        name="confirmPassword"
        onValueChange={setConfirmation}
        validators={[
          Validators.Required(texts.password.repeatPassword),
          Validators.EqualsValue(password, page.passwordNoMatchError),
        ]}
      >
        <InputLabelOverField label={page.confirmPasswordInputText}>
          <PasswordField isNew onSubmitEditing={() => form.current?.submit()} />
        </InputLabelOverField>
      </Form.Field>
      <Form.Submit>
        <Button.NewPassword expanded text={page.buttonText} loading={loading} disabled={!isReady} />
      </Form.Submit>
    </Form>
  );
}
