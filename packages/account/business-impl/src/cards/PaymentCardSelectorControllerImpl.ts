import type { Navigator } from '@zq-bc/ports';
import type {
  ChoiceStrategy,
  PaymentCard,
  PaymentCardRepository,
  PaymentCardSelectorController,
} from '../../contracts';
import { PaymentCardsControllerImpl } from './PaymentCardsControllerImpl';

export class PaymentCardSelectorControllerImpl
  extends PaymentCardsControllerImpl
  implements PaymentCardSelectorController
{
  constructor(
    cards: PaymentCardRepository,
    navigator: Navigator,
    private readonly strategy: ChoiceStrategy<PaymentCard>,
  ) {
    super(cards, navigator);
  }

  selectCard(card: PaymentCard): void {
    this.strategy.execute(card);
  }
}
