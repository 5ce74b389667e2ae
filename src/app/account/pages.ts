import { LoginGuard } from '~/app/components/login-guard';
import {
  AppPageNavigationType,
  type PageList,
  type PageName,
  type PageOf,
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

type Load<Name extends PageName> = () => Promise<PageOf<Name>>;
type Options = Omit<Partial<PageOptions>, 'name'>;

const card = <Name extends PageName>(name: Name, text: string, load: Load<Name>, options?: Options) =>
  page({ name, navigation: AppPageNavigationType.Stack, topBar: { title: { text } }, ...options }, load);
const recovery = <Name extends PageName>(name: Name, load: Load<Name>, options?: Options) =>
  card(name, pageTitles.forgotPassword, load, options);

export const AccountNavigation: PageList = {
  register: () => [
    loginPage,
    recovery(
      'ForgotPasswordPage',
      () => import('./recovery/ForgotPasswordPage').then(module => module.ForgotPasswordPage),
      { deeplinkingParams: ['cpf'] },
    ),
    recovery('ForgotPasswordSuccessPage', () =>
      import('./recovery/ForgotPasswordSuccessPage').then(module => module.ForgotPasswordSuccessPage),
    ),
    card('SignUpPage', pageTitles.signUp, () =>
      import('./sign-up/SignUpPage').then(module => module.SignUpPage),
    ),
    recovery(
      'ChangePasswordDeepLinking',
      () => import('./password/ChangePasswordDeepLinking').then(module => module.ChangePasswordDeepLinking),
      { deeplinkingRequiredParams: ['userId', 'token'] },
    ),
    page({ name: 'ConfirmRegisterAlert', navigation: AppPageNavigationType.Overlay }, () =>
      import('./confirmation/ConfirmRegisterAlert').then(module => module.ConfirmRegisterAlert),
    ),
    {
      ...card('AccountEditPage', pageTitles.accountEdit, () =>
        import('./profile/AccountEditPage').then(module => module.AccountEditPage),
      ),
      navigateFunction: LoginGuard({ popOnUnauthorized: true }),
    },
    card(
      'ChangePasswordPage',
      'Alterar senha',
      () => import('./password/ChangePasswordPage').then(module => module.ChangePasswordPage),
      { showBottomBar: true, deeplinkingAuth: true },
    ),
    recovery(
      'ForgotPasswordSelectorPage',
      () => import('./recovery/ForgotPasswordSelectorPage').then(module => module.ForgotPasswordSelectorPage),
      { deeplinkingRequiredParams: ['cpf'] },
    ),
    recovery('SMSCodeVerificationPage', () =>
      import('./recovery/SMSCodeVerificationPage').then(module => module.SMSCodeVerificationPage),
    ),
    recovery('RecoverPasswordByEmailPage', () =>
      import('./recovery/RecoverPasswordByEmailPage').then(module => module.RecoverPasswordByEmailPage),
    ),
    recovery('NewPasswordPage', () =>
      import('./recovery/NewPasswordPage').then(module => module.NewPasswordPage),
    ),
    recovery('RecoverPasswordSuccessPage', () =>
      import('./recovery/RecoverPasswordSuccessPage').then(module => module.RecoverPasswordSuccessPage),
    ),
    card('AccountAvailableChannelsSelectorPage', pageTitles.accountConfirmation, () =>
      import('./confirmation/AccountAvailableChannelsSelectorPage').then(
        module => module.AccountAvailableChannelsSelectorPage,
      ),
    ),
    card('AccountConfirmationSmsCodeVerificationPage', pageTitles.accountConfirmation, () =>
      import('./confirmation/AccountConfirmationSmsCodeVerificationPage').then(
        module => module.AccountConfirmationSmsCodeVerificationPage,
      ),
    ),
    recovery('ContactsPage', () => import('./recovery/ContactsPage').then(module => module.ContactsPage)),
  ],
};
