import { changeFailed, type MoreMenuNavigation, messageFor, type Navigator, Results } from '@zq-bc/ports';
import type {
  AccountConfirmation,
  AccountConfirmationController,
  AccountConfirmationRepository,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
  LoginNavigation,
} from '../../contracts';
import { isAnswer } from './isAnswer';

/** Confirms a new account by a code. */
export class AccountConfirmationControllerImpl extends Results implements AccountConfirmationController {
  constructor(
    private readonly confirmations: AccountConfirmationRepository,
    private readonly navigator: Navigator,
    private readonly login: LoginNavigation,
    private readonly moreMenu: MoreMenuNavigation,
  ) {
    super();
  }

  async sendConfirmationCode(request: CodeRequest): Promise<void> {
    const asker = this.ask();
    try {
      await this.confirmations.sendConfirmationCode({ ...request });
      asker.onSuccess(undefined);
    } catch (error) {
      asker.onError(changeFailed(error, 'Erro ao enviar código de confirmação'));
    }
  }

  async validateConfirmationCode(check: CodeCheck, isAwaited = () => true): Promise<boolean> {
    const asker = this.ask();
    try {
      const { token } = await this.confirmations.validateConfirmationCode({ ...check });
      const { device } = check;
      const confirmation = { device, service: 'account-confirmation', confirmationToken: token };
      return await this.accountConfirmation(confirmation, isAwaited);
    } catch (error) {
      asker.onError(changeFailed(error, 'Erro ao validar código de confirmação'));
      return isAnswer(error);
    }
  }

  async accountConfirmation(confirmation: AccountConfirmation, isAwaited = () => true): Promise<boolean> {
    const asker = this.ask();
    try {
      await this.confirmations.accountConfirmation({ ...confirmation });
      if (isAwaited()) this.navigateToAccountConfirmationSuccessPage();
      return true;
    } catch (error) {
      asker.onError(`Erro ao verificar conta ${messageFor(error, '')}`);
      return isAnswer(error);
    }
  }

  async getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels | undefined> {
    const asker = this.ask();
    try {
      return await this.confirmations.getAvailableChannels(cpf, email);
    } catch (error) {
      asker.onError(messageFor(error));
      return undefined;
    }
  }

  navigateToAccountConfirmationSuccessPage(): void {
    this.navigator.endFlow(
      this.navigator.topKey(),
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
