import { toBillingAddress } from '@zq-bc-account/business-impl/contracts';
import { Container } from '~/app/core/container';
import { cleanCreditCard, removeAccents } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { MundiPaggProvider } from './MundiPaggProvider';

/** A card as it was typed. It goes to the gateway alone, and is kept nowhere. */
export interface TypedCard {
  cardNumber: string;
  ownerName: string;
  expirationMonth: string;
  expirationYear: string;
  code: string;
  type?: string;
}

export type CardToken = { token: string } | { refusal: 'data' | 'unavailable' };

const INVALID = 422;

/** Has the card gateway give a token in the card's place. */
export async function getCardToken(card: TypedCard): Promise<CardToken> {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  const gateway = await query('get-mundipagg-token', undefined, { fetchPolicy: 'no-cache' });
  const url = gateway.error ? undefined : gateway.data.getMundiPaggToken;
  if (!url) return { refusal: 'unavailable' };
  const body = {
    type: 'card',
    card: {
      number: cleanCreditCard(card.cardNumber),
      holder_name: removeAccents(card.ownerName),
      exp_month: card.expirationMonth,
      exp_year: card.expirationYear,
      cvv: card.code,
      label: card.type,
      billing_address: toBillingAddress(session.state.defaultAddress),
    },
  };
  const answer = await Container.get(MundiPaggProvider).getCardToken(url, body);
  if (answer.status === INVALID) return { refusal: 'data' };
  // Whoever is here by now must not get the other one's card.
  const isSame = customer === session.getCustomerId();
  return answer.id && isSame ? { token: answer.id } : { refusal: 'unavailable' };
}
