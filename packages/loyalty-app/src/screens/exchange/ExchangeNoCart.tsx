import { useEffect } from 'react';
import { View } from 'react-native';
import { getImageUrl } from '../../core/formats';
import { Button } from '../../kit/Button';
import { ImageCustom } from '../../kit/ImageCustom';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useBalance } from '../../providers/useBalance';
import { pointsOf, useVoucher } from '../../providers/VoucherProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { PointsAfter } from './PointsAfter';
import { useExchange } from './useExchange';
import { useWantedSku, type WantedReward } from './useWantedSku';

/** The last step before the points go for a single reward. */
export function ExchangeNoCart({ route }: ScreenProps<WantedReward>) {
  const { phone, variantText } = route.params;
  const { sku, product, isAvailable, refresh } = useWantedSku(route.params);
  const { productsUrl } = useApiConfig().config;
  const { exchangeSku } = useVoucher();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const balance = useBalance();
  const price = pointsOf(sku);
  const { exchange, isExchanging } = useExchange({
    send: onEnd => exchangeSku(sku, onEnd, phone),
    successPage: 'SuccessExchangeNoCart',
    page: 'ExchangeNoCart',
    reviewPage: 'NoCartBag',
    params: route.params,
    refresh,
  });

  useEffect(() => void trackScreenView('page_view', 'confirmar-troca'), [trackScreenView]);

  const confirm = () => {
    void trackLogEvent('confirmar-troca', 'clique:botao', 'confirmar-troca');
    void exchange();
  };
  const details = [`Por ${sku.seller}`, variantText, phone && `Telefone: ${phone}`].filter(Boolean);

  return (
    <Page
      title="Confirmar troca"
      foot={
        <Button
          text="Confirmar troca"
          loading={isExchanging}
          disabled={!isAvailable || !balance.covers(price)}
          onPress={confirm}
        />
      }
    >
      <ImageCustom
        contentFit="contain"
        source={{
          uri: getImageUrl(productsUrl, product.primaryFullImageURL ?? product.primarySmallImageURL),
        }}
        style={{ width: '100%', height: 180 }}
      />
      <View style={{ gap: 8, padding: 16, paddingVertical: 24 }}>
        <Text type="h3" align="center" role="heading">
          {sku.displayName}
        </Text>
        {details.map(detail => (
          <Text key={detail} align="center" colorName="grey5">
            {detail}
          </Text>
        ))}
      </View>
      <Balance>
        <PointsAfter price={price} />
      </Balance>
      <View style={{ flexDirection: 'row', gap: 16, alignItems: 'center', padding: 16, paddingVertical: 24 }}>
        <KitIcon source="ticket-alt" size={40} />
        <Text style={{ flex: 1 }}>O código para usar seu prêmio fica em Minhas trocas.</Text>
      </View>
    </Page>
  );
}

const Balance = styled(View)(theme => ({
  padding: 24,
  backgroundColor: theme.colorsZolt.backgrounds.emphasisLight,
}));
