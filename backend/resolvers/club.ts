import { MONTH, MONTHLY_FEE, questions } from '../data/club.ts';
import type { Customer } from '../data/customers.ts';
import type {
  CreditCard,
  PrimeCancellation,
  PrimeCardChange,
  PrimeOptin,
  PrimePayments,
  PrimePlanInfo,
  QueryCancelSubisribeArgs,
  QueryChangeCardPrimeArgs,
  QueryCreateCustomerPrimeOptinArgs,
  QueryGetCustomerPlanInfoArgs,
  QueryIsPrimeArgs,
  QueryListPrimePaymentsArgs,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';

const findCustomer = (legacyId: string, { state }: Context): Customer | undefined =>
  state.customers.find(({ user }) => String(user.legacyId) === legacyId);

/** The customer's card with that token, unless it can't be charged. */
const findGoodCard = (customer: Customer, token: string): CreditCard | undefined =>
  customer.cards.find(({ gatewayId, lastNumbers }) => gatewayId === token && lastNumbers !== '0002');

/** A membership that was cancelled holds until the end of the month that was paid. */
export const clubOf = (customer?: Customer): Customer['club'] =>
  (customer?.club?.until ?? Number.POSITIVE_INFINITY) > Date.now() ? (customer?.club ?? null) : null;

const toText = (time: number) => new Date(time).toISOString();
const monthsSince = (since: number) => Math.floor((Date.now() - since) / MONTH);
const paidUntil = (since: number) => since + (monthsSince(since) + 1) * MONTH;

function getCustomerPlanInfo(
  { legacyId }: QueryGetCustomerPlanInfoArgs,
  context: Context,
): PrimePlanInfo | null {
  const customer = findCustomer(legacyId, context);
  if (!customer) return null;
  const club = clubOf(customer);
  if (!club) return { access: false, showCancellation: false };
  const end = toText(paidUntil(club.since));
  const start = toText(paidUntil(club.since) - MONTH);
  return {
    access: true,
    showCancellation: !club.until,
    data: {
      planName: 'Mensal',
      value: MONTHLY_FEE,
      cartToken: club.gatewayId,
      status: club.until ? 'CANCELADO' : 'ATIVO',
      clientId: String(customer.user.id),
      legacyId,
      chargeplanId: '1',
      serviceId: '1',
      createAt: toText(club.since),
      dtAccession: toText(club.since),
      dtStart: start,
      dtEnd: end,
      dtValidity: end,
      updateAt: start,
      vuc: customer.user.vucCode,
    },
  };
}

function createCustomerPrimeOptin(
  { legacyId, creditCardToken }: QueryCreateCustomerPrimeOptinArgs,
  context: Context,
): PrimeOptin | null {
  const customer = findCustomer(legacyId, context);
  if (!customer) return null;
  const card = findGoodCard(customer, creditCardToken);
  if (card) customer.club = { since: clubOf(customer)?.since ?? Date.now(), gatewayId: creditCardToken };
  return {
    customerId: String(customer.user.id),
    legacyId,
    creditCardToken,
    status: card ? 'ATIVO' : 'PENDENTE',
    plan: 'Mensal',
    payment: { internalStatus: card ? 'PAID' : 'REFUSED' },
  };
}

function cancelSubisribe({ legacyId }: QueryCancelSubisribeArgs, context: Context): PrimeCancellation {
  const club = clubOf(findCustomer(legacyId, context));
  if (!club || club.until) return { result: false };
  club.until = paidUntil(club.since);
  return { result: true };
}

function changeCardPrime(
  { legacyId, creditCardToken }: QueryChangeCardPrimeArgs,
  context: Context,
): PrimeCardChange {
  const customer = findCustomer(legacyId, context);
  const club = clubOf(customer);
  if (!customer || !club || !findGoodCard(customer, creditCardToken)) return { status: 'ERROR' };
  club.gatewayId = creditCardToken;
  return { status: 'SUCCESS' };
}

function listPrimePayments(
  { legacyId, size, page }: QueryListPrimePaymentsArgs,
  context: Context,
): PrimePayments {
  const club = clubOf(findCustomer(legacyId, context));
  const pageSize = Number(size) || 10;
  const pageNumber = Number(page) || 1;
  const months = club ? monthsSince(club.since) : -1;
  const all = Array.from({ length: months + 1 }, (_, index) => ({
    amount: MONTHLY_FEE,
    creationDate: toText((club?.since ?? 0) + (months - index) * MONTH),
    chargeStatus: 'PAID',
    externalId: `cobranca-${months - index + 1}`,
    externalUrl: `${context.origin}/club-payments/${months - index + 1}`,
    internalStatus: 'PAID',
    cardId: club?.gatewayId,
  }));
  return {
    transactions: all.slice((pageNumber - 1) * pageSize, pageNumber * pageSize),
    totalPages: Math.ceil(all.length / pageSize),
    pageNumber,
  };
}

export const clubQueries = {
  isAvailablePrime: ({ legacyId }: QueryIsPrimeArgs, context: Context) => ({
    isAvailable: findCustomer(legacyId, context) !== undefined,
  }),
  isPrime: ({ legacyId }: QueryIsPrimeArgs, context: Context) =>
    Boolean(clubOf(findCustomer(legacyId, context))),
  getCustomerPlanInfo,
  createCustomerPrimeOptin,
  cancelSubisribe,
  changeCardPrime,
  listPrimePayments,
  listFaq: () => ({ asks: questions }),
};
