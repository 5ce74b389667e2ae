import { TitleFocus } from '@zq-bc/design-system';
import { useRef } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { InputLabelOverField } from '~/app/components/field-label';
import { Form, type FormHandle, type FormSubmitResult, Validators } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { type ReCaptchaHandle, ReCaptchaV2Component } from '~/app/components/recaptcha';
import { PasswordField, TextField } from '~/app/components/text-field';
import { Body2, H1 } from '~/app/components/typography';
import { addTestId, isCPF } from '~/app/core/format';
import { Localized, PASSOWRD_MAX_LENGTH, PASSOWRD_MIN_LENGTH } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Credentials } from './logInWithPassword';

interface LoginFormProps {
  onSubmit: (credentials: Credentials) => void;
  loading: boolean;
  /** Lets nobody submit before the reCAPTCHA service has given a token. */
  enableRecaptcha: boolean;
  initialData?: { cpf?: string };
  onForgotPassword: () => void;
  onSignup: () => void;
  onClose: () => void;
}

const isEmail = Validators.IsEmail('').validationFn;

function usernameRules() {
  const { required, pattern } = Localized.strings.login.username;
  const isUsername = (value: unknown) => isCPF(String(value ?? '')) || isEmail(value);
  return [
    Validators.Required(required),
    { validationFn: isUsername, error: { name: 'username', message: pattern } },
  ];
}

function passwordRules() {
  const { password, passwordOld } = Localized.strings.form;
  return [
    Validators.Required(password.required),
    Validators.MinLength(PASSOWRD_MIN_LENGTH, passwordOld.min),
    Validators.MaxLength(PASSOWRD_MAX_LENGTH, passwordOld.max),
  ];
}

/** Asks for CPF or e-mail and password. What was typed stays until the page closes. */
export function LoginForm({ onSubmit, loading, enableRecaptcha, initialData, ...links }: LoginFormProps) {
  const form = useRef<FormHandle>(null);
  const challenge = useRef<ReCaptchaHandle>(null);
  const waiting = useRef<Credentials>(null);
  const { login, automationTestId } = Localized.strings;

  const submit = ({ data, error }: FormSubmitResult<Credentials>) => {
    if (loading || Object.keys(error).length > 0) return;
    if (!enableRecaptcha) return onSubmit(data);
    waiting.current = data;
    challenge.current?.open();
  };
  const submitVerified = (recaptchaToken: string) => {
    if (waiting.current) onSubmit({ ...waiting.current, recaptchaToken });
  };

  return (
    <Form ref={form} onSubmit={submit}>
      <Form.Scroll keyboardAware>
        <Content>
          <TitleFocus>
            <H1>{login.title}</H1>
          </TitleFocus>
          <VSeparator />
          <Form.Field name="email" initialValue={initialData?.cpf} validators={usernameRules()}>
            <InputLabelOverField label={login.username.label}>
              <TextField
                type={TextField.Type.EmailOrCPF}
                autoCapitalize="none"
                autoComplete="username"
                placeholder={login.username.placeholder}
                {...addTestId(automationTestId.login.checkEmailOrCpf.inputCpfOrEmailLogin)}
              />
            </InputLabelOverField>
          </Form.Field>
          <Form.Field name="password" validators={passwordRules()}>
            <InputLabelOverField label={login.password.label}>
              <PasswordField
                maxLength={PASSOWRD_MAX_LENGTH}
                placeholder={login.password.placeholder}
                onSubmitEditing={() => form.current?.submit()}
              />
            </InputLabelOverField>
          </Form.Field>
          <LinkButton text={login.forgotPassword} onTap={links.onForgotPassword} />
          <VSeparator />
          <Form.Submit>
            <Button.Primary
              expanded
              text={login.submit}
              loading={loading}
              {...addTestId(automationTestId.login.signInButton)}
            />
          </Form.Submit>
          <VSeparator />
          <SignUp>
            <Body2>{login.signUp.question}</Body2>
            <LinkButton text={login.signUp.link} onTap={links.onSignup} />
          </SignUp>
          <LinkButton expanded noBold text={login.notNow} onTap={links.onClose} />
        </Content>
      </Form.Scroll>
      <ReCaptchaV2Component context="login" reCaptchaRef={challenge} onReceiveToken={submitVerified} />
    </Form>
  );
}

const Content = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
const SignUp = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.small,
}));
