import { CustomerError, type MoreMenuNavigation, messageFor, type Navigator, Results } from '@zq-bc/ports';
import type {
  ForgotPasswordController,
  ForgotPasswordRepository,
  LoginNavigation,
  RecoveryRequest,
  RecoveryResult,
} from '../../contracts';
import { isAnswer } from './isAnswer';

const NOT_SENT =
  'Não conseguimos enviar o código. Confira o CPF ou fale com a nossa central de relacionamento.';
const NOT_CHANGED = 'Não foi possível atualizar a senha do usuário';

/** Recovers a forgotten password by a code. */
export class ForgotPasswordControllerImpl
  extends Results<RecoveryResult>
  implements ForgotPasswordController
{
  constructor(
    private readonly passwords: ForgotPasswordRepository,
    private readonly navigator: Navigator,
    private readonly login: LoginNavigation,
    private readonly moreMenu: MoreMenuNavigation,
  ) {
    super();
  }

  async recoveryPassword(request: RecoveryRequest, rcToken = ''): Promise<void> {
    const asker = this.ask();
    try {
      const answer = await this.passwords.recoveryPassword(request, rcToken);
      if (!answer.success) throw new CustomerError(NOT_SENT);
      asker.onSuccess({ channelCodeRecovery: request.channelCodeRecovery, ...answer });
    } catch (error) {
      asker.onError(messageFor(error, NOT_CHANGED));
    }
  }

  async validateCodeRecoverPassword(code: string, device: string, isAwaited = () => true): Promise<boolean> {
    const asker = this.ask();
    try {
      const { success } = await this.passwords.validateCodeRecoverPassword(code, device);
      if (!success) throw new CustomerError();
      if (isAwaited()) this.navigateToNewPasswordScreen(code, device);
      return true;
    } catch (error) {
      asker.onError(messageFor(error, 'Código inválido'));
      return isAnswer(error);
    }
  }

  async resetPassword(code: string, device: string, newPassword: string): Promise<void> {
    const asker = this.ask();
    try {
      asker.onSuccess(await this.passwords.resetPassword(code, device, newPassword));
    } catch (error) {
      asker.onError(messageFor(error, NOT_CHANGED));
    }
  }

  navigateToNewPasswordScreen(code: string, device: string): void {
    this.navigator.navigate('account/user/password-reset', { code, device });
  }

  navigateToPasswordRecoverySuccessScreen(): void {
    this.navigator.endFlow(
      this.navigator.topKey(),
      ['account/available/channels-select-screen', 'account/user/password-reset'],
      'account/user/password-recovery-success',
    );
  }

  navigateToLoginScreen(): void {
    this.login.navigate(() => this.moreMenu.navigate());
  }
}
