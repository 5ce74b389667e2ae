import type { EnvironmentConfig } from '@zq-bc/ports';
import type { RecaptchaController } from '../../contracts';

/** The app puts its own `RecaptchaControllerWrapperImpl` in place of this. */
export class RecaptchaControllerImpl implements RecaptchaController {
  constructor(private readonly environment: EnvironmentConfig) {}

  getKeys() {
    return {
      loginSiteKey: this.environment.getByKey('RECAPTCHA_LOGIN_SITEKEY'),
      passwordSiteKey: this.environment.getByKey('RECAPTCHA_RECOVER_PASSWORD_SITEKEY'),
      domain: this.environment.getByKey('RECAPTCHA_DOMAIN'),
    };
  }
}
