import { codeFirst } from './components/codeFirst';
import { loginFirst } from './components/loginFirst';
import { ChangePasswordScreen as ChangePassword } from './flows/ChangePasswordScreen';
import { CodeScreen as Code } from './flows/CodeScreen';
import { PasswordResetScreen as PasswordReset } from './flows/PasswordResetScreen';
import { AccountEditScreen as AccountEdit } from './profile/AccountEditScreen';

export { ChannelsScreen } from './flows/ChannelsScreen';
export { SignUpScreen } from './flows/SignUpScreen';
export { AccountConfirmationSuccessScreen, PasswordRecoverySuccessScreen } from './flows/successScreens';
export { B2CLogin } from './login/B2CLogin';
export { LoginScreen } from './login/LoginScreen';
export { PasswordLogin } from './login/PasswordLogin';
export { PreLoginScreen } from './login/PreLoginScreen';

export const ChangePasswordScreen = loginFirst(ChangePassword);
export const AccountEditScreen = loginFirst(AccountEdit);
export const CodeScreen = codeFirst(Code, 'cpf');
export const PasswordResetScreen = codeFirst(PasswordReset, 'code', true);
