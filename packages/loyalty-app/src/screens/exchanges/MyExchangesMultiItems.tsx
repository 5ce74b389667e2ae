/*
 * Shows orders as cards, one for each item, in two tabs that share a single ScrollView. Mounting,
 * and later a new value of `changes`, asks for the order count and for both lists, so switching
 * tabs merely picks the page to draw. Each tab's scroll position is kept in a ref and put back
 * when the tab returns. A tap is logged and opens VoucherDetail with the item and its order, and
 * the order is what makes that screen take its multi-item form.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { navigate } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { ErrorApi } from '../../kit/ErrorApi';
import { LoadingSticks } from '../../kit/LoadingSticks';
import { useAnalytics } from '../../providers/AnalyticsProvider';
import { type Order, type OrderItem, useOrders } from '../../providers/OrderProvider';
import { useVoucher } from '../../providers/VoucherProvider';
import { loadItemsBag } from '../../store/bag';
import { dispatch, useSelector } from '../../store/store';
import { BagButton } from '../exchange/BagButton';
import { EmptyReturnScreenNavigation, ExchangesFrame, MoreButton } from './ExchangesFrame';
import { VoucherCard } from './VoucherCard';

/** The member's orders, each with the rewards that were exchanged together. */
export function MyExchangesMultiItems() {
  const orders = useOrders();
  const { getOrders, getOrdersQuantity } = orders;
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { changes } = useVoucher();
  const cartAmount = useSelector(state => state.bag.cartAmount);
  const [isRecent, setIsRecent] = useState(true);
  const list = useRef<ScrollViewInstance>(null);
  // A ref and not state: onScroll writes here many times a second, and that must not cause
  // renders.
  const offsets = useRef({ recent: 0, finished: 0 });
  const tab = isRecent ? 'recent' : 'finished';
  const page = isRecent ? orders.ordersRecent : orders.ordersFinished;

  // Serves the first load and the retry button alike. Both lists are asked for whichever tab is
  // open.
  const load = () => {
    void getOrdersQuantity();
    void getOrders('RECENT');
    void getOrders('NOT_RECENT');
  };
  // An effect event reads the current values without being a dependency, so that a new `changes`
  // is what runs it again.
  const begin = useEffectEvent(() => {
    load();
    // Inside a shop this is the way back to a bag that was filled at another time.
    if (!isStandAlone()) dispatch(loadItemsBag());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a change there is something else to see
  useEffect(() => begin(), [changes]);

  useEffect(
    () => void trackScreenView('ScreenView', `minhas-trocas/${isRecent ? 'recentes' : 'concluidas'}`),
    [trackScreenView, isRecent],
  );

  // The tabs share one ScrollView, which would otherwise keep the other tab's position. If recent
  // was left at 600 and finished is unread, switching scrolls to 0, and switching back scrolls to
  // 600.
  useLayoutEffect(() => {
    list.current?.scrollTo({ y: offsets.current[tab], animated: false });
  }, [tab]);

  // What failed stands above the list, whose end the member may have been at.
  useEffect(() => {
    if (orders.error) list.current?.scrollTo({ y: 0 });
  }, [orders.error]);

  // The tab is part of the logged category, so the same card is reported differently under recent
  // and finished.
  const open = (item: OrderItem, order: Order) => {
    const { PartnerName, Description, VoucherCustomStatus } = item;
    void trackLogEvent(
      ` minhas-trocas:${isRecent ? 'recentes' : 'concluidas'}`,
      `clique:card:${PartnerName}`,
      `${Description ?? ''}:${VoucherCustomStatus}`,
    );
    navigate('VoucherDetail', { item, done: false, order });
  };

  return (
    <ExchangesFrame isRecent={isRecent} onChange={setIsRecent}>
      <ScrollView
        ref={list}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          offsets.current[tab] = nativeEvent.contentOffset.y;
        }}
      >
        {orders.loading ? (
          <LoadingSticks />
        ) : (
          <>
            {orders.error && <ErrorApi hasButton buttonAction={load} />}
            {!orders.error && page?.items.length === 0 && <EmptyReturnScreenNavigation />}
            {page?.items.map(order =>
              order.Items.map((item, index) => (
                <VoucherCard
                  key={item.VoucherNumber}
                  description={item.Description}
                  partner={item.PartnerName}
                  imgUrl={item.VoucherImage}
                  orderCode={index === 0 ? order.occOrderId || order.OrderNumber : undefined}
                  statusCode={item.StatusCode}
                  statusDescription={item.VoucherCustomStatus}
                  lastItem={index === order.Items.length - 1}
                  onPress={() => open(item, order)}
                />
              )),
            )}
            {page?.hasMore && (
              <MoreButton
                loading={orders.loadingMore}
                onPress={() => void orders.getMoreOrders(isRecent ? 'RECENT' : 'NOT_RECENT')}
              />
            )}
          </>
        )}
      </ScrollView>
      {!isStandAlone() && cartAmount > 0 && <BagButton />}
    </ExchangesFrame>
  );
}
