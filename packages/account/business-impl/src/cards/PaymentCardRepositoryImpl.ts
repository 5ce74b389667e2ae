import type { CacheStore, EndpointConfig, FetchAnswer, Networking } from '@zq-bc/ports';
import type { NewPaymentCard, PaymentCard, PaymentCardRepository } from '../../contracts';
import type { Operations } from '../Operations';

const twoDigits = (month: string) => month.padStart(2, '0');

/** The customer's cards. Numbers and security codes go to the card gateway only, which gives a token for them. */
export class PaymentCardRepositoryImpl implements PaymentCardRepository {
  constructor(
    private readonly operations: Operations,
    private readonly gateway: Networking,
    private readonly endpoints: EndpointConfig,
    private readonly cache: CacheStore,
  ) {}

  async getCards(): Promise<PaymentCard[]> {
    const answer = await this.operations.run<{ listCreditCard?: PaymentCard[] | null }>(
      'PaymentCardRepository.getCards',
    );
    const cards = answer.listCreditCard ?? [];
    await this.cache.set('@account:cards', cards);
    return cards;
  }

  async registerCard(card: NewPaymentCard): Promise<unknown> {
    card.cardToken = await this.generateCardToken(card);
    card.expirationMonth = twoDigits(card.expirationMonth);
    const { cardNumber, code, ...creditCard } = card;
    return this.operations.run('CreditCardRepository.registerCard', { creditCard });
  }

  async generateCardToken(card: NewPaymentCard): Promise<string> {
    const { getMundiPaggToken: address } = await this.getMundiPaggToken();
    if (!address) throw new Error('The back end named no card gateway');
    const endpoint = this.endpoints.getEndpoint('PaymentCardRepository.createCardTokenEndpointConfig');
    const body = {
      type: 'card',
      card: {
        number: card.cardNumber,
        holder_name: card.ownerName,
        exp_month: twoDigits(card.expirationMonth),
        exp_year: card.expirationYear,
        cvv: card.code,
        label: card.type,
        billing_address: card.billingAddress,
      },
    };
    const { data } = await this.gateway.fetch<FetchAnswer<{ id: string }>>(address, { ...endpoint, body });
    return data.id;
  }

  getMundiPaggToken(): Promise<{ getMundiPaggToken?: string | null }> {
    return this.operations.run('CreditCardRepository.getMundiPaggToken');
  }

  async creditCardType(creditCardNumber: string): Promise<string> {
    const key = 'PaymentCardRepository.creditCardType';
    return (await this.operations.run<{ creditCardType: string }>(key, { creditCardNumber })).creditCardType;
  }

  deleteCard(cardId: string): Promise<unknown> {
    return this.operations.run('PaymentCardRepository.deleteCard', { cardId });
  }

  setCardAsDefault(cardId: string): Promise<unknown> {
    return this.operations.run('PaymentCardRepository.setCardAsDefault', { cardId });
  }
}
