import type {
  QueryGetZoltBalanceArgs,
  QueryNewCheckZoltFlagArgs,
  ZoltBalance,
  ZoltFlag,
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

export const loyaltyQueries = { newCheckZoltFlag, getZoltBalance };
