import type { BenefitDiscounts, BenefitsRepository, BenefitUserInfos } from '../contracts';
import type { Operations } from '../endpoints.generated';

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
}
