import type { GraphQLFailure } from '@zq-bc/ports';
import type { Address } from './addressContracts';
import { CREDIT_CARD_ID, type PaymentCard } from './cardContracts';

const UNCONFIRMED = 403;

/** Whether the back end has refused a login whose password is right, because the account isn't confirmed yet. */
export function isUnconfirmed(failure: unknown): boolean {
  const { graphQLErrors } = (failure ?? {}) as { graphQLErrors?: readonly GraphQLFailure[] };
  return graphQLErrors?.[0]?.extensions?.exception?.status === UNCONFIRMED;
}

/** What an address loses as soon as another postal code is typed, until that one's own has been found. */
export const UNKNOWN_PLACE = { street: '', district: '', city: '', state: '' };

/** How many characters the back end keeps. */
export const LONGEST_ADDRESS = { street: 80, district: 30, city: 30 };

/** How many digits the security code of a brand's cards has. */
export const codeLengthOf = (brand: string): 3 | 4 => (brand === CREDIT_CARD_ID.AMEX ? 4 : 3);

/** Whether a saved card, of whose number only the end is known, is the one that was typed. */
export const isSameCard = (
  { type, lastNumbers }: Pick<PaymentCard, 'type' | 'lastNumbers'>,
  typed: { cardNumber: string; type?: string | null },
): boolean => type === typed.type && lastNumbers.slice(-4) === typed.cardNumber.slice(-4);

type HolderAddress = Pick<Address, 'street' | 'zipCode' | 'city' | 'state'> &
  Partial<Pick<Address, 'uf' | 'complement'>>;

/** The customer's own address as the card gateway takes it. The bank compares it. */
export const toBillingAddress = (address?: HolderAddress | null) =>
  address && {
    line_1: address.street,
    line_2: address.complement,
    zip_code: address.zipCode,
    city: address.city,
    state: address.uf ?? address.state,
    country: 'BR',
  };
