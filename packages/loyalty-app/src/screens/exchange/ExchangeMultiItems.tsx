import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useBalance } from '../../providers/useBalance';
import { useVoucher } from '../../providers/VoucherProvider';
import { Page } from '../../routes/Page';
import { loadItemsBag } from '../../store/bag';
import { dispatch, useSelector } from '../../store/store';
import { ExchangeItems } from './ExchangeItems';
import { PointsAfter } from './PointsAfter';
import { useExchange } from './useExchange';

/** The last step before the points go: everything in the bag, for this total. */
export function ExchangeMultiItems() {
  const { data, cartAmount, loading } = useSelector(state => state.bag);
  const { exchangeBag } = useVoucher();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const balance = useBalance();
  const { exchange, isExchanging } = useExchange({
    send: exchangeBag,
    successPage: 'SuccessExchangeMultiItems',
    page: 'ExchangeMultiItems',
    refresh: () => dispatch(loadItemsBag()),
  });

  useEffect(() => void trackScreenView('page_view', 'confirmar-troca'), [trackScreenView]);

  const confirm = () => {
    void trackLogEvent('confirmar-troca', 'clique:botao', 'confirmar-troca');
    void exchange();
  };

  return (
    <Page
      title="Confirmar troca"
      foot={
        <Button
          text="Confirmar troca"
          loading={isExchanging}
          disabled={!balance.covers(cartAmount) || data.length === 0 || loading}
          onPress={confirm}
        />
      }
    >
      <Text type="h4" bold role="heading" style={{ margin: 16, marginTop: 24 }}>
        Seus prêmios
      </Text>
      <ExchangeItems items={data} />
      <View style={{ padding: 16, paddingVertical: 24 }}>
        <PointsAfter price={cartAmount} />
      </View>
    </Page>
  );
}
