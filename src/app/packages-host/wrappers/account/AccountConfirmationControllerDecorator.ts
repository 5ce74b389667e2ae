import type { Listener, Observer, Outcome } from '@zq-bc/ports';
import type {
  AccountConfirmation,
  AccountConfirmationController,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
  LoginNavigation,
} from '@zq-bc-account/business-impl/contracts';
import { openLoginThenMoreMenu } from './openLoginThenMoreMenu';

/** The package's own controller, except for where a login leads. */
export class AccountConfirmationControllerDecorator implements AccountConfirmationController {
  constructor(
    private readonly controller: AccountConfirmationController,
    private readonly login: LoginNavigation,
  ) {}

  sendConfirmationCode(request: CodeRequest): Promise<void> {
    return this.controller.sendConfirmationCode(request);
  }

  validateConfirmationCode(check: CodeCheck, isAwaited?: () => boolean): Promise<boolean> {
    return this.controller.validateConfirmationCode(check, isAwaited);
  }

  accountConfirmation(confirmation: AccountConfirmation, isAwaited?: () => boolean): Promise<boolean> {
    return this.controller.accountConfirmation(confirmation, isAwaited);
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

  getState(): Outcome {
    return this.controller.getState();
  }

  subscribe(observer: Observer | Listener<Outcome>): () => void {
    return this.controller.subscribe(observer);
  }

  unsubscribe(): void {
    this.controller.unsubscribe();
  }

  showVersion(): string {
    return this.controller.showVersion();
  }
}
