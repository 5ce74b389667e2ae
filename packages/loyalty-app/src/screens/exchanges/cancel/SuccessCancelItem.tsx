/*
 * Confirms a cancellation and tells how many points come back. On mounting it reports the refund
 * and the screen views, and in the stand-alone app also asks a provider for fresh counts. What it
 * shows and reports comes from the route's parameters. Both the buttons and the back button start
 * navigation over, so the member does not return to the form of a finished cancellation.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { formatToThousand } from '../../../core/formats';
import { knowsRoute, startOver } from '../../../core/navigation';
import { isStandAlone } from '../../../core/settings';
import { Button } from '../../../kit/Button';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useMembreVoucher } from '../../../providers/MemberVoucherProvider';
import { useOrders } from '../../../providers/OrderProvider';
import type { ScreenProps } from '../../../routes/family';
import { ResultBand } from '../../../routes/ResultBand';
import { useBackButton } from '../../../routes/useBackButton';
import { useSelector } from '../../../store/store';

/**
 * CancelItem fills the required fields and, where it has product details, skuId and brand. The
 * rest may be undefined, and the refund event takes them as they are.
 */
interface SuccessCancelItemParams {
  id: string;
  /** The points that come back */
  valueZolt: number;
  /**
   * Holds the voucher's number instead when the reward was exchanged without an order.
   */
  orderNumber: string;
  itemName: string;
  /**
   * CancelItem puts the voucher's status code here, as it was when the cancellation was opened.
   */
  dimension4: string;
  skuId?: string;
  brand?: string;
  itemCategory?: string;
  index?: number;
  dimension3?: string;
  itemList?: string;
}

/** The exchange has been taken back. */
export function SuccessCancelItem({ route }: ScreenProps<SuccessCancelItemParams>) {
  // The points are taken out by themselves because they are both reported as the price and shown
  // in the text.
  const { valueZolt, ...item } = route.params;
  const { analyticsZQEvent, trackScreenView, trackAdjustEvent, trackLogEvent } = useAnalytics();
  const { getTotalAvailableVouchers } = useMembreVoucher();
  const { getOrdersQuantity } = useOrders();
  // The same test as in MyExchanges, so the count refreshed below belongs to the kind of list in
  // use.
  const isCart = useSelector(state => state.configFeatureReducer.configFeature.multItens === true);

  // An effect event may read parameters and flag without listing them as dependencies. With the
  // empty list below, a later change of the flag does not report the refund a second time.
  const report = useEffectEvent(() => {
    const page = `/zolt/minhas_trocas/${item.id}`;
    void analyticsZQEvent('refund', {
      screenName: `${page}/cancelamento_step2`,
      item_id: item.skuId,
      price: valueZolt,
      item_name: item.itemName,
      item_category: item.itemCategory,
      item_brand: item.brand,
      index: item.index,
      dimension3: item.dimension3,
      dimension4: item.dimension4,
      item_list_name: item.itemList,
    });
    void analyticsZQEvent('screenView', { screenName: `${page}/cancelamento_sucesso` });
    void trackScreenView('page_view', `cancelar-item-${item.orderNumber}/sucesso`);
    void trackAdjustEvent('q7vn2x');
    // One of the two counts is refreshed: orders where the flag is on, vouchers otherwise.
    if (isStandAlone()) void (isCart ? getOrdersQuantity() : getTotalAvailableVouchers());
  });
  useEffect(() => report(), []);
  useBackButton(() => startOver('Home'));

  // Logs the press before navigation starts over. The buttons are drawn only for routes this app
  // knows, so `screen` is one it can open.
  const leave = (label: string, screen: string) => {
    void trackLogEvent('cancelar-item:sucesso', 'clique:botao', label);
    startOver(screen);
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <ResultBand title="Item cancelado com sucesso" />
      <View style={{ gap: 16, padding: 16, paddingTop: 24, paddingBottom: 32 }}>
        <Text style={{ marginBottom: 16 }}>
          {`Você receberá o estorno de ${formatToThousand(valueZolt)} zolt em até 24 horas. Acompanhe esta e todas as suas transações em ”Minhas atividades”`}
        </Text>
        {knowsRoute('Explore') && (
          <Button text="Explorar prêmios" onPress={() => leave('explorar-premios', 'Explore')} />
        )}
        {knowsRoute('Extract') && (
          <Button
            text="Ir para Minhas atividades"
            buttonBackgroundColor="primaryLight"
            onPress={() => leave('minhas-atividades', 'Extract')}
          />
        )}
      </View>
    </ScrollView>
  );
}
