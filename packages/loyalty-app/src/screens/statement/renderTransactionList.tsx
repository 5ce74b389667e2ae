import { View } from 'react-native';
import { getTransactionState, getTransactionVendor } from '../../core/transactions';
import { Link } from '../../kit/Link';
import { scene } from '../../kit/picture';
import { Text } from '../../kit/Text';
import type { ZoltTheme } from '../../kit/theme';
import type { Provision, Transaction } from '../../providers/TransactionProvider';
import { StatementRow } from './StatementRow';

/** The theme's caution colour, dark enough to be read on white */
const CAUTION = '#A85800';

const NothingPending = scene('clock', 'coins');

/** Tells what came in from what went out, by the nested records of the statement. */
export function getTypeOfTransaction(activity: Partial<Transaction>): 'add' | 'subtraction' | '' {
  if (activity.TypeCode === 'ORA_TXN_ACC') return 'add';
  if (activity.RedemptionItems?.Value) return 'subtraction';
  return activity.AccrualItems?.AccrualedValue ? 'add' : '';
}

interface List {
  isPending: boolean;
  transaction?: Transaction[] | null;
  provision?: Provision[] | null;
  theme: ZoltTheme;
  /** Leads to the shops on the web where points can be earned. */
  onShop?: () => void;
}

/** The rows of the tab that is open */
export function renderTransactionList({ isPending, transaction, provision, theme, onShop }: List) {
  if (!isPending) return transaction?.map((activity, index) => toRow(activity, index, transaction, theme));
  if (!provision?.length) return <NonePending onShop={onShop} />;
  return provision.map((entry, index) => {
    const counts = ['LOY_PROV_STAT_CONFIRMADA', 'LOY_PROV_STAT_CRIADA'].includes(entry.Status);
    return (
      <StatementRow
        // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its end
        key={index}
        iconUrl={entry.iconUrl}
        label={entry.titleFixed}
        sign={entry.CalculatedCommission > 0 ? '+' : ''}
        points={entry.CalculatedCommission}
        pointsColor={CAUTION}
        isLabelStruck={!counts}
        arePointsStruck={!counts}
        description={entry.Description}
        date={entry.CreationDate}
        isLast={index === provision.length - 1}
      />
    );
  });
}

function toRow(activity: Transaction, index: number, { length }: Transaction[], theme: ZoltTheme) {
  const { successDark, errorDark } = theme.colorsZolt.status;
  const isEarned = getTypeOfTransaction(activity) === 'add';
  const isAtTill = activity.TxnPartnerSubType_c === 'TXN_PDV';
  const vendor = getTransactionVendor(activity);
  return (
    <StatementRow
      key={index}
      iconUrl={activity.IconUrl}
      label={activity.DisplayTransactionType}
      sign={isEarned ? '+' : '-'}
      points={activity.DisplayTransactionValue}
      pointsColor={isEarned ? successDark : errorDark}
      isLabelStruck={getTransactionState(activity) === 'canceled'}
      description={isAtTill ? activity.SubTypeMeaning : activity.Description}
      place={isAtTill && activity.Description ? `${vendor} - ${activity.Description}` : vendor}
      date={activity.TransactionDate}
      isLast={index === length - 1}
    />
  );
}

const NonePending = ({ onShop }: Pick<List, 'onShop'>) => (
  <View style={{ alignItems: 'center', gap: 16, padding: 16 }}>
    <NothingPending />
    <Text align="center" colorName="grey5">
      Você não possui transações pendentes. Assim que tiver, elas aparecerão aqui.
    </Text>
    {onShop && (
      <Link
        iconRight
        icon="chevron-right"
        text="Compre on-line na Loja Zolt "
        buttonStyle={{ justifyContent: 'center' }}
        textStyle={{ fontSize: 20, lineHeight: 24 }}
        onPress={onShop}
      />
    )}
  </View>
);
