import { View } from 'react-native';
import { navigate } from '../../../core/navigation';
import { getProductDetailStatusNotCart } from '../../../core/productStatus';
import { Text, type TextColorName } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import type { Voucher } from '../../../providers/MemberVoucherProvider';
import { StatusLine } from '../StatusLine';
import { ExchangeDetail } from './ExchangeDetail';
import { usageRulesLink } from './usageRulesLink';
import { useExchangeDetails } from './useExchangeDetails';
import { VoucherItem } from './VoucherItem';

const pending = { status: 'Transação pendente', color: 'cautionDark' } as const;

const transactions: Readonly<Record<string, { status: string; color: TextColorName } | undefined>> = {
  ORA_TXN_STAT_PROCESSED: { status: 'Transação aprovada', color: 'successDark' },
  ORA_TXN_STAT_CNCL: { status: 'Transação cancelada', color: 'errorDark' },
  ORA_TXN_STAT_IN_PROG: pending,
  ORA_TXN_STAT_QUEUED: pending,
  ORA_TXN_STAT_REJ: { status: 'Transação rejeitada', color: 'errorDark' },
};

/** How the points' own movement stands; nothing for what the programme calls otherwise. */
export const getTransactionStatus = (code = '') =>
  transactions[code] ?? { status: '', color: 'successDark' as const };

/** A reward that was exchanged by itself. */
export function VoucherDetailNotCart({ item }: { item: Voucher }) {
  const details = useExchangeDetails(item.VoucherNumber);
  const { analyticsZQEvent } = useAnalytics();
  const { voucher = item, sku } = details;
  const { status, color } = getTransactionStatus(details.transaction?.StatusCode);

  const onAskToCancel = () => {
    void analyticsZQEvent('interaction', {
      eventCategory: 'pedido',
      eventAction: 'clicou',
      eventLabel: 'cancelar_pedido',
    });
    void analyticsZQEvent('screenView', {
      screenName: `/zolt/minhas-trocas/${item.VoucherNumber}/cancelamento-step1`,
    });
  };
  const onContinue = () =>
    void analyticsZQEvent('interaction', {
      eventCategory: 'cancelamento',
      eventAction: 'clicou',
      eventLabel: 'step_1',
    });

  return (
    <ExchangeDetail
      item={item}
      // Where the programme has no record of the reward, nothing speaks against a cancellation.
      details={{ ...details, sku: sku ?? {} }}
      partner={sku?.seller}
      isAvailable={voucher.StatusCode === 'ORA_VOUC_STATUS_AVLBL'}
      onAskToCancel={onAskToCancel}
      onContinue={onContinue}
      onCancel={() => navigate('CancelItem', { data: voucher, productDetails: { item }, skuDetails: sku })}
      links={[
        [
          'Detalhes do produto',
          () => navigate('VoucherProductDetail', { longDescription: voucher.LongDescription }),
        ],
        usageRulesLink(sku),
      ]}
    >
      <VoucherItem data={voucher} sku={sku} />
      <View style={{ gap: 8, paddingHorizontal: 16, paddingBottom: 16 }}>
        <StatusLine
          look={getProductDetailStatusNotCart(voucher.StatusCode)}
          text={voucher.VoucherCustomStatus}
        />
        {Boolean(status) && (
          <Text type="body2" colorName={color}>
            {status}
          </Text>
        )}
      </View>
    </ExchangeDetail>
  );
}
