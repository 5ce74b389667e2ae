import type {
  NewPaymentCard,
  PaymentCard,
  PaymentCardRepository,
} from '@zq-bc-account/business-impl/contracts';
import { checkCardIsFree } from '~/app/core/session';

/** A card that pays something of the customer's stays. */
export class PaymentCardRepositoryDecorator implements PaymentCardRepository {
  constructor(private readonly repository: PaymentCardRepository) {}

  async deleteCard(cardId: string): Promise<unknown> {
    await checkCardIsFree(cardId);
    return this.repository.deleteCard(cardId);
  }

  getCards(): Promise<PaymentCard[]> {
    return this.repository.getCards();
  }

  registerCard(card: NewPaymentCard): Promise<unknown> {
    return this.repository.registerCard(card);
  }

  generateCardToken(card: NewPaymentCard): Promise<string> {
    return this.repository.generateCardToken(card);
  }

  getMundiPaggToken(): Promise<{ getMundiPaggToken?: string | null }> {
    return this.repository.getMundiPaggToken();
  }

  creditCardType(cardNumber: string): Promise<string> {
    return this.repository.creditCardType(cardNumber);
  }

  setCardAsDefault(cardId: string): Promise<unknown> {
    return this.repository.setCardAsDefault(cardId);
  }
}
