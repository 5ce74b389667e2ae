import { useSubmission } from '@zq-bc/ports';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { AuthProvider, endWithNewPassword, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { AccountBody } from '../pieces/AccountBody';
import { ChangePasswordForm, type PasswordChange } from './ChangePasswordForm';
import { isPassword } from './isPassword';

const { OPEN_SCREEN, SUBMIT_CLICK } = ANALYTICS_STRINGS.MORE.CHANGE_PASSWORD;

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
  Container.get(AnalyticsService).sendEvent(SUBMIT_CLICK);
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

function ChangePassword({ page }: { page: string }) {
  const [isLoading, submit] = useSubmission();
  return (
    <AccountBody>
      <ChangePasswordForm
        loading={isLoading}
        onSubmit={change => void submit(() => changePassword(page, change))}
      />
    </AccountBody>
  );
}

/** Changes the password of the logged-in customer, who then logs in with it. */
export class ChangePasswordPage extends AppPageComponent {
  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
  }

  override componentDidAppear(): void {
    const analytics = Container.get(AnalyticsService);
    analytics.sendEvent(OPEN_SCREEN);
    analytics.sendEvent(
      'screenView',
      { screenName: '/perfil_configuracoes/alterar_senha' },
      PriorityLevelEvent.LEVEL_6,
    );
  }

  override render() {
    return <ChangePassword page={this.props.route.key} />;
  }
}
