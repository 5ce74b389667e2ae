import { useRef, useState } from 'react';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { PasswordField } from '~/app/components/text-field';
import { addTestId } from '~/app/core/format';
import { Localized, PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '~/app/core/texts';

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

interface ChangePasswordFormProps {
  loading: boolean;
  onSubmit: (change: PasswordChange) => void;
}

const lengthRules = ({ min, max }: { min: string; max: string }) => [
  Validators.MaxLength(PASSOWRD_MAX_LENGTH, max),
  Validators.MinLength(PASSOWRD_MIN_LENGTH, min),
];

/** Asks for the current password and, twice, for the new one. */
export function ChangePasswordForm({ loading, onSubmit }: ChangePasswordFormProps) {
  const form = useRef<FormHandle>(null);
  const [newPassword, setNewPassword] = useState('');
  const { passwordOld, passwordNew } = Localized.strings.form;
  const ids = Localized.strings.automationTestId.changePassword;

  const submit = ({ data, error }: FormSubmitResult<PasswordChange>) => {
    if (!loading && Object.keys(error).length === 0) onSubmit(data);
  };
  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Field
        name="oldPassword"
        editable={!loading}
        validators={[...lengthRules(passwordOld), Validators.Required(passwordOld.required)]}
      >
        <InputLabelOverField label={passwordOld.label}>
          <PasswordField
            placeholder={passwordOld.placeholder}
            maxLength={PASSOWRD_MAX_LENGTH}
            {...addTestId(ids.currentPasswordField)}
          />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator />
      <Form.Field
        name="newPassword"
        editable={!loading}
        validationPlaceholder={passwordNew.min}
        onValueChange={setNewPassword}
        validators={[...lengthRules(passwordNew), Validators.Required(passwordNew.required)]}
      >
        <InputLabelOverField label={passwordNew.label}>
          <PasswordField placeholder={passwordNew.placeholder} isNew {...addTestId(ids.newPasswordField)} />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator />
      <Form.Field
        name="confirmPassword"
        editable={!loading}
        validators={[
          Validators.Required(passwordNew.repeatPassword),
          Validators.EqualsValue(newPassword, passwordNew.repeatPassword),
        ]}
      >
        <InputLabelOverField label={passwordNew.confirm}>
          <PasswordField
            placeholder={passwordNew.placeholder}
            isNew
            onSubmitEditing={() => form.current?.submit()}
            {...addTestId(ids.confirmNewPasswordField)}
          />
        </InputLabelOverField>
      </Form.Field>
      <VSeparator />
      <Form.Submit>
        <Button.Primary
          expanded
          text={Localized.strings.general.save}
          loading={loading}
          {...addTestId(ids.buttonSave)}
        />
      </Form.Submit>
    </Form>
  );
}
