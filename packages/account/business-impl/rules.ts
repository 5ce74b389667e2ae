import { digitsOf, GoneError, type GraphQLFailure, holds } from '@zq-bc/ports';
import type { Address, AddressInput } from './addressContracts';
import { CREDIT_CARD_ID, type PaymentCard } from './cardContracts';
import type { ConsentRecord } from './consentContracts';

const UNCONFIRMED = 403;

/** The back end's names for the consents. */
export const CONSENT_NAMES = {
  sms: 'sms',
  email: 'email',
  phone: 'telefone',
  appNotification: 'notificacao_app',
  pbm: 'pbm',
  siteAppPharmacy: 'site_app_farmacia',
} as const satisfies Record<keyof ConsentRecord, string>;

type ConsentName = keyof ConsentRecord;
type StoredConsents<Answer> = Partial<Record<(typeof CONSENT_NAMES)[ConsentName], Answer>>;

/** Consents under the back end's names; those that aren't given stay away. */
export const toStoredConsents = <Answer>(given: Partial<Record<ConsentName, Answer>>) =>
  Object.fromEntries(
    Object.entries(given).map(([name, answer]) => [CONSENT_NAMES[name as ConsentName], answer]),
  ) as StoredConsents<Answer>;

export const fromStoredConsents = <Answer>(stored: StoredConsents<Answer>) =>
  Object.fromEntries(
    Object.entries(CONSENT_NAMES).map(([name, storedName]) => [name, stored[storedName] ?? undefined]),
  ) as Record<ConsentName, Answer | undefined>;

/** Whether the back end has refused a login whose password is right, because the account isn't confirmed yet. */
export function isUnconfirmed(failure: unknown): boolean {
  const { graphQLErrors } = (failure ?? {}) as { graphQLErrors?: readonly GraphQLFailure[] };
  return graphQLErrors?.[0]?.extensions?.exception?.status === UNCONFIRMED;
}

/**
 * Whether a telephone, whose digits may be masked, can get a code by SMS. Mobiles have 9 digits and landlines 8, with or
 * without two for the area and two for the country.
 */
export const takesSms = (phone?: string | null): boolean => (phone?.match(/[\d*]/g) ?? []).length % 2 === 1;

/** What an address loses as soon as another postal code is typed, until that one's own has been found. */
export const UNKNOWN_PLACE = { street: '', district: '', city: '', state: '' };

/** How many characters the back end keeps. */
export const LONGEST_ADDRESS = { street: 80, district: 30, city: 30 };

/** Whether this is the address that was typed, which has no id yet when the answer to its creation got lost. */
export const isSameAddress = (saved: AddressInput, typed: AddressInput): boolean =>
  holds(saved, typed, ['name', 'zipCode', 'street', 'number', 'complement']);

type Field = Exclude<keyof AddressInput, 'uf' | 'streetType' | 'isInActiveSubscription'>;

/** What the back end is sent of an address. */
const toAddressInput = (address: AddressInput) => {
  const { name, zipCode, street, number, complement, district, city, phone, isDefault } = address;
  const state = address.uf || address.state;
  const sent = { name, zipCode, street, number, complement, district, city, state, phone, isDefault };
  return sent satisfies Record<Field, unknown>;
};

const asText = (address: AddressInput, field: Field) => {
  const text = String(address[field] ?? '');
  return field === 'zipCode' || field === 'phone' ? digitsOf(text) : text;
};
const typedOfPlace: readonly Field[] = ['zipCode', 'street', 'number', 'complement', 'district'];
const place: readonly Field[] = [...typedOfPlace, 'city', 'state'];

/**
 * The address as it is now, with what was changed here: another phone may have corrected the rest. When that phone has
 * moved it to another postal code, one of the two places holds whole. `known` is the address as it was opened, and what was
 * sent of it since without an answer, which may hold by now.
 */
export function correctAddress(
  held: AddressInput | undefined,
  typed: AddressInput,
  known: readonly AddressInput[] = [{}],
): AddressInput {
  if (!held) throw new GoneError('Este endereço já foi excluído.');
  const now = toAddressInput(held);
  const isChanged = (field: Field) =>
    typed[field] !== undefined && known.some(before => asText(typed, field) !== asText(before, field));
  const isMoved = typed.zipCode !== undefined && asText(typed, 'zipCode') !== asText(now, 'zipCode');
  const isPlaceChanged = typedOfPlace.some(isChanged);
  const changed = (Object.keys(now) as Field[]).filter(field =>
    isMoved && place.includes(field) ? isPlaceChanged : isChanged(field),
  );
  return { ...now, ...Object.fromEntries(changed.map(field => [field, typed[field]])) };
}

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
