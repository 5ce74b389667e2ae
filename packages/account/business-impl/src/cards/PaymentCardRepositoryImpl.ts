import {
  type CacheStore,
  type EndpointConfig,
  type FetchAnswer,
  FetchConfig,
  type Networking,
} from '@zq-bc/ports';
import {
  isSameCard,
  type NewPaymentCard,
  type PaymentCard,
  type PaymentCardRepository,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

const CARDS = '@account:cards';
const TOKEN = 'PaymentCardRepository.createCardTokenEndpointConfig';
/** The card gateway gives a token for a card. */
const tokenisation = {
  method: 'POST' as const,
  mapResponse: ({ data }: FetchAnswer<{ id: string }>) => data.id,
};
const twoDigits = (month: string) => month.padStart(2, '0');

/** The customer's cards. Numbers and security codes go to the card gateway only, which gives a token for them. */
export class PaymentCardRepositoryImpl implements PaymentCardRepository {
  constructor(
    private readonly operations: Operations,
    private readonly gateway: Networking,
    private readonly cache: CacheStore,
    private readonly endpoints: EndpointConfig,
  ) {
    endpoints.addEndpoint(TOKEN, new FetchConfig(tokenisation));
    // Callers ask for it under both names.
    const type = endpoints.getEndpoint('PaymentCardRepository.creditCardType');
    endpoints.addEndpoint('CreditCardRepository.creditCardType', type);
  }

  async getCards(): Promise<PaymentCard[]> {
    const { listCreditCard: cards } = await this.operations.run('PaymentCardRepository.getCards');
    await this.cache.set(CARDS, cards);
    return cards;
  }

  async registerCard(card: NewPaymentCard): Promise<unknown> {
    // The form may not know it yet when the customer is quick.
    card.type ||= await this.creditCardType(card.cardNumber);
    card.cardToken = await this.generateCardToken(card);
    card.expirationMonth = twoDigits(card.expirationMonth);
    const { cardNumber, code, ...creditCard } = card;
    const known = (await this.cache.get<PaymentCard[]>(CARDS)) ?? [];
    const findOut = async () => {
      const isIt = (saved: PaymentCard) =>
        isSameCard(saved, card) && known.every(({ idString }) => idString !== saved.idString);
      return (await this.getCards()).some(isIt) ? { createCreditCard: true } : undefined;
    };
    const key = 'CreditCardRepository.registerCard';
    return this.operations.change(key, { creditCard }, findOut, { sameAs: cardNumber.slice(-4) });
  }

  async generateCardToken(card: NewPaymentCard): Promise<string> {
    const { getMundiPaggToken: address } = await this.getMundiPaggToken();
    if (!address) throw new Error('The back end named no card gateway');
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
    const endpoint = this.endpoints.getEndpoint(TOKEN) as typeof tokenisation;
    return this.gateway.fetch(address, { ...endpoint, body });
  }

  getMundiPaggToken(): Promise<{ getMundiPaggToken?: string | null }> {
    return this.operations.run('CreditCardRepository.getMundiPaggToken');
  }

  async creditCardType(creditCardNumber: string): Promise<string> {
    const answer = await this.operations.run('PaymentCardRepository.creditCardType', { creditCardNumber });
    return answer.creditCardType ?? '';
  }

  deleteCard(cardId: string): Promise<unknown> {
    return this.operations.change('PaymentCardRepository.deleteCard', { cardId }, async () => {
      const isLeft = (await this.getCards()).some(({ idString }) => idString === cardId);
      return isLeft ? undefined : { removeCreditCard: true };
    });
  }

  setCardAsDefault(cardId: string): Promise<unknown> {
    return this.operations.change('PaymentCardRepository.setCardAsDefault', { cardId }, 'repeat');
  }
}
