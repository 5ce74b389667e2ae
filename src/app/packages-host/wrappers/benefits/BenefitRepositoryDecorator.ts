import type { BenefitsRepository } from '@zq-bc-benefit/business-impl/contracts';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';

/** Keeps the host's benefit state, which cart and checkout read, in step with the package's. */
export class BenefitRepositoryDecorator implements BenefitsRepository {
  private readonly host = Container.get(BenviraProvider);

  constructor(private readonly benefits: BenefitsRepository) {}

  async getBenefits(): Promise<unknown> {
    const benefits = await this.benefits.getBenefits();
    await this.host.getBenviraUserInfosUpdateState(benefits);
    return benefits;
  }

  getBenefitDetail(clientId: string, cardNumber: string): Promise<unknown> {
    return this.benefits.getBenefitDetail(clientId, cardNumber);
  }

  async activate(clientId: string): Promise<unknown> {
    const answer = await this.benefits.activate(clientId);
    await this.host.activeBenviraeUpdateState(clientId);
    return answer;
  }

  async disable(clientId: string): Promise<unknown> {
    const answer = await this.benefits.disable(clientId);
    await this.host.disabledBenviraeUpdateState();
    return answer;
  }
}
