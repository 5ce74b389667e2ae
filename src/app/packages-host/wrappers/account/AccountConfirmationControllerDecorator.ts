import type {
  AccountConfirmation,
  AccountConfirmationController,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
  LoginNavigation,
  Observer,
} from '@zq-bc-account/business-impl/contracts';
import { openLoginThenMoreMenu } from './openLogin';

/** The package's own controller, except for where a login leads. */
export class AccountConfirmationControllerDecorator implements AccountConfirmationController {
  constructor(
    private readonly controller: AccountConfirmationController,
    private readonly login: LoginNavigation,
  ) {}

  sendConfirmationCode(request: CodeRequest): Promise<void> {
    return this.controller.sendConfirmationCode(request);
  }

  validateConfirmationCode(check: CodeCheck, closing?: AbortSignal): Promise<void> {
    return this.controller.validateConfirmationCode(check, closing);
  }

  accountConfirmation(confirmation: AccountConfirmation, closing?: AbortSignal): Promise<void> {
    return this.controller.accountConfirmation(confirmation, closing);
  }

  getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels | undefined> {
    return this.controller.getAvailableChannels(cpf, email);
  }

  navigateToAccountConfirmationSuccessPage(): void {
    this.controller.navigateToAccountConfirmationSuccessPage();
  }

  navigateToLoginScreen(): void {
    openLoginThenMoreMenu(this.login);
  }

  subscribe(observer: Observer): void {
    this.controller.subscribe(observer);
  }

  unsubscribe(): void {
    this.controller.unsubscribe();
  }

  showVersion(): string {
    return this.controller.showVersion();
  }
}
