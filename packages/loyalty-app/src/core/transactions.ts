/** A member's activity with everything at its top level. An exchange's details come like this. */
interface FlatActivity {
  TypeCode?: string | null;
  StatusCode?: string | null;
  AcrlStatusCode?: string | null;
  PartyName?: string | null;
  RedemptionValue?: number | null;
  AccrualedValue?: number | null;
  Points?: number | null;
  TransactionEO_AlternativeDescription_c?: string | null;
  AccrualPromotionName?: string | null;
  RedemptionPromotionName?: string | null;
}

const EARNED = 'ORA_TXN_ACC';
const SPENT = 'ORA_TXN_RED';
const isExpired = (activity?: FlatActivity) => activity?.AcrlStatusCode === 'ORA_LOY_EXPIRED';

export function getTypeOfTransaction(activity?: FlatActivity): 'add' | 'subtraction' | '' {
  if (activity?.TypeCode === EARNED) return 'add';
  if (activity?.RedemptionValue) return 'subtraction';
  return activity?.AccrualedValue ? 'add' : '';
}

export function getTransactionState(activity?: FlatActivity): 'canceled' | 'expired' | 'active' {
  if (activity?.StatusCode === 'ORA_TXN_STAT_CNCL') return 'canceled';
  return isExpired(activity) ? 'expired' : 'active';
}

export const getTransactionVendor = (activity?: FlatActivity): string => activity?.PartyName || 'Zolt';

export function getValueOfTransaction({
  TypeCode,
  AccrualedValue,
  RedemptionValue,
}: FlatActivity = {}): number {
  if (TypeCode === EARNED) return AccrualedValue ?? 0;
  return (TypeCode === SPENT && (AccrualedValue || RedemptionValue)) || 0;
}

export function getTransactionDescription(activity: FlatActivity = {}): string {
  const { Points, TypeCode, AccrualPromotionName, RedemptionPromotionName } = activity;
  if (isExpired(activity)) {
    if (!Points) return '';
    return Points > 1 ? 'zolt expirados' : 'zolt expirado';
  }
  const promotions =
    { [EARNED]: [AccrualPromotionName], [SPENT]: [RedemptionPromotionName, AccrualPromotionName] }[
      TypeCode ?? ''
    ] ?? [];
  return [activity.TransactionEO_AlternativeDescription_c, ...promotions].find(Boolean) ?? '';
}

export const getTransactionDataFormatted = (activity?: FlatActivity) => ({
  /** The partner's name, which its icon goes by */
  icon: activity?.PartyName,
  vendor: getTransactionVendor(activity),
  typeOfTransaction: getTypeOfTransaction(activity),
  transactionDetail: getTransactionDescription(activity),
  transactionState: getTransactionState(activity),
  valueOfTransaction: getValueOfTransaction(activity),
});
