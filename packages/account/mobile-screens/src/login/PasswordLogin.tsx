import { Button, Link, masks } from '@zq-bc/design-system';
import { isCpf, useRefInject, useSubmission } from '@zq-bc/ports';
import { useEffect, useRef, useState } from 'react';
import type { LoginContentProps, ReCaptchaHandle } from '../../contracts';
import { AccountFrame } from '../components/AccountFrame';
import { Field } from '../components/Field';
import { SHORTEST_PASSWORD, shortPassword } from '../components/passwords';
import { useClosing } from '../components/useClosing';
import { useController } from '../components/useController';
import { useForm } from '../components/useForm';
import { isEmail } from '../components/usernames';

/** Asks for CPF or e-mail and password. What was typed stays until the customer is in. */
export function PasswordLogin({ username: given = '' }: LoginContentProps) {
  const controller = useRefInject('LoginZQComponentController');
  const analytics = useRefInject('AnalyticsAccountController');
  const users = useRefInject('UserRepository');
  const Challenge = useRefInject('ReCaptchaChallenge');
  const { loginSiteKey, domain } = useRefInject('RecaptchaController').getKeys();
  const challenge = useRef<ReCaptchaHandle>(null);
  const [username, setUsername] = useState(() => masks.maskText(masks.emailOrCpf, given));
  const [password, setPassword] = useState('');
  const form = useForm();
  const [isLoading, submit] = useSubmission();
  const closing = useClosing();
  const [notice, setNotice] = useController(controller, {
    onError: () => void analytics.getEvent('Login', 'HandleError')(),
  });

  useEffect(() => void analytics.getEvent('Login', 'View')(), [analytics]);

  const isUsername = isCpf(username) || isEmail(username);
  const isPassword = password.length >= SHORTEST_PASSWORD;

  const logIn = (rcToken?: string) =>
    submit(async () => {
      setNotice(undefined);
      await controller.login(username, password, rcToken, closing);
      if (await users.isUserLoggedIn()) void analytics.getEvent('Login', 'AfLogin')();
    });
  const proceed = () => {
    form.check();
    if (!isUsername || !isPassword || isLoading) return;
    void analytics.getEvent('Login', 'Enter')();
    if (controller.getFeatureFlagRecaptcha()) challenge.current?.open();
    else void logIn();
  };
  const recoverPassword = () => {
    void analytics.getEvent('Login', 'HandleForgotPassword')();
    controller.navigateToChannelsSelectScreen(true, username);
  };
  const signUp = () => {
    void analytics.getEvent('Login', 'HandleSignup')();
    controller.navigateToSignUpScreen();
  };

  return (
    <AccountFrame form={form} onSubmit={proceed} title="Entre na sua conta" notice={notice}>
      <Field
        label="CPF ou e-mail"
        autoCapitalize="none"
        autoComplete="username"
        keyboardType={masks.emailOrCpfKeyboard}
        mask={masks.emailOrCpf}
        value={username}
        onChangeText={setUsername}
        problem={
          form.isChecked && !isUsername && (username ? 'CPF ou e-mail inválido' : 'Digite seu CPF ou e-mail')
        }
      />
      <Field
        secureTextEntry
        label="Senha"
        autoCapitalize="none"
        autoComplete="current-password"
        value={password}
        onChangeText={setPassword}
        problem={form.isChecked && !isPassword && (password ? shortPassword : 'Digite a senha')}
      />
      <Button fullWidth label="Entrar" loading={isLoading} onPress={proceed} />
      <Link text="Esqueci minha senha" onPress={recoverPassword} />
      <Link text="Criar conta" onPress={signUp} />
      <Challenge
        ref={challenge}
        siteKey={loginSiteKey}
        domain={domain}
        onReceiveToken={token => void logIn(token)}
      />
    </AccountFrame>
  );
}
