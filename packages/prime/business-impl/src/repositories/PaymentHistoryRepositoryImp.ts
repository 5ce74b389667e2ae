import type { EnvironmentConfig, Logger } from '@zq-bc/ports';
import type { PaymentHistoryRepository, PrimeCard, PrimePayment } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { getClubFlag } from '../getClubFlag';

/** The club's latest charges, and the cards that they may have gone to. */
export class PaymentHistoryRepositoryImp implements PaymentHistoryRepository {
  constructor(
    private readonly operations: Operations,
    private readonly environment: EnvironmentConfig,
    private readonly logger: Logger,
  ) {}

  async getPaymentList(legacyId: string): Promise<PrimePayment[]> {
    const answer = this.operations.run('PaymentHistoryRepository.getPaymentList', {
      size: '10',
      page: '1',
      flag: getClubFlag(this.environment),
      legacyId,
      timezone: new Intl.DateTimeFormat().resolvedOptions().timeZone,
    });
    return (await this.logging(answer, 'Falha ao recuperar historico de pagamento')).listPrimePayments
      .transactions;
  }

  async getCreditCardList(): Promise<PrimeCard[]> {
    const answer = this.operations.run('ListCreditCard.listCreditCard');
    return (await this.logging(answer, 'Falha ao recuperar listagem de cartão')).listCreditCard;
  }

  private logging<Answer>(answer: Promise<Answer>, message: string): Promise<Answer> {
    return answer.catch(error => {
      this.logger.log(`${message}: ${error}`);
      throw error;
    });
  }
}
