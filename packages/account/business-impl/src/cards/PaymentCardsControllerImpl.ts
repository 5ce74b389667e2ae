import type { Navigator } from '@zq-bc/ports';
import type { PaymentCard, PaymentCardRepository, PaymentCardsController } from '../../contracts';
import { ReducerHolder } from '../ReducerHolder';

export class PaymentCardsControllerImpl
  extends ReducerHolder<PaymentCard[]>
  implements PaymentCardsController
{
  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async getCards(): Promise<void> {
    this.reducer?.onLoading?.();
    try {
      this.reducer?.onSuccess(await this.cards.getCards());
    } catch {
      this.reducer?.onError('Cartões de crédito não encontrado');
    }
  }

  navigateToCardRegisterScreen(): void {
    this.navigator.navigate('account/card/payment-card-register-screen');
  }

  navigateToCardDetailScreen(params: PaymentCard): void {
    this.navigator.navigate('account/card/payment-card-detail-screen', params);
  }
}
