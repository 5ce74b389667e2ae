import { LoginGuard } from '~/app/components/login-guard';
import {
  AppPageNavigationType,
  type PageList,
  type PageLoader,
  type PageName,
  type PageOptions,
  page,
} from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { SelectorParams } from './confirmation/AccountAvailableChannelsSelectorPage';
import type { ConfirmationCodeParams } from './confirmation/AccountConfirmationSmsCodeVerificationPage';
import type { AlertParams } from './confirmation/ConfirmRegisterAlert';
import { loginPage } from './login/pages';
import type { LinkParams } from './password/ChangePasswordDeepLinking';
import type { RecoveryCodeParams } from './recovery/SMSCodeVerificationPage';
import type { SignUpParams } from './sign-up/createAccount';

export { AzureAdB2cNavigation } from './login/pages';
export { DevToolsNavigation, moreMenuTab } from './menu/pages';

declare module '~/app/core/page' {
  interface Pages {
    ForgotPasswordPage: { cpf?: string };
    ForgotPasswordSuccessPage: { hatchedEmail?: string };
    SignUpPage: SignUpParams;
    ChangePasswordDeepLinking: LinkParams;
    ConfirmRegisterAlert: AlertParams;
    AccountEditPage: undefined;
    ChangePasswordPage: undefined;
    ForgotPasswordSelectorPage: { cpf?: string };
    SMSCodeVerificationPage: RecoveryCodeParams;
    RecoverPasswordByEmailPage: { contact?: string };
    NewPasswordPage: { code: string };
    RecoverPasswordSuccessPage: undefined;
    AccountAvailableChannelsSelectorPage: SelectorParams;
    AccountConfirmationSmsCodeVerificationPage: ConfirmationCodeParams;
    ContactsPage: undefined;
  }
}

const { Overlay, Stack } = AppPageNavigationType;

type Options = Omit<Partial<PageOptions>, 'name'>;

const card = <Name extends PageName>(name: Name, text: string, load: PageLoader<Name>, options?: Options) =>
  page({ name, navigation: Stack, topBar: { title: { text } }, ...options }, load);
const recovery = <Name extends PageName>(name: Name, load: PageLoader<Name>, options?: Options) =>
  card(name, pageTitles.forgotPassword, load, options);

export const AccountNavigation: PageList = {
  register: () => [
    loginPage,
    recovery('ForgotPasswordPage', () => import('./recovery/ForgotPasswordPage'), {
      deeplinkingParams: ['cpf'],
    }),
    recovery('ForgotPasswordSuccessPage', () => import('./recovery/ForgotPasswordSuccessPage')),
    card('SignUpPage', pageTitles.signUp, () => import('./sign-up/SignUpPage')),
    recovery('ChangePasswordDeepLinking', () => import('./password/ChangePasswordDeepLinking'), {
      deeplinkingRequiredParams: ['userId', 'token'],
    }),
    page(
      { name: 'ConfirmRegisterAlert', navigation: Overlay },
      () => import('./confirmation/ConfirmRegisterAlert'),
    ),
    {
      ...card('AccountEditPage', pageTitles.accountEdit, () => import('./profile/AccountEditPage')),
      navigateFunction: LoginGuard({ popOnUnauthorized: true, keepsInput: true }),
    },
    card('ChangePasswordPage', pageTitles.changePassword, () => import('./password/ChangePasswordPage'), {
      showBottomBar: true,
      deeplinkingAuth: true,
    }),
    recovery('ForgotPasswordSelectorPage', () => import('./recovery/ForgotPasswordSelectorPage'), {
      deeplinkingRequiredParams: ['cpf'],
    }),
    recovery('SMSCodeVerificationPage', () => import('./recovery/SMSCodeVerificationPage')),
    recovery('RecoverPasswordByEmailPage', () => import('./recovery/RecoverPasswordByEmailPage')),
    recovery('NewPasswordPage', () => import('./recovery/NewPasswordPage')),
    recovery('RecoverPasswordSuccessPage', () => import('./recovery/RecoverPasswordSuccessPage')),
    card(
      'AccountAvailableChannelsSelectorPage',
      pageTitles.accountConfirmation,
      () => import('./confirmation/AccountAvailableChannelsSelectorPage'),
    ),
    card(
      'AccountConfirmationSmsCodeVerificationPage',
      pageTitles.accountConfirmation,
      () => import('./confirmation/AccountConfirmationSmsCodeVerificationPage'),
    ),
    recovery('ContactsPage', () => import('./recovery/ContactsPage')),
  ],
};
