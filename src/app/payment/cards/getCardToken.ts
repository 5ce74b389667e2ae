import { Container } from '~/app/core/container';
import { cleanCreditCard, removeAccents } from '~/app/core/format';
import { query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';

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

const TIME_LIMIT = 20_000;
const INVALID = 422;

/** The customer's own address, which the bank compares. */
function getBillingAddress() {
  const { defaultAddress } = Container.get(UserProvider).state;
  if (!defaultAddress) return undefined;
  const { street, complement, zipCode, city, uf, state } = defaultAddress;
  return { line_1: street, line_2: complement, zip_code: zipCode, city, state: uf ?? state, country: 'BR' };
}

/** Has the card gateway give a token in the card's place. */
export async function getCardToken(card: TypedCard): Promise<CardToken> {
  const session = Container.get(UserProvider);
  const customer = session.getCustomerId();
  const answer = await query('get-mundipagg-token', undefined, { fetchPolicy: 'no-cache' });
  const url = answer.error ? undefined : answer.data.getMundiPaggToken;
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
      billing_address: getBillingAddress(),
    },
  };
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
      signal: AbortSignal.timeout(TIME_LIMIT),
    });
    if (response.status === INVALID) return { refusal: 'data' };
    const { id }: { id?: string } = response.ok ? await response.json() : {};
    // Whoever is here by now must not get the other one's card.
    return id && customer === session.getCustomerId() ? { token: id } : { refusal: 'unavailable' };
  } catch {
    return { refusal: 'unavailable' };
  }
}
