import type { EnvironmentConfig } from '@zq-bc/ports';
import type { PrivacyPolicyController } from '../../contracts';

export class PrivacyPolicyControllerImpl implements PrivacyPolicyController {
  constructor(private readonly environment: EnvironmentConfig) {}

  async getLink(): Promise<string> {
    return this.environment.getByKey('PRIVACY_POLICY_URL');
  }
}
