import {
  AppPageNavigationType,
  type PageComponent,
  type PageList,
  type PageOptions,
  page,
} from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { LoginGuard } from './login/LoginGuard';
import { loginPage } from './login/pages';

const { accountConfirmation, accountEdit, forgotPassword, signUp } = commonStrings;

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: AppPageNavigationType.TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage').then(module => module.MoreMenuPage),
);

const titled = (name: string, text: string, options: Partial<PageOptions> = {}): PageOptions => ({
  name,
  navigation: AppPageNavigationType.Stack,
  topBar: { title: { text } },
  ...options,
});
const recovery = (name: string, load: () => Promise<PageComponent>, options?: Partial<PageOptions>) =>
  page(titled(name, forgotPassword.header, options), load);
const confirmation = (name: string, load: () => Promise<PageComponent>) =>
  page(titled(name, accountConfirmation.header), load);

export const AccountNavigation: PageList = {
  register: () => [
    loginPage,
    page(titled('SignUpPage', signUp.header), () =>
      import('./sign-up/SignUpPage').then(module => module.SignUpPage),
    ),
    page({ name: 'ConfirmRegisterAlert', navigation: AppPageNavigationType.Overlay }, () =>
      import('./confirmation/ConfirmRegisterAlert').then(module => module.ConfirmRegisterAlert),
    ),
    page(
      titled('AccountEditPage', accountEdit.header),
      () => import('./profile/AccountEditPage').then(module => module.AccountEditPage),
      LoginGuard({ popOnUnauthorized: true }),
    ),
    recovery(
      'ForgotPasswordSelectorPage',
      () => import('./recovery/ForgotPasswordSelectorPage').then(module => module.ForgotPasswordSelectorPage),
      { deeplinkingRequiredParams: ['cpf'] },
    ),
    recovery('SMSCodeVerificationPage', () =>
      import('./recovery/SMSCodeVerificationPage').then(module => module.SMSCodeVerificationPage),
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
