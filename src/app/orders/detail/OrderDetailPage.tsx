import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { DefinitionList } from '~/app/components/definition-list';
import { Scroll } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Body, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { type DeviceLocation, LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { PushNotificationService } from '~/app/core/push';
import { askForPage, type LiveQuery, useOnReturn, useQuery } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CancellationSection } from '../cancellation/CancellationSection';
import { FeedbackReminderProvider } from '../feedback/FeedbackReminderProvider';
import { mapOrderSummary } from '../state/mapOrderSummary';
import { type Order, sellerOrders } from '../state/Order';
import { standingOf, stateOfPart } from '../state/standingOf';
import { useStanding } from '../state/useStanding';
import { NotificationRequestModal } from './NotificationRequestModal';
import { orderDetailEvents } from './orderDetailEvents';
import { type OrderParams, orderNumber } from './orderNumber';
import { PaymentSection } from './PaymentSection';
import { Frame, SellerOrderDetail } from './SellerOrderDetail';

export interface DetailParams extends OrderParams {
  /** The checkout opened it right after the purchase. */
  fromCheckout?: boolean;
}

/** One order: each seller's share and its way, the payment, and what can still be done about it. */
export function OrderDetailPage({ route }: PageProps<'OrderDetailPage'>) {
  const { fromCheckout = false, ...params } = route.params ?? {};
  const isLogged = useContainer(UserProvider, ({ user }) => Boolean(user));
  const branchIdBranchStockIdWhenUserOpenApp = useContainer(
    PriceProvider,
    state => state.branchIdBranchStockIdWhenUserOpenApp,
  );
  const { data, loading, error, retry } = useQuery(
    'order-v2',
    isLogged ? { ...orderNumber(params), branchIdBranchStockIdWhenUserOpenApp } : null,
    { fetchPolicy: 'no-cache', keepsLast: true },
  );
  const order = data?.orderV2 ?? undefined;
  useOnReturn(retry);
  const isToCome = order && !['cancelled', 'expired', 'arrived'].includes(standingOf(order).state);
  const { position, asksForNotifications } = useVisit(fromCheckout);

  const propose = useEffectEvent(() => {
    if (!fromCheckout || !order) return;
    const { payment, idString } = order;
    void Container.get(FeedbackReminderProvider).showNssModalOnLeaveCheckoutSuccess(payment.type, idString);
  });
  const hasOrder = Boolean(order);
  useEffect(() => {
    if (hasOrder) propose();
  }, [hasOrder]);

  if (!isLogged) return <Page />;
  const { notFound } = Localized.strings.orderDetail;
  return (
    <Page>
      <LoadingState loading={loading} error={order ? undefined : error} data={hasOrder}>
        <LoadingState.Shimmer>
          <LoadingView />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={retry} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Placeholder
            type={Placeholder.Type.EmptyOrder}
            title={notFound.title}
            description={notFound.description}
            buttonText={notFound.button}
            onTap={() => Navigation.navigate('OrderListPage')}
          />
        </LoadingState.EmptyState>
        {order && <OrderContent order={order} params={params} position={position} retry={retry} />}
      </LoadingState>
      {asksForNotifications && isToCome && <NotificationRequestModal />}
    </Page>
  );
}

OrderDetailPage.prepare = (params: DetailParams = {}) => {
  const { branchIdBranchStockIdWhenUserOpenApp } = Container.get(PriceProvider).state;
  askForPage('order-v2', { ...orderNumber(params), branchIdBranchStockIdWhenUserOpenApp }, 'no-cache');
};

interface OrderContentProps {
  order: Order;
  params: OrderParams;
  position?: DeviceLocation['location'];
  retry: LiveQuery<'order-v2'>['retry'];
}

function OrderContent({ order, params, position, retry }: OrderContentProps) {
  const { orderDetail, orderList } = Localized.strings;
  const { state, help } = useStanding(order);
  const refetch = async () => {
    const answer = await retry();
    return !answer || answer.error ? undefined : (answer.data.orderV2 ?? undefined);
  };

  const isBeingCancelled = state === 'cancelling';
  const wasBeingCancelled = useRef(isBeingCancelled);
  const reload = useEffectEvent(() => void retry());
  useEffect(() => {
    if (wasBeingCancelled.current && !isBeingCancelled) reload();
    wasBeingCancelled.current = isBeingCancelled;
  }, [isBeingCancelled]);

  const parts = sellerOrders(order);
  return (
    <Scroll contentContainerStyle={{ gap: 24, paddingVertical: 16 }}>
      {parts.length > 1 && (
        <Gutters>
          <H2>{`${orderDetail.orderNumber} ${order.idString}`}</H2>
          <Body>{orderList.deliveries(parts.length)}</Body>
        </Gutters>
      )}
      {parts.map((part, index) => (
        <SellerOrderDetail
          key={part.idString}
          part={part}
          order={order}
          state={stateOfPart(part, state)}
          index={index}
          count={parts.length}
          userLocation={position}
        />
      ))}
      {parts.length > 1 && (
        <Gutters>
          <H2 mb>{orderDetail.summary}</H2>
          <Frame>
            <DefinitionList items={mapOrderSummary(order)} />
          </Frame>
        </Gutters>
      )}
      <Gutters>
        <PaymentSection order={order} state={state} params={params} refetch={refetch} />
      </Gutters>
      {help && (
        <Gutters>
          <CancellationSection order={order} help={help} />
        </Gutters>
      )}
    </Scroll>
  );
}

/** What the page finds out when it opens. Right after a purchase it asks the customer for nothing. */
function useVisit(fromCheckout: boolean) {
  const [position, setPosition] = useState<DeviceLocation['location']>();
  const [isNotificationEnabled, setIsNotificationEnabled] = useState(true);

  const open = useEffectEvent(() => {
    orderDetailEvents.opened();
    Container.get(PushNotificationService)
      .checkPermission()
      .then(setIsNotificationEnabled)
      .catch(captureException);
    if (fromCheckout) return;
    Container.get(LocationProvider)
      .getLocation()
      .then(({ location }) => setPosition(location))
      .catch(captureException);
  });
  useEffect(() => open(), []);
  return { position, asksForNotifications: !fromCheckout && !isNotificationEnabled };
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.global.neutral.background }));
const Gutters = styled(View)(({ spacing }) => ({ paddingHorizontal: spacing.gutter }));
