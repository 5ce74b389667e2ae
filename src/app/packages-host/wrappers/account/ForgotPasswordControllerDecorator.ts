import type {
  ForgotPasswordController,
  LoginNavigation,
  Observer,
  RecoveryRequest,
  RecoveryResult,
} from '@zq-bc-account/business-impl/contracts';
import { openLoginThenMoreMenu } from './openLogin';

/** The package's own controller, except for where a login leads. */
export class ForgotPasswordControllerDecorator implements ForgotPasswordController {
  constructor(
    private readonly controller: ForgotPasswordController,
    private readonly login: LoginNavigation,
  ) {}

  recoveryPassword(request: RecoveryRequest, rcToken?: string): Promise<void> {
    return this.controller.recoveryPassword(request, rcToken);
  }

  validateCodeRecoverPassword(code: string, device: string, closing?: AbortSignal): Promise<void> {
    return this.controller.validateCodeRecoverPassword(code, device, closing);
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

  subscribe(observer: Observer<RecoveryResult>): void {
    this.controller.subscribe(observer);
  }

  unsubscribe(): void {
    this.controller.unsubscribe();
  }
}
