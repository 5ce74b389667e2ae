import type { Navigator } from '@zq-bc/ports';
import type { Observer, PaymentCardDetailController, PaymentCardRepository } from '../../contracts';

export class PaymentCardDetailControllerImpl implements PaymentCardDetailController {
  private removeReducer?: Observer<void>;
  private setAsDefaultReducer?: Observer<void>;

  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {}

  async removeCard(cardId: string): Promise<void> {
    try {
      await this.cards.deleteCard(cardId);
      this.removeReducer?.onSuccess();
      this.navigate();
    } catch {
      this.removeReducer?.onError('Erro ao excluir o cartão');
    }
  }

  async setCardAsDefault(cardId: string): Promise<void> {
    try {
      await this.cards.setCardAsDefault(cardId);
      this.setAsDefaultReducer?.onSuccess();
      this.navigate();
    } catch {
      this.setAsDefaultReducer?.onError('Erro ao definir cartão principal');
    }
  }

  navigate(): void {
    this.navigator.endFlow(['account/card/payment-card-detail-screen'], 'account/card/payment-cards-screen');
  }

  subscribeRemove(reducer: Observer<void>): void {
    this.removeReducer = reducer;
  }

  subscribeSetAsDefault(reducer: Observer<void>): void {
    this.setAsDefaultReducer = reducer;
  }

  unsubscribe(): void {
    this.removeReducer = undefined;
    this.setAsDefaultReducer = undefined;
  }
}
