import type { EnvironmentConfig } from '@zq-bc/ports';
import type { FAQRepository, FaqItem } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class FAQRepositoryImpl implements FAQRepository {
  constructor(
    private readonly operations: Operations,
    private readonly environment: EnvironmentConfig,
  ) {}

  async listFAQs(): Promise<FaqItem[]> {
    // The questions go by the brand's own name, not by the club's.
    const flag = this.environment.getFlagName().toUpperCase();
    return (await this.operations.run('ListFaq.listFaq', { flag })).listFaq?.asks ?? [];
  }
}
