import type { FeatureFlag, Navigator } from '@zq-bc/ports';
import {
  type AnalyticsAccountController,
  type AuthenticationZQStrategy,
  type LoginZQComponentController,
  UnconfirmedUserException,
} from '../../contracts';
import { messageOf, ReducerHolder } from '../ReducerHolder';

export class LoginZQComponentControllerImpl extends ReducerHolder implements LoginZQComponentController {
  constructor(
    private readonly strategy: AuthenticationZQStrategy,
    private readonly navigator: Navigator,
    private readonly analytics: AnalyticsAccountController,
    private readonly flags: FeatureFlag,
  ) {
    super();
  }

  /** Reports no success: what follows a login has begun by then. */
  async login(username: string, password: string, rcToken = '', closing?: AbortSignal): Promise<void> {
    try {
      await this.strategy.login(username, password, rcToken, closing);
      if (closing?.aborted) return;
      void this.analytics.getEvent('Login', 'HandleSuccess')();
    } catch (error) {
      if (closing?.aborted) return;
      if (error instanceof UnconfirmedUserException) this.navigateToChannelsSelectScreen(false, username);
      else this.reducer?.onError(messageOf(error));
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
