import type { Navigator } from '@zq-bc/ports';
import type {
  NewPaymentCard,
  Observer,
  PaymentCardRegisterController,
  PaymentCardRepository,
} from '../../contracts';
import { ReducerHolder } from '../ReducerHolder';

/** What the back end says when the customer has no address that a card could belong to. */
const NO_ADDRESS = 'Endereço não encontrado';

export class PaymentCardRegisterControllerImpl
  extends ReducerHolder<NewPaymentCard>
  implements PaymentCardRegisterController
{
  private typeReducer?: Observer<string>;

  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async registerPaymentCard(card: NewPaymentCard, close?: () => void): Promise<void> {
    try {
      await this.cards.registerCard(card);
      this.reducer?.onSuccess(card);
      this.navigate(close);
    } catch (error) {
      this.reducer?.onError(
        (error as Error).message === NO_ADDRESS
          ? 'Endereço não cadastrado. Por favor, adicione um endereço para continuar.'
          : 'Não deixe de comprar com a gente, é só revisar os dados do seu cartão.',
      );
    }
  }

  async creditCardType(cardNumber: string): Promise<void> {
    try {
      this.typeReducer?.onSuccess(await this.cards.creditCardType(cardNumber));
    } catch {
      this.typeReducer?.onError('Erro ao cadastrar o cartão');
    }
  }

  navigate(close = () => this.navigator.goBack()): void {
    close();
  }

  subscribeCardType(reducer: Observer<string>): void {
    this.typeReducer = reducer;
  }

  override unsubscribe(): void {
    super.unsubscribe();
    this.typeReducer = undefined;
  }
}
