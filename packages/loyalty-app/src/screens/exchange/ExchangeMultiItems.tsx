import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useBalance } from '../../providers/useBalance';
import { useVoucher } from '../../providers/VoucherProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { loadItemsBag } from '../../store/bag';
import { dispatch, useSelector } from '../../store/store';
import { CardPart } from './card/CardPart';
import type { ChosenCard } from './card/CreditCard';
import { ExchangeItems } from './ExchangeItems';
import { PointsAfter } from './PointsAfter';
import { useExchange } from './useExchange';

/** The last step before the points go: everything in the bag, for this total. */
export function ExchangeMultiItems({ route }: ScreenProps<{ card?: ChosenCard } | undefined>) {
  const { data, cartAmount, loading, cashPoint } = useSelector(state => state.bag);
  const { exchangeBag } = useVoucher();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const [installments, setInstallments] = useState(1);
  const isCovered = useBalance().covers(cartAmount);
  const card = isCovered === false ? route.params?.card : undefined;
  const { exchange, isExchanging } = useExchange({
    send: onEnd =>
      exchangeBag(
        onEnd,
        card && {
          Token: card.token,
          Value: cashPoint.difference,
          Installments: installments,
          HolderTaxId: card.holderTaxId,
          BillingAddress: card.billingAddress,
        },
      ),
    successPage: 'SuccessExchangeMultiItems',
    page: 'ExchangeMultiItems',
    reviewPage: 'Bag',
    params: route.params,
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
          disabled={!(isCovered || card) || data.length === 0 || loading}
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
        {card && (
          <CardPart lastDigits={card.lastDigits} installments={installments} onChange={setInstallments} />
        )}
      </View>
    </Page>
  );
}
