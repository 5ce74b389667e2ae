import { useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { IconTextField, PasswordField, TextField } from '~/app/components/text-field';
import { Body, Link } from '~/app/components/typography';
import { Localized, PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '~/app/core/texts';

export interface SignUpData {
  email: string;
  cpf: string;
  name: string;
  phoneMobile: string;
  /** "DD/MM/YYYY" */
  birthdate: string;
  password: string;
  subscriber: false;
}

interface SignUpFormProps {
  initialData?: { cpf?: string };
  loading?: boolean;
  onSubmit: (data: SignUpData) => void;
  onTerms: () => void;
}

/** The fields that are plain texts, in their order. */
function textFields() {
  const { name, cpf, email, phoneMobile, birthdate } = Localized.strings.form;
  const { Required, HasTwoWords, Name, Cpf, IsEmail, IsPhone, Birthdate } = Validators;
  const autoComplete = (value: TextInputProps['autoComplete']) => ({ autoComplete: value });
  return [
    {
      field: 'name',
      ...name,
      input: autoComplete('name'),
      validators: [Required(name.required), HasTwoWords(name.pattern), Name(name.forbiddenCharacters)],
    },
    {
      field: 'cpf',
      ...cpf,
      input: { type: TextField.Type.CPF },
      validators: [Required(cpf.required), Cpf(cpf.pattern)],
    },
    {
      field: 'email',
      ...email,
      input: { type: TextField.Type.Email, autoCapitalize: 'none' as const },
      validators: [Required(email.required), IsEmail(email.pattern)],
    },
    {
      field: 'phoneMobile',
      ...phoneMobile,
      input: { type: TextField.Type.CellPhone },
      validators: [Required(phoneMobile.required), IsPhone(phoneMobile.pattern)],
    },
    {
      field: 'birthdate',
      label: birthdate.label(),
      placeholder: Localized.strings.signUp.birthdate,
      input: { type: TextField.Type.Date },
      validators: [Birthdate(birthdate.pattern)],
    },
  ];
}

/** Asks for what a new account needs. */
export function SignUpForm({ initialData, loading = false, onSubmit, onTerms }: SignUpFormProps) {
  const form = useRef<FormHandle>(null);
  const [password, setPassword] = useState('');
  const { form: texts, login, signUp } = Localized.strings;

  const submit = ({ data, error }: FormSubmitResult<SignUpData>) => {
    if (!loading && Object.keys(error).length === 0) onSubmit({ ...data, subscriber: false });
  };
  return (
    <Form ref={form} onSubmit={submit}>
      {textFields().map(({ field, label, placeholder, input, validators }) => (
        <Form.Field
          key={field}
          name={field}
          initialValue={field === 'cpf' ? initialData?.cpf : undefined}
          editable={!loading}
          validators={validators}
        >
          <InputLabelOverField label={label}>
            <IconTextField
              placeholder={placeholder}
              successIcon="icon.custom.success"
              alertIcon="icon.custom.alert"
              {...input}
            />
          </InputLabelOverField>
        </Form.Field>
      ))}
      <Form.Field
        name="password"
        editable={!loading}
        validationPlaceholder={texts.passwordNew.min}
        onValueChange={setPassword}
        validators={[
          Validators.Required(texts.password.required),
          Validators.MinLength(PASSOWRD_MIN_LENGTH, texts.passwordNew.min),
          Validators.MaxLength(PASSOWRD_MAX_LENGTH, texts.passwordNew.max),
        ]}
      >
        <InputLabelOverField label={login.password.label}>
          <PasswordField isNew />
        </InputLabelOverField>
      </Form.Field>
      <Form.Field
        name="confirmPassword"
        editable={!loading}
        validators={[
          Validators.Required(texts.password.repeatPassword),
          Validators.EqualsValue(password, texts.passwordNew.repeatPassword),
        ]}
      >
        <InputLabelOverField label={signUp.repeatPassword}>
          <PasswordField isNew onSubmitEditing={() => form.current?.submit()} />
        </InputLabelOverField>
      </Form.Field>
      <Body>
        {signUp.terms[0]}
        <Link role="link" onPress={onTerms}>
          {signUp.terms[1]}
        </Link>
        .
      </Body>
      <VSeparator height={24} />
      <Form.Submit>
        <Button.Primary expanded text={signUp.submit} loading={loading} />
      </Form.Submit>
    </Form>
  );
}
