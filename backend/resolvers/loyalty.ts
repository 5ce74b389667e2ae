import { businessError } from '../errors.ts';
import type {
  MutationUpdateZoltOneClickArgs,
  QueryGetZoltBalanceArgs,
  QueryGetZoltCustomerDataArgs,
  QueryNewCheckZoltFlagArgs,
  ZoltBalance,
  ZoltCustomer,
  ZoltFlag,
  ZoltOneClick,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';

const descriptions = { 60: 'Recebido', 61: 'Concluído', 62: 'Recusado' };

/** There is no record of those who have never heard of the programme. */
function newCheckZoltFlag(asked: QueryNewCheckZoltFlagArgs, context: Context): ZoltFlag | null {
  const { loyalty } = requireCustomer(asked, context);
  if (!loyalty) return null;
  const { isMember, oneClickCode } = loyalty;
  return {
    optInFlag: isMember,
    zoltFlag: isMember,
    oneclickStatusCode: oneClickCode,
    oneclickStatusDescription: oneClickCode && descriptions[oneClickCode],
  };
}

function getZoltBalance(asked: QueryGetZoltBalanceArgs, context: Context): ZoltBalance {
  return { score: requireCustomer(asked, context).loyalty?.points ?? 0 };
}

function getZoltCustomerData(asked: QueryGetZoltCustomerDataArgs, context: Context): ZoltCustomer {
  const { user, addresses } = requireCustomer(asked, context);
  return {
    email: user.email,
    phone: user.phoneMobile,
    dateOfBirth: user.birthdate,
    zipcode: addresses[0]?.zipCode,
    idWeb: String(user.id),
  };
}

function updateZoltOneClick(asked: MutationUpdateZoltOneClickArgs, context: Context): ZoltOneClick {
  const customer = requireCustomer(asked, context);
  if (!asked.user.dateOfBirth) throw businessError('Falta a data de nascimento.');
  customer.loyalty = { isMember: false, oneClickCode: 60, points: 0 };
  return { oneclickStatusCode: 60 };
}

export const loyaltyQueries = { getZoltBalance, getZoltCustomerData, newCheckZoltFlag };
export const loyaltyMutations = { updateZoltOneClick };
