import { type PackageMain, ScreenInfo } from '@zq-bc/ports';
import { LoginContentFactoryImpl } from './login/LoginContentFactoryImpl';
import { LoginScreen } from './login/LoginScreen';
import { PreLoginScreen } from './login/PreLoginScreen';
import { AccountEditScreen } from './profile/AccountEditScreen';

const group = 'default';

const main: PackageMain = container => {
  container.single('LoginContentFactory', () => new LoginContentFactoryImpl());
  container
    .inject('NavigationMapWriter')
    .addScreen(new ScreenInfo('account/auth/pre-login-screen', PreLoginScreen, 'Entrar', group, true))
    .addScreen(new ScreenInfo('account/auth/login-screen', LoginScreen, 'Entrar', group, true))
    .addScreen(
      new ScreenInfo('account/user/account-edit-screen', AccountEditScreen, 'Meus dados', group, true),
    );
};

export default main;
