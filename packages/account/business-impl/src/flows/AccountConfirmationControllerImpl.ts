import type { MoreMenuNavigation, Navigator } from '@zq-bc/ports';
import type {
  AccountConfirmation,
  AccountConfirmationController,
  AccountConfirmationRepository,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
  LoginNavigation,
} from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

/** Confirms a new account by a code. */
export class AccountConfirmationControllerImpl
  extends ReducerHolder
  implements AccountConfirmationController
{
  constructor(
    private readonly confirmations: AccountConfirmationRepository,
    private readonly navigator: Navigator,
    private readonly login: LoginNavigation,
    private readonly moreMenu: MoreMenuNavigation,
  ) {
    super();
  }

  async sendConfirmationCode(request: CodeRequest): Promise<void> {
    try {
      await this.confirmations.sendConfirmationCode({ ...request });
      this.reducer?.onSuccess(undefined);
    } catch {
      this.reducer?.onError('Erro ao enviar código de confirmação');
    }
  }

  async validateConfirmationCode(check: CodeCheck, closing?: AbortSignal): Promise<void> {
    try {
      const { token } = await this.confirmations.validateConfirmationCode({ ...check });
      const { device } = check;
      const confirmation = { device, service: 'account-confirmation', confirmationToken: token };
      await this.accountConfirmation(confirmation, closing);
    } catch {
      this.reducer?.onError('Erro ao validar código de confirmação');
    }
  }

  async accountConfirmation(confirmation: AccountConfirmation, closing?: AbortSignal): Promise<void> {
    try {
      await this.confirmations.accountConfirmation({ ...confirmation });
      if (!closing?.aborted) this.navigateToAccountConfirmationSuccessPage();
    } catch (error) {
      this.reducer?.onError(`Erro ao verificar conta ${messageOf(error)}`);
    }
  }

  async getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels | undefined> {
    try {
      return await this.confirmations.getAvailableChannels(cpf, email);
    } catch (error) {
      this.reducer?.onError(messageOf(error));
      return undefined;
    }
  }

  navigateToAccountConfirmationSuccessPage(): void {
    this.navigator.endFlow(
      [
        'account/user/sign-up-screen',
        'account/available/channels-select-screen',
        'account/available/code-screen',
      ],
      'account/user/account-confirmation-success',
    );
  }

  navigateToLoginScreen(): void {
    this.login.navigate(() => this.moreMenu.navigate());
  }

  showVersion(): string {
    return '';
  }
}
