import { MONTHLY_FEE, questions } from '../data/club.ts';
import type { Customer } from '../data/customers.ts';
import type {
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

const MONTH = 30 * 86_400_000;
const PAYMENTS = 14;

const findMember = (legacyId: string, { state }: Context): Customer | undefined =>
  state.customers.find(({ user }) => String(user.legacyId) === legacyId);

const day = (offset: number) => new Date(Date.now() + offset).toISOString();

function getCustomerPlanInfo(
  { legacyId }: QueryGetCustomerPlanInfoArgs,
  context: Context,
): PrimePlanInfo | null {
  const customer = findMember(legacyId, context);
  if (!customer) return null;
  if (!customer.isPrime) return { access: false, showCancellation: false };
  return {
    access: true,
    showCancellation: true,
    data: {
      planName: 'Mensal',
      value: MONTHLY_FEE,
      cartToken: customer.cards.find(({ isDefault }) => isDefault)?.gatewayId,
      status: 'ATIVO',
      clientId: String(customer.user.id),
      legacyId,
      chargeplanId: '1',
      serviceId: '1',
      createAt: day(-6 * MONTH),
      dtAccession: day(-6 * MONTH),
      dtStart: day(-MONTH / 2),
      dtEnd: day(MONTH / 2),
      dtValidity: day(MONTH / 2),
      updateAt: day(-MONTH / 2),
      vuc: customer.user.vucCode,
    },
  };
}

function createCustomerPrimeOptin(
  { legacyId, creditCardToken }: QueryCreateCustomerPrimeOptinArgs,
  context: Context,
): PrimeOptin | null {
  const customer = findMember(legacyId, context);
  if (!customer) return null;
  customer.isPrime = true;
  return {
    customerId: String(customer.user.id),
    legacyId,
    creditCardToken,
    status: 'ATIVO',
    plan: 'Mensal',
    payment: { internalStatus: 'PAID' },
  };
}

function cancelSubisribe({ legacyId }: QueryCancelSubisribeArgs, context: Context): PrimeCancellation {
  const customer = findMember(legacyId, context);
  if (!customer?.isPrime) return { result: false };
  customer.isPrime = false;
  return { result: true };
}

const changeCardPrime = ({ legacyId }: QueryChangeCardPrimeArgs, context: Context): PrimeCardChange => ({
  status: findMember(legacyId, context)?.isPrime ? 'SUCCESS' : 'ERROR',
});

function listPrimePayments(
  { legacyId, size, page }: QueryListPrimePaymentsArgs,
  context: Context,
): PrimePayments {
  const member = findMember(legacyId, context);
  const pageSize = Number(size) || 10;
  const pageNumber = Number(page) || 1;
  const all = Array.from({ length: member?.isPrime ? PAYMENTS : 0 }, (_, index) => ({
    amount: MONTHLY_FEE,
    creationDate: day(-index * MONTH),
    chargeStatus: 'PAID',
    externalId: `cobranca-${PAYMENTS - index}`,
    externalUrl: `${context.origin}/billets/${PAYMENTS - index}`,
    internalStatus: 'PAID',
    cardId: member?.cards[0]?.gatewayId,
  }));
  return {
    transactions: all.slice((pageNumber - 1) * pageSize, pageNumber * pageSize),
    totalPages: Math.ceil(all.length / pageSize),
    pageNumber,
  };
}

export const clubQueries = {
  isAvailablePrime: () => ({ isAvailable: true }),
  isPrime: ({ legacyId }: QueryIsPrimeArgs, context: Context) =>
    findMember(legacyId, context)?.isPrime ?? false,
  getCustomerPlanInfo,
  createCustomerPrimeOptin,
  cancelSubisribe,
  changeCardPrime,
  listPrimePayments,
  listFaq: () => ({ asks: questions }),
};
