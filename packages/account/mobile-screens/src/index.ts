import { type PackageMain, type ScreenComponent, ScreenInfo } from '@zq-bc/ports';
import { ChangePasswordScreen } from './flows/ChangePasswordScreen';
import { ChannelsScreen } from './flows/ChannelsScreen';
import { CodeScreen } from './flows/CodeScreen';
import { PasswordResetScreen } from './flows/PasswordResetScreen';
import { SignUpScreen } from './flows/SignUpScreen';
import { AccountConfirmationSuccessScreen, PasswordRecoverySuccessScreen } from './flows/successScreens';
import { LoginContentFactoryImpl } from './login/LoginContentFactoryImpl';
import { LoginScreen } from './login/LoginScreen';
import { PreLoginScreen } from './login/PreLoginScreen';
import { AccountEditScreen } from './profile/AccountEditScreen';

const screens: [route: string, component: ScreenComponent, title: string][] = [
  ['account/auth/pre-login-screen', PreLoginScreen, 'Entrar'],
  ['account/auth/login-screen', LoginScreen, 'Entrar'],
  ['account/available/channels-select-screen', ChannelsScreen, 'Receber código'],
  ['account/available/code-screen', CodeScreen, 'Receber código'],
  ['account/user/sign-up-screen', SignUpScreen, 'Criar conta'],
  ['account/user/account-confirmation-success', AccountConfirmationSuccessScreen, 'Criar conta'],
  ['account/user/password-reset', PasswordResetScreen, 'Redefinir senha'],
  ['account/user/password-recovery-success', PasswordRecoverySuccessScreen, 'Redefinir senha'],
  ['account/user/change-password-screen', ChangePasswordScreen, 'Alterar senha'],
  ['account/user/account-edit-screen', AccountEditScreen, 'Meus dados'],
];

const main: PackageMain = container => {
  container.single('LoginContentFactory', () => new LoginContentFactoryImpl());
  const writer = container.inject('NavigationMapWriter');
  for (const [route, component, title] of screens) {
    writer.addScreen(new ScreenInfo(route, component, title, 'default', true));
  }
};

export default main;
