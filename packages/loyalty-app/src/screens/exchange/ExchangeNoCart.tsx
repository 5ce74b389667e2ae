import { View } from 'react-native';
import { getImageUrl } from '../../core/formats';
import { ImageCustom } from '../../kit/ImageCustom';
import { KitIcon } from '../../kit/KitIcon';
import { Text } from '../../kit/Text';
import { styled } from '../../kit/theme';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useBalance } from '../../providers/useBalance';
import { pointsOf, useVoucher } from '../../providers/VoucherProvider';
import type { ScreenProps } from '../../routes/family';
import { Confirmation } from './Confirmation';
import { PointsAfter } from './PointsAfter';
import { useWantedSku, type WantedReward } from './useWantedSku';

/** The last step before the points go for a single reward. */
export function ExchangeNoCart({ route }: ScreenProps<WantedReward>) {
  const { phone, variantText } = route.params;
  const { sku, product, isAvailable, refresh } = useWantedSku(route.params);
  const { productsUrl } = useApiConfig().config;
  const { exchangeSku } = useVoucher();
  const balance = useBalance();
  const price = pointsOf(sku);
  const details = [`Por ${sku.seller}`, variantText, phone && `Telefone: ${phone}`].filter(Boolean);

  return (
    <Confirmation
      page="ExchangeNoCart"
      successPage="SuccessExchangeNoCart"
      reviewPage="NoCartBag"
      params={route.params}
      canExchange={isAvailable && balance.covers(price) === true}
      send={(decision, onEnd) => exchangeSku(decision, sku, onEnd, phone)}
      refresh={refresh}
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
    </Confirmation>
  );
}

const Balance = styled(View)(theme => ({
  padding: 24,
  backgroundColor: theme.colorsZolt.backgrounds.emphasisLight,
}));
