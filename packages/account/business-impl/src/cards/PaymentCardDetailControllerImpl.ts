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
    const asker = this.removal.ask();
    const screen = this.navigator.topKey();
    try {
      await this.cards.deleteCard(cardId);
      asker.onSuccess();
      this.navigate(screen);
    } catch (error) {
      asker.onError(changeFailed(error, 'Erro ao excluir o cartão'));
    }
  }

  async setCardAsDefault(cardId: string): Promise<void> {
    const asker = this.choice.ask();
    const screen = this.navigator.topKey();
    try {
      await this.cards.setCardAsDefault(cardId);
      asker.onSuccess();
      this.navigate(screen);
    } catch (error) {
      asker.onError(changeFailed(error, 'Erro ao definir cartão principal'));
    }
  }

  navigate(screen = this.navigator.topKey()): void {
    this.navigator.endFlow(
      screen,
      ['account/card/payment-card-detail-screen'],
      'account/card/payment-cards-screen',
    );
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
