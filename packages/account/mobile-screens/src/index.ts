import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';
import { LoginContentFactoryImpl } from './login/LoginContentFactoryImpl';

type Screens = typeof import('./screens');

const screens: [route: string, name: keyof Screens, title: string][] = [
  ['account/auth/pre-login-screen', 'PreLoginScreen', 'Entrar'],
  ['account/auth/login-screen', 'LoginScreen', 'Entrar'],
  ['account/available/channels-select-screen', 'ChannelsScreen', 'Receber código'],
  ['account/available/code-screen', 'CodeScreen', 'Receber código'],
  ['account/user/sign-up-screen', 'SignUpScreen', 'Criar conta'],
  ['account/user/account-confirmation-success', 'AccountConfirmationSuccessScreen', 'Criar conta'],
  ['account/user/password-reset', 'PasswordResetScreen', 'Redefinir senha'],
  ['account/user/password-recovery-success', 'PasswordRecoverySuccessScreen', 'Redefinir senha'],
  ['account/user/change-password-screen', 'ChangePasswordScreen', 'Alterar senha'],
  ['account/user/account-edit-screen', 'AccountEditScreen', 'Meus dados'],
];

const main: PackageMain = container => {
  container.single('LoginContentFactory', () => new LoginContentFactoryImpl());
  const writer = container.inject('NavigationMapWriter');
  for (const [route, name, title] of screens) {
    const screen = lazyScreen(() => import('./screens').then(module => module[name]));
    writer.addScreen(new ScreenInfo(route, screen, title, 'default', true));
  }
};

export default main;
