import type {
  PrimeInforResponse,
  PrimeRepository,
  SubscribePrime,
} from '@zq-bc-prime/business-impl/contracts';
import { PrimeProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';

/** Who joins or leaves the club gets another freight in the cart at once. */
export class PrimeRepositoryDecorator implements PrimeRepository {
  constructor(private readonly repository: PrimeRepository) {}

  async optinSubscribe(creditCardToken: string, cardId: string): Promise<SubscribePrime | null> {
    try {
      return await this.repository.optinSubscribe(creditCardToken, cardId);
    } finally {
      await this.tellHost();
    }
  }

  async cancelPrimeSubscribe(): Promise<{ result: boolean } | null> {
    try {
      return await this.repository.cancelPrimeSubscribe();
    } finally {
      await this.tellHost();
    }
  }

  findPrimeData(): Promise<PrimeInforResponse> {
    return this.repository.findPrimeData();
  }

  isPrime(): Promise<boolean> {
    return this.repository.isPrime();
  }

  getIsAvailablePrime(): Promise<{ isAvailable: boolean }> {
    return this.repository.getIsAvailablePrime();
  }

  changePaymentCard(creditCardToken: string): Promise<{ status: string } | null> {
    return this.repository.changePaymentCard(creditCardToken);
  }

  private async tellHost(): Promise<void> {
    await Container.get(PrimeProvider).getIsPrime();
  }
}
