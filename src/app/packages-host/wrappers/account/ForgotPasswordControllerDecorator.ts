import type { Listener, Observer, Outcome } from '@zq-bc/ports';
import type {
  ForgotPasswordController,
  LoginNavigation,
  RecoveryRequest,
  RecoveryResult,
} from '@zq-bc-account/business-impl/contracts';
import { openLoginThenMoreMenu } from './openLoginThenMoreMenu';

/** The package's own controller, except for where a login leads. */
export class ForgotPasswordControllerDecorator implements ForgotPasswordController {
  constructor(
    private readonly controller: ForgotPasswordController,
    private readonly login: LoginNavigation,
  ) {}

  recoveryPassword(request: RecoveryRequest, rcToken?: string): Promise<void> {
    return this.controller.recoveryPassword(request, rcToken);
  }

  validateCodeRecoverPassword(code: string, device: string, isAwaited?: () => boolean): Promise<boolean> {
    return this.controller.validateCodeRecoverPassword(code, device, isAwaited);
  }

  resetPassword(code: string, device: string, newPassword: string): Promise<void> {
    return this.controller.resetPassword(code, device, newPassword);
  }

  navigateToNewPasswordScreen(code: string, device: string): void {
    this.controller.navigateToNewPasswordScreen(code, device);
  }

  navigateToPasswordRecoverySuccessScreen(): void {
    this.controller.navigateToPasswordRecoverySuccessScreen();
  }

  navigateToLoginScreen(): void {
    openLoginThenMoreMenu(this.login);
  }

  getState(): Outcome<RecoveryResult> {
    return this.controller.getState();
  }

  subscribe(observer: Observer<RecoveryResult> | Listener<Outcome<RecoveryResult>>): () => void {
    return this.controller.subscribe(observer);
  }

  unsubscribe(): void {
    this.controller.unsubscribe();
  }
}
