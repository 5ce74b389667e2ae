import type { MoreMenuNavigation, Navigator } from '@zq-bc/ports';
import type {
  ForgotPasswordController,
  ForgotPasswordRepository,
  LoginNavigation,
  RecoveryRequest,
  RecoveryResult,
} from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

const NOT_CHANGED = 'Não foi possível atualizar a senha do usuário';

/** Recovers a forgotten password by a code. */
export class ForgotPasswordControllerImpl
  extends ReducerHolder<RecoveryResult>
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
    try {
      const answer = await this.passwords.recoveryPassword(request, rcToken);
      this.reducer?.onSuccess({ channelCodeRecovery: request.channelCodeRecovery, ...answer });
    } catch (error) {
      this.reducer?.onError(messageOf(error) || NOT_CHANGED);
    }
  }

  async validateCodeRecoverPassword(code: string, device: string, closing?: AbortSignal): Promise<void> {
    try {
      const { success } = await this.passwords.validateCodeRecoverPassword(code, device);
      if (!success) throw new Error();
      if (!closing?.aborted) this.navigateToNewPasswordScreen(code, device);
    } catch (error) {
      this.reducer?.onError(messageOf(error) || 'Código inválido');
    }
  }

  async resetPassword(code: string, device: string, newPassword: string): Promise<void> {
    try {
      this.reducer?.onSuccess(await this.passwords.resetPassword(code, device, newPassword));
    } catch (error) {
      this.reducer?.onError(messageOf(error) || NOT_CHANGED);
    }
  }

  navigateToNewPasswordScreen(code: string, device: string): void {
    this.navigator.navigate('account/user/password-reset', { code, device });
  }

  navigateToPasswordRecoverySuccessScreen(): void {
    this.navigator.endFlow(
      ['account/available/channels-select-screen', 'account/user/password-reset'],
      'account/user/password-recovery-success',
    );
  }

  navigateToLoginScreen(): void {
    this.login.navigate(() => this.moreMenu.navigate());
  }
}
