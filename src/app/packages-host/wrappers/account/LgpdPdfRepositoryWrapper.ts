import type { LgpdPdfRepository } from '@zq-bc-account/business-impl/contracts';
import { buildEnvironment } from '~/platform/buildEnvironment';

export class LgpdPdfRepositoryWrapper implements LgpdPdfRepository {
  async getPdf(): Promise<string> {
    return buildEnvironment.PRIVACY_POLICY_URL;
  }
}
