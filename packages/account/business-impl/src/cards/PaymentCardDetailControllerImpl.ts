import { changeFailed, type Navigator, type Observer, Results } from '@zq-bc/ports';
import type { PaymentCardDetailController, PaymentCardRepository } from '../../contracts';

export class PaymentCardDetailControllerImpl implements PaymentCardDetailController {
  private readonly removal = new Results<void>();
  private readonly choice = new Results<void>();

  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {}

  async removeCard(cardId: string): Promise<void> {
    try {
      await this.cards.deleteCard(cardId);
      this.removal.onSuccess();
      this.navigate();
    } catch (error) {
      this.removal.onError(changeFailed(error, 'Erro ao excluir o cartão'));
    }
  }

  async setCardAsDefault(cardId: string): Promise<void> {
    try {
      await this.cards.setCardAsDefault(cardId);
      this.choice.onSuccess();
      this.navigate();
    } catch (error) {
      this.choice.onError(changeFailed(error, 'Erro ao definir cartão principal'));
    }
  }

  navigate(): void {
    this.navigator.endFlow(['account/card/payment-card-detail-screen'], 'account/card/payment-cards-screen');
  }

  subscribeRemove(reducer: Observer<void>): () => void {
    return this.removal.subscribe(reducer);
  }

  subscribeSetAsDefault(reducer: Observer<void>): () => void {
    return this.choice.subscribe(reducer);
  }

  unsubscribe(): void {
    this.removal.unsubscribe();
    this.choice.unsubscribe();
  }
}
