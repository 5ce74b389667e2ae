import { loginFirst } from './components/loginFirst';
import { ChangePasswordScreen as ChangePassword } from './flows/ChangePasswordScreen';
import { AccountEditScreen as AccountEdit } from './profile/AccountEditScreen';

export { ChannelsScreen } from './flows/ChannelsScreen';
export { CodeScreen } from './flows/CodeScreen';
export { PasswordResetScreen } from './flows/PasswordResetScreen';
export { SignUpScreen } from './flows/SignUpScreen';
export { AccountConfirmationSuccessScreen, PasswordRecoverySuccessScreen } from './flows/successScreens';
export { B2CLogin } from './login/B2CLogin';
export { LoginScreen } from './login/LoginScreen';
export { PasswordLogin } from './login/PasswordLogin';
export { PreLoginScreen } from './login/PreLoginScreen';

export const ChangePasswordScreen = loginFirst(ChangePassword);
export const AccountEditScreen = loginFirst(AccountEdit);
