import type { BenefitDiscounts, BenefitsRepository, BenefitUserInfos, PricedProduct } from '../contracts';
import type { GetBenviraListDiscountQuery, Operations } from '../endpoints.generated';

/** A record without which an answer is none. */
function expectRecord<Value>(record: Value | null): Value {
  if (record === null) throw new Error('The answer is empty');
  return record;
}

export class BenefitRepositoryImpl implements BenefitsRepository {
  constructor(private readonly operations: Operations) {}

  async getBenefits(): Promise<BenefitUserInfos> {
    const answer = await this.operations.run('BenefitRepository.getBenefits');
    return expectRecord(answer.getBenviraUserInfos);
  }

  async getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts> {
    const answer = await this.operations.run('BenefitDetailRepository.getBenefitDetail', {
      clientId,
      cardNumber,
    });
    return expectRecord(answer.getBenviraCardInfos).discounts;
  }

  async activate(clientId: number): Promise<void> {
    const answer = await this.operations.change('BenefitRepository.activate', { clientId }, 'repeat');
    expectRecord(answer.activeBenviraCard);
  }

  async disable(clientId: number): Promise<void> {
    const answer = await this.operations.change('BenefitRepository.disable', { clientId }, 'repeat');
    expectRecord(answer.disabledBenviraCard || null);
  }

  getBenefitListDiscount(products: readonly PricedProduct[]): Promise<GetBenviraListDiscountQuery> {
    return this.operations.run('BenefitRepository.getBenefitListDiscount', {
      products: products.map(({ sku, qty, price, oldPrice, bestPrice }) => ({
        sku,
        valueFrom: (oldPrice ?? price).value,
        valueTo: bestPrice?.totalPrice ?? price.value,
        qty,
      })),
    });
  }
}
