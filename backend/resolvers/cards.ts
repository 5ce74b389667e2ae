import type { Customer } from '../data/customers.ts';
import { serviceError } from '../errors.ts';
import type {
  CreditCard,
  CreditCardInput,
  MutationChangeDefaultCreditCardArgs,
  MutationCreateCreditCardArgs,
  MutationRemoveCreditCardArgs,
  QueryCreditCardTokenArgs,
  QueryCreditCardTypeArgs,
  QueryGetMundiPaggTokenArgs,
  QueryListCreditCardArgs,
} from '../schema.generated.ts';
import { usesOf } from '../subscriptions/usesOf.ts';
import { issueToken } from '../tokens.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';

const MINUTE = 60_000;

const brands: [RegExp, string][] = [
  [/^3[47]/, 'AE'],
  [/^3[068]/, 'DI'],
  [/^35/, 'Jcb'],
  [/^4/, 'VI'],
  [/^5/, 'MC'],
  [/^60/, 'HI'],
  [/^6/, 'EL'],
];

export const cardBrand = (number: string) =>
  brands.find(([digits]) => digits.test(number.replace(/\D/g, '')))?.[1];

function findCard(customer: Customer, idString: string): CreditCard {
  const card = customer.cards.find(other => other.idString === idString);
  if (!card) throw serviceError('Cartão não encontrado.');
  return card;
}

/** Puts a card that the gateway knows among the customer's. */
export function saveCard({ cardToken, ownerName }: CreditCardInput, customer: Customer, { state }: Context) {
  const { cards, user } = customer;
  const known = state.cardTokens.get(cardToken ?? '');
  if (!known) throw serviceError('Revise os dados do cartão de crédito.');
  const id = state.nextId();
  const card: CreditCard = {
    id,
    idString: `cartao-${id}`,
    type: known.type,
    lastNumbers: known.lastNumbers,
    ownerName: ownerName ?? known.ownerName ?? user.name,
    isDefault: cards.length === 0,
    gatewayId: cardToken,
    isCardMarketplace: false,
    isInActiveSubscription: false,
    subscriptions: [],
  };
  cards.push(card);
  return card;
}

function createCreditCard({ creditCard, token }: MutationCreateCreditCardArgs, context: Context): boolean {
  const customer = requireCustomer({ token }, context);
  if (customer.addresses.length === 0) throw serviceError('Endereço não encontrado');
  saveCard(creditCard, customer, context);
  return true;
}

function removeCreditCard(
  { creditCardIdString, token }: MutationRemoveCreditCardArgs,
  context: Context,
): boolean {
  const customer = requireCustomer({ token }, context);
  const removed = findCard(customer, creditCardIdString);
  customer.cards = customer.cards.filter(card => card !== removed);
  const [first] = customer.cards;
  if (removed.isDefault && first) first.isDefault = true;
  return true;
}

function changeDefaultCreditCard(
  { creditCardIdString, token }: MutationChangeDefaultCreditCardArgs,
  context: Context,
): CreditCard {
  const customer = requireCustomer({ token }, context);
  const chosen = findCard(customer, creditCardIdString);
  for (const card of customer.cards) card.isDefault = card === chosen;
  return chosen;
}

export const cardQueries = {
  listCreditCard(asked: QueryListCreditCardArgs, context: Context): CreditCard[] {
    const customer = requireCustomer(asked, context);
    return customer.cards.map(card => ({
      ...card,
      ...usesOf(customer, ({ walletId }) => walletId === card.idString, context.state),
    }));
  },
  getMundiPaggToken: (_: QueryGetMundiPaggTokenArgs, { origin }: Context) => `${origin}/cards/tokens`,
  creditCardType: ({ creditCardNumber }: QueryCreditCardTypeArgs) => cardBrand(creditCardNumber) ?? null,
  creditCardToken: (asked: QueryCreditCardTokenArgs, context: Context) =>
    issueToken('gateway', String(requireCustomer(asked, context).user.id), 30 * MINUTE),
};

export const cardMutations = { createCreditCard, removeCreditCard, changeDefaultCreditCard };
