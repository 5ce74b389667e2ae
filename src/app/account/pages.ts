import {
  AppPageNavigationType,
  type PageComponent,
  type PageEntry,
  type PageList,
  type PageOptions,
  page,
} from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { withKnownCpf } from './confirmation/withKnownCpf';
import { LoginGuard } from './login/LoginGuard';
import { loginPage } from './login/pages';

const { accountConfirmation, accountEdit, forgotPassword, signUp } = commonStrings;

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage').then(module => module.MoreMenuPage),
);

type Load = () => Promise<PageComponent>;

const card = (name: string, text: string, load: Load, options?: Partial<PageOptions>): PageEntry =>
  page({ name, navigation: AppPageNavigationType.Stack, topBar: { title: { text } }, ...options }, load);
const recovery = (name: string, load: Load, options?: Partial<PageOptions>) =>
  card(name, forgotPassword.header, load, options);
const confirmation = (name: string, load: Load) =>
  card(name, accountConfirmation.header, () => load().then(withKnownCpf));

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
    card('SignUpPage', signUp.header, () => import('./sign-up/SignUpPage').then(module => module.SignUpPage)),
    recovery(
      'ChangePasswordDeepLinking',
      () => import('./password/ChangePasswordDeepLinking').then(module => module.ChangePasswordDeepLinking),
      { deeplinkingRequiredParams: ['userId', 'token'] },
    ),
    page({ name: 'ConfirmRegisterAlert', navigation: AppPageNavigationType.Overlay }, () =>
      import('./confirmation/ConfirmRegisterAlert').then(module => module.ConfirmRegisterAlert),
    ),
    {
      ...card('AccountEditPage', accountEdit.header, () =>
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
    confirmation('AccountAvailableChannelsSelectorPage', () =>
      import('./confirmation/AccountAvailableChannelsSelectorPage').then(
        module => module.AccountAvailableChannelsSelectorPage,
      ),
    ),
    confirmation('AccountConfirmationSmsCodeVerificationPage', () =>
      import('./confirmation/AccountConfirmationSmsCodeVerificationPage').then(
        module => module.AccountConfirmationSmsCodeVerificationPage,
      ),
    ),
    recovery('ContactsPage', () => import('./recovery/ContactsPage').then(module => module.ContactsPage)),
  ],
};
