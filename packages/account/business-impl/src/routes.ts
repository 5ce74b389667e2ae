/** The routes of the account's screens. They are the screens' deep-link paths as well. */
export const routes = {
  preLogin: 'account/auth/pre-login-screen',
  login: 'account/auth/login-screen',
  signUp: 'account/user/sign-up-screen',
  channels: 'account/available/channels-select-screen',
  profile: 'account/user/account-edit-screen',
  confirmed: 'account/user/account-confirmation-success',
  passwordReset: 'account/user/password-reset',
  passwordRecovered: 'account/user/password-recovery-success',
  changePassword: 'account/user/change-password-screen',
  privacyPolicy: 'account/lgpd/pdf-screen',
};
