import { Button, Link, masks } from '@zq-bc/design-system';
import {
  Field,
  Frame,
  isCpf,
  isEmail,
  SHORTEST_PASSWORD,
  useForm,
  useInFront,
  useRefInject,
  useResults,
  useTask,
} from '@zq-bc/ports';
import { useRef } from 'react';
import type { LoginContentProps, ReCaptchaHandle } from '../../contracts';
import { shortPassword } from '../components/passwords';

/** Asks for CPF or e-mail and password. What was typed stays until the customer is in. */
export function PasswordLogin({ username: given = '' }: LoginContentProps) {
  const controller = useRefInject('LoginZQComponentController');
  const analytics = useRefInject('AnalyticsAccountController');
  const users = useRefInject('UserRepository');
  const Challenge = useRefInject('ReCaptchaChallenge');
  const { loginSiteKey, domain } = useRefInject('RecaptchaController').getKeys();
  const challenge = useRef<ReCaptchaHandle>(null);
  const form = useForm(
    () => ({ username: masks.maskText(masks.emailOrCpf, given), password: '' }),
    ({ username, password }) => ({
      username:
        !isCpf(username) &&
        !isEmail(username) &&
        (username ? 'CPF ou e-mail inválido' : 'Digite seu CPF ou e-mail'),
      password: password.length < SHORTEST_PASSWORD && (password ? shortPassword : 'Digite a senha'),
    }),
  );
  const { username, password } = form.values;
  const [isLoading, start] = useTask();
  const isInFront = useInFront();
  const [notice, setNotice] = useResults(controller, {
    onError: () => void analytics.getEvent('Login', 'HandleError')(),
  });

  const logIn = (rcToken?: string) =>
    start(async () => {
      setNotice(undefined);
      await controller.login(username.trim(), password, rcToken, isInFront);
      if (await users.isUserLoggedIn()) void analytics.getEvent('Login', 'AfLogin')();
    });
  const proceed = () => {
    if (!form.check() || isLoading) return;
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
    <Frame form={form} onSubmit={proceed} title="Entre na sua conta" notice={notice}>
      <Field
        label="CPF ou e-mail"
        autoCapitalize="none"
        autoComplete="username"
        keyboardType={masks.emailOrCpfKeyboard}
        {...form.field('username', masks.emailOrCpf)}
      />
      <Field
        secureTextEntry
        label="Senha"
        autoCapitalize="none"
        autoComplete="current-password"
        {...form.field('password')}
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
    </Frame>
  );
}
