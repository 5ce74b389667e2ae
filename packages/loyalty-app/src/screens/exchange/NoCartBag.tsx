import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { formatToThousand, getImageUrl } from '../../core/formats';
import { Button } from '../../kit/Button';
import { ImageCustom } from '../../kit/ImageCustom';
import { MessageBar } from '../../kit/MessageBar';
import { Text } from '../../kit/Text';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useBalance } from '../../providers/useBalance';
import { pointsOf } from '../../providers/VoucherProvider';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { BalanceLine } from './BalanceLine';
import { itemAnalitycs } from './itemAnalitycs';
import { TooFewPoints } from './TooFewPoints';
import { useWantedSku, type WantedReward } from './useWantedSku';

/** One reward that is exchanged by itself, apart from the bag. */
export function NoCartBag({ route, navigation }: ScreenProps<WantedReward>) {
  const { sku, product, isAvailable } = useWantedSku(route.params);
  const { productsUrl } = useApiConfig().config;
  const analytics = useAnalytics();
  const balance = useBalance();
  const price = pointsOf(sku);
  const total = formatToThousand(price);

  const report = useEffectEvent(() => {
    const { repositoryId, displayName, seller } = sku;
    void analytics.trackLogExtraEvent('begin_checkout', {
      currency: 'BRL',
      value: undefined,
      quantity: 1,
      items: [{ ...itemAnalitycs(displayName, repositoryId, price), coupon: undefined }],
    });
    void analytics.analyticsZQEvent('begin_checkout', {
      screenName: '/zolt/carrinho',
      items: [
        {
          item_id: repositoryId,
          item_name: displayName,
          item_category: product.parentCategory?.repositoryId,
          item_brand: product.brand,
          quantity: 1,
          dimension10: seller,
        },
      ],
      checkout_step: 1,
    });
    void analytics.trackScreenView('page_view', 'resumo');
    void analytics.trackAdjustEvent('b7rjyf');
  });
  useEffect(() => report(), []);

  const leave = () => {
    void analytics.trackAdjustEvent('zeti6g');
    navigation.goBack();
  };
  const confirm = () => {
    void analytics.trackLogEvent(' resumo', 'clique:botao', 'ir-para-confirmaçao');
    navigation.navigate('ExchangeNoCart', { ...route.params, sku });
  };

  return (
    <Page
      title="Confirmar troca"
      closes
      onLeave={leave}
      foot={
        <>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <Text bold>Total em zolt</Text>
            <Text bold>{total}</Text>
          </View>
          <BalanceLine balance={balance} />
          <Button
            text="Ir para confirmação"
            buttonBackgroundColor="green"
            iconLeft
            iconSource="check-circle"
            disabled={!isAvailable || !balance.covers(price)}
            onPress={confirm}
          />
          {balance.covers(price) === false && <TooFewPoints />}
        </>
      }
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 }}>
        <ImageCustom
          contentFit="contain"
          source={{ uri: getImageUrl(productsUrl, product.primarySmallImageURL) }}
          style={{ width: 96, height: 96 }}
        />
        <View style={{ flex: 1 }}>
          <Text type="cap1" colorName="grey5">{`Por ${sku.seller}`}</Text>
          <Text numberOfLines={2}>{sku.displayName}</Text>
          <Text type="h2" align="right" style={{ marginTop: 8 }}>{`${total} zolt`}</Text>
        </View>
      </View>
      {!isAvailable && <MessageBar status="warning" text="Este prêmio não está mais disponível." />}
      <MessageBar
        status="neutral"
        text="Atenção, esse item é trocado separadamente do restante dos itens da sua sacola. Você só poderá trocar um item por vez."
      />
    </Page>
  );
}
