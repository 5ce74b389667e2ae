import { captureException, type Navigator, Results } from '@zq-bc/ports';
import type { PaymentCard, PaymentCardRepository, PaymentCardsController } from '../../contracts';

export class PaymentCardsControllerImpl extends Results<PaymentCard[]> implements PaymentCardsController {
  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async getCards(): Promise<void> {
    const asker = this.ask();
    asker.onLoading();
    try {
      asker.onSuccess(await this.cards.getCards());
    } catch (error) {
      captureException(error);
      asker.onError('Cartões de crédito não encontrado');
    }
  }

  navigateToCardRegisterScreen(): void {
    this.navigator.navigate('account/card/payment-card-register-screen');
  }

  navigateToCardDetailScreen(params: PaymentCard): void {
    this.navigator.navigate('account/card/payment-card-detail-screen', params);
  }
}
