import { type EndpointConfig, type FetchAnswer, FetchConfig } from '@zq-bc/ports';
import { mutation, query } from './graphqlEndpoint';

const getCards = `
  query listCreditCard($token: String!) {
    listCreditCard(token: $token) {
      id
      idString
      type
      lastNumbers
      ownerName
      isDefault
      gatewayId
      isCardMarketplace
      isInActiveSubscription
      subscriptions { id name }
    }
  }`;

const registerCard = `
  mutation CreateCreditCard($creditCard: CreditCardInput!, $token: String!) {
    createCreditCard(creditCard: $creditCard, token: $token)
  }`;

const getMundiPaggToken = `
  query getMundiPaggToken($token: String!) {
    getMundiPaggToken(token: $token)
  }`;

const creditCardType = `
  query creditCardType($creditCardNumber: String!) {
    creditCardType(creditCardNumber: $creditCardNumber)
  }`;

const deleteCard = `
  mutation RemoveCreditCard($token: String!, $cardId: String!) {
    removeCreditCard(token: $token, creditCardIdString: $cardId)
  }`;

const setCardAsDefault = `
  mutation ChangeDefaultCreditCard($token: String!, $cardId: String!) {
    changeDefaultCreditCard(token: $token, creditCardIdString: $cardId) { id ownerName isDefault }
  }`;

const brandLookup = query(creditCardType, {
  mapResponse: ({ status, data }: FetchAnswer<{ creditCardType: string | null }>) => {
    return { status, data: { creditCardType: data.creditCardType ?? '' } };
  },
});

/** The customer's cards. The card gateway's address comes from the back end, with every new card. */
export function fileCardEndpoints(endpoints: EndpointConfig): void {
  endpoints
    .addEndpoint('PaymentCardRepository.getCards', query(getCards))
    .addEndpoint('CreditCardRepository.registerCard', mutation(registerCard))
    .addEndpoint('CreditCardRepository.getMundiPaggToken', query(getMundiPaggToken))
    .addEndpoint('CreditCardRepository.creditCardType', brandLookup)
    .addEndpoint('PaymentCardRepository.creditCardType', brandLookup)
    .addEndpoint('PaymentCardRepository.deleteCard', mutation(deleteCard))
    .addEndpoint('PaymentCardRepository.setCardAsDefault', mutation(setCardAsDefault))
    .addEndpoint(
      'PaymentCardRepository.createCardTokenEndpointConfig',
      new FetchConfig({ path: '', method: 'POST', mapResponse: ({ status, data }) => ({ status, data }) }),
    );
}
