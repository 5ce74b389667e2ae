import type {
  BenefitCard,
  BenefitsRepository,
  BenefitUserInfos,
} from '@zq-bc-benefit/business-impl/contracts';
import type { IPBMDiscountController, PbmDiscountSubscriber } from '../../flowContracts';

const nobody: PbmDiscountSubscriber = { onLoad() {}, onSuccess() {}, onError() {} };

/** Stands for the laboratories while the package runs without an app. */
export class PBMDiscountControllerMock implements IPBMDiscountController {
  private subscriber = nobody;

  subscribe(subscriber: PbmDiscountSubscriber): void {
    this.subscriber = subscriber;
  }

  unsubscribe(): void {
    this.subscriber = nobody;
  }

  /** Succeeds every other time, as the real one may. */
  activatePbm(): void {
    if (Math.floor(Math.random() * 10) % 2 === 0) this.subscriber.onSuccess(true);
    else {
      this.subscriber.onError(
        'Desconto não aplicado. Informe o CPF cadastrado no programa de laboratório ou cadastre-se.',
      );
    }
  }
}

const companyName = 'Plano Exemplo';
const card: BenefitCard = {
  clientId: 12345,
  cardNumber: 67890,
  cardColor: 'blue',
  clientName: 'Pessoa Exemplo',
  onlineCheckout: true,
  holderClientId: 56789,
  paymentType: 1,
  cardDefault: true,
  isCardHolder: true,
  statusCompany: 1,
  companyName,
  identificationType: 'identificationType',
  isBenvira: true,
  isBenviraCare: false,
  basketValue: null,
};

/** Stands for the benefit package while this one runs without an app. */
export class BenefitRepositoryMock implements Omit<BenefitsRepository, 'getBenefitDetail'> {
  async getActiveCard() {
    const benefitInfo = { companyName, planCode: 1, companyCode: 2, contractCode: 3 };
    return { clientId: 123456, cardNumber: 67890, benefitInfo };
  }

  async getBenefits(): Promise<BenefitUserInfos> {
    return { cards: [card], activeCard: null, customerData: null };
  }

  async activate(): Promise<void> {}

  async disable(): Promise<void> {}

  async getBenefitListDiscount(): Promise<never> {
    throw new Error('Method not implemented.');
  }
}
