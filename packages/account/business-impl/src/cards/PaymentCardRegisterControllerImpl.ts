import { captureException, changeFailed, type Navigator, type Observer, Results } from '@zq-bc/ports';
import type { NewPaymentCard, PaymentCardRegisterController, PaymentCardRepository } from '../../contracts';

/** What the back end says when the customer has no address that a card could belong to. */
const NO_ADDRESS = 'Endereço não encontrado';

export class PaymentCardRegisterControllerImpl
  extends Results<NewPaymentCard>
  implements PaymentCardRegisterController
{
  private readonly cardType = new Results<string>();

  constructor(
    private readonly cards: PaymentCardRepository,
    private readonly navigator: Navigator,
  ) {
    super();
  }

  async registerPaymentCard(card: NewPaymentCard, close?: () => void): Promise<void> {
    const asker = this.ask();
    try {
      await this.cards.registerCard(card);
      asker.onSuccess(card);
      this.navigate(close);
    } catch (error) {
      asker.onError(
        (error as Error).message === NO_ADDRESS
          ? 'Endereço não cadastrado. Por favor, adicione um endereço para continuar.'
          : changeFailed(error, 'Não deixe de comprar com a gente, é só revisar os dados do seu cartão.'),
      );
    }
  }

  async creditCardType(cardNumber: string): Promise<void> {
    const asker = this.cardType.ask();
    try {
      asker.onSuccess(await this.cards.creditCardType(cardNumber));
    } catch (error) {
      captureException(error);
      asker.onError('Erro ao cadastrar o cartão');
    }
  }

  navigate(close = () => this.navigator.goBack()): void {
    close();
  }

  subscribeCardType(reducer: Observer<string>): () => void {
    return this.cardType.subscribe(reducer);
  }

  override unsubscribe(): void {
    super.unsubscribe();
    this.cardType.unsubscribe();
  }
}
