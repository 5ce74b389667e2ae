import type {
  BenefitDiscounts,
  BenefitsRepository,
  BenefitUserInfos,
} from '@zq-bc-benefit/business-impl/contracts';
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';

/** Keeps the host's benefit state, which cart and checkout read, in step with the package's. */
export class BenefitRepositoryDecorator implements BenefitsRepository {
  private readonly host = Container.get(BenviraProvider);

  constructor(private readonly benefits: BenefitsRepository) {}

  async getBenefits(): Promise<BenefitUserInfos> {
    const isOfNow = this.host.watchCards();
    const benefits = await this.benefits.getBenefits();
    if (!isOfNow()) return this.getBenefits();
    await this.host.getBenviraUserInfosUpdateState(benefits);
    return benefits;
  }

  getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts> {
    return this.benefits.getBenefitDetail(clientId, cardNumber);
  }

  getBenefitListDiscount(...products: Parameters<BenefitsRepository['getBenefitListDiscount']>) {
    return this.benefits.getBenefitListDiscount(...products);
  }

  async activate(clientId: number): Promise<void> {
    await this.benefits.activate(clientId);
    await this.host.activeBenviraeUpdateState(clientId);
  }

  async disable(clientId: number): Promise<void> {
    await this.benefits.disable(clientId);
    await this.host.disabledBenviraeUpdateState();
  }
}
