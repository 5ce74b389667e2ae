import type { Customer, Loyalty } from '../data/customers.ts';
import { accelerators } from '../data/loyalty/accelerators.ts';
import { faqs } from '../data/loyalty/faqs.ts';
import { businessError } from '../errors.ts';
import { accountOf } from '../loyalty/accounts.ts';
import type {
  MutationUpdateZoltFlagArgs,
  MutationUpdateZoltOneClickArgs,
  QueryCheckCpfArgs,
  QueryGetNewAcceleratorsArgs,
  QueryGetPinCodeArgs,
  QueryGetZoltBalanceArgs,
  QueryGetZoltCustomerDataArgs,
  QueryNewCheckZoltFlagArgs,
  ZoltAccelerator,
  ZoltAppFlag,
  ZoltBalance,
  ZoltCustomer,
  ZoltFaq,
  ZoltFlag,
  ZoltOneClick,
  ZoltPinCode,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';
import { toDate } from './offers.ts';

const descriptions = { 60: 'Recebido', 61: 'Concluído', 62: 'Recusado' };
const WELCOME_POINTS = 250;

/** A new request is under way for a while, then granted. */
function settleRequest(loyalty: Loyalty): void {
  if (loyalty.checksLeft === undefined) return;
  if (loyalty.checksLeft > 0) {
    loyalty.checksLeft -= 1;
    return;
  }
  Object.assign(loyalty, { isMember: true, oneClickCode: 61, points: loyalty.points + WELCOME_POINTS });
  loyalty.missions = { isStarted: false, spent: 0 };
  delete loyalty.checksLeft;
}

/** There is no record of those who have never heard of the programme. */
function newCheckZoltFlag(asked: QueryNewCheckZoltFlagArgs, context: Context): ZoltFlag | null {
  const { loyalty } = requireCustomer(asked, context);
  if (!loyalty) return null;
  settleRequest(loyalty);
  const { isMember, hasOptedIn = false, oneClickCode } = loyalty;
  return {
    optInFlag: isMember || hasOptedIn,
    zoltFlag: isMember,
    oneclickStatusCode: oneClickCode,
    oneclickStatusDescription: oneClickCode && descriptions[oneClickCode],
  };
}

function getZoltBalance(asked: QueryGetZoltBalanceArgs, context: Context): ZoltBalance {
  return { score: requireCustomer(asked, context).loyalty?.points ?? 0 };
}

function getZoltCustomerData(asked: QueryGetZoltCustomerDataArgs, context: Context): ZoltCustomer {
  const { user, addresses, loyalty } = requireCustomer(asked, context);
  return {
    registerDate: '2024-02-10',
    email: user.email,
    // Without a mobile phone, one tap isn't enough to join.
    phone: loyalty?.isPreRegistered ? '1932345678' : user.phoneMobile,
    dateOfBirth: user.birthdate,
    zipcode: addresses[0]?.zipCode,
    idWeb: String(user.id),
  };
}

function getPinCode(asked: QueryGetPinCodeArgs, context: Context): ZoltPinCode {
  return { pinCode: accountOf(context.state, requireCustomer(asked, context)).pin ?? null };
}

const checkCpf = ({ cpf }: QueryCheckCpfArgs, { state }: Context): boolean =>
  state.customers.some(({ user }) => user.cpf === cpf.replace(/\D/g, ''));

function getNewAccelerators(asked: QueryGetNewAcceleratorsArgs, context: Context): ZoltAccelerator[] {
  requireCustomer(asked, context);
  return accelerators.map(({ banner, days, ...accelerator }) => ({
    ...accelerator,
    validityEndDate: days === undefined ? null : toDate(days).slice(0, 5),
    image: banner ? [{ type: 'app', url: `${context.origin}/pictures/banners/${banner}-240x150.svg` }] : [],
  }));
}

/** Anybody may read them. */
const getZoltFaqs = (): ZoltFaq[] => faqs;

const startOf = (customer: Customer): Loyalty => {
  customer.loyalty ??= { isMember: false, oneClickCode: null, points: 0 };
  return customer.loyalty;
};

/** Who has been refused is refused again; who is a member stays one. */
function updateZoltOneClick(asked: MutationUpdateZoltOneClickArgs, context: Context): ZoltOneClick {
  const customer = requireCustomer(asked, context);
  if (!asked.user.dateOfBirth) throw businessError('Falta a data de nascimento.');
  const loyalty = startOf(customer);
  if (!loyalty.oneClickCode) Object.assign(loyalty, { oneClickCode: 60, checksLeft: 1 });
  return { oneclickStatusCode: loyalty.oneClickCode ?? 60 };
}

function updateZoltFlag(asked: MutationUpdateZoltFlagArgs, context: Context): ZoltAppFlag {
  const { name, value } = asked.flag;
  if (name !== 'ZOLT_APP') throw businessError('Opção desconhecida.');
  startOf(requireCustomer(asked, context)).hasOptedIn = value;
  return { name, value };
}

export const loyaltyQueries = {
  checkCpf,
  getNewAccelerators,
  getPinCode,
  getZoltBalance,
  getZoltCustomerData,
  getZoltFaqs,
  newCheckZoltFlag,
};
export const loyaltyMutations = { createZoltFaqUseful: () => true, updateZoltFlag, updateZoltOneClick };
