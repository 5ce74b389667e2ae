import { type FeatureFlag, messageFor, type Navigator, Results } from '@zq-bc/ports';
import {
  type AnalyticsAccountController,
  type AuthenticationZQStrategy,
  type LoginZQComponentController,
  UnconfirmedUserException,
} from '../../contracts';

export class LoginZQComponentControllerImpl extends Results implements LoginZQComponentController {
  constructor(
    private readonly strategy: AuthenticationZQStrategy,
    private readonly navigator: Navigator,
    private readonly analytics: AnalyticsAccountController,
    private readonly flags: FeatureFlag,
  ) {
    super();
  }

  /** Reports no success: what follows a login has begun by then. */
  async login(username: string, password: string, rcToken = '', isAwaited = () => true): Promise<void> {
    const asker = this.ask();
    try {
      await this.strategy.login(username, password, rcToken, isAwaited);
      if (!isAwaited()) return;
      void this.analytics.getEvent('Login', 'HandleSuccess')();
    } catch (error) {
      if (!isAwaited()) return;
      if (error instanceof UnconfirmedUserException) this.navigateToChannelsSelectScreen(false, username);
      else asker.onError(messageFor(error));
    }
  }

  navigateToSignUpScreen(): void {
    this.navigator.navigate('account/user/sign-up-screen');
  }

  navigateToChannelsSelectScreen(isForgotPasswordFlow: boolean, cpf: string): void {
    const isEnabledRecaptchaFlag = this.getFeatureFlagRecaptcha();
    this.navigator.navigate('account/available/channels-select-screen', {
      isForgotPasswordFlow,
      cpf,
      isEnabledRecaptchaFlag,
    });
  }

  getFeatureFlagRecaptcha(): boolean {
    return this.flags.get('enable_login_recaptcha').asBoolean;
  }
}
