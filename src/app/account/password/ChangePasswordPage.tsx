import { useSubmission } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { AuthProvider, endWithNewPassword, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../components/AccountBody';
import { profileEvents } from '../profile/profileEvents';
import { ChangePasswordForm, type PasswordChange } from './ChangePasswordForm';
import { isPassword } from './isPassword';

/** Lets the message be read before the page changes. */
const READING_TIME = 500;

async function logInAnew(page: string): Promise<void> {
  if (!Navigation.isOpen(page) || !Navigation.isOnTop('ChangePasswordPage')) return endWithNewPassword();
  await Container.get(UserProvider).logout();
  Navigation.navigate(TAB_BAR, { screen: 'MoreMenuPage' });
  Container.get(AuthProvider).navigateToLogin();
  const message = Localized.strings.changePassword.success;
  FlashMessageService.show({ type: FlashMessageType.Success, message, due: 'log-in' }, true);
}

async function changePassword(page: string, change: PasswordChange): Promise<void> {
  profileEvents.passwordSubmitted();
  const { cpf = '' } = Container.get(UserProvider).state.user ?? {};
  const answer = await mutate('change-password', change, {
    whenLost: async (_ask, failure) =>
      (await isPassword(cpf, change.newPassword, failure)) ? { changePassword: true } : undefined,
  });
  if (!answer) return;
  const { success, error } = Localized.strings.changePassword;
  // Only a plain no is a refusal.
  const isChanged = answer.changePassword !== false;
  FlashMessageService.show({
    type: isChanged ? FlashMessageType.Success : FlashMessageType.Error,
    message: isChanged ? success : error,
  });
  if (isChanged) setTimeout(() => void logInAnew(page), READING_TIME);
}

/** Changes the password of the logged-in customer, who then logs in with it. */
export function ChangePasswordPage({ route: { key } }: PageProps) {
  const [isLoading, submit] = useSubmission();
  useVisitEffect(profileEvents.passwordPageOpened);
  return (
    <AccountBody>
      <ChangePasswordForm
        loading={isLoading}
        onSubmit={change => void submit(() => changePassword(key, change))}
      />
    </AccountBody>
  );
}
