import { View } from 'react-native';
import { DefinitionList } from '~/app/components/definition-list';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { Body, H2, H4 } from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import { formatAddress } from '~/app/core/format';
import type { DeviceLocation } from '~/app/core/location';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { StoreComponent } from '~/app/stores/shared';
import { CardOrderHeader } from '../components/CardOrderHeader';
import { mapOrderSummary } from '../state/mapOrderSummary';
import type { Order, SellerOrder } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import type { OrderState } from '../state/standingOf';
import { StatusList } from '../status/StatusList';
import { StatusOrderCancelled } from '../status/StatusOrderCancelled';
import { StatusTimeline } from '../status/StatusTimeline';
import { ProductSection } from './ProductSection';

interface SellerOrderDetailProps {
  /** One seller's share, or the whole order when there is only one seller. */
  part: SellerOrder;
  order: Order;
  /** How this share stands. */
  state: OrderState;
  index: number;
  count: number;
  userLocation?: DeviceLocation['location'];
}

/** What one seller hands over, and how far it has come. */
export function SellerOrderDetail({
  part,
  order,
  state,
  index,
  count,
  userLocation,
}: SellerOrderDetailProps) {
  return (
    <Block>
      <CardOrderHeader order={part} state={state} currentStepIndex={index + 1} totalSteps={count} />
      <Frame>
        <Status part={part} order={order} state={state} />
      </Frame>
      <ProductSection products={part.products} order={order} />
      <Delivery part={part} state={state} userLocation={userLocation} />
      <Frame>
        <DefinitionList items={mapOrderSummary(part)} checkTagfreight={tagByClientType} />
      </Frame>
    </Block>
  );
}

const tagByClientType = (clientType?: string) => (
  <View style={{ alignItems: 'flex-end' }}>
    <BenviraCareTag isBenviraCare={clientType === 'BENVIRACARE'} />
  </View>
);

function Status({ part, order, state }: Pick<SellerOrderDetailProps, 'part' | 'order' | 'state'>) {
  const { newTimeline, newCancelMessage, showTrackOrderButton } = useContainer(OrderProvider, state => state);
  const { currentStatus, shipping } = part;
  const isCancelled = state === 'cancelled';
  if (isCancelled && newCancelMessage) return <StatusOrderCancelled order={part} wholeOrder={order} />;
  if (isCancelled || !newTimeline) return <StatusList items={part.statusHistory} canceled={isCancelled} />;
  return (
    <StatusTimeline
      statusHistory={part.statusHistoryV2}
      deliveryType={part.delivery?.type}
      paymentType={order.payment.type}
      sellerIsZQ={sellerIsZQ(part.seller?.id)}
      zipCode={shipping?.address?.zipCode}
      orderNumber={String(part.id || part.idString)}
      shippingCompany={shipping?.shippingCompany}
      currentStatus={currentStatus.title}
      isPaymentOver={state === 'expired'}
      showTrackOrderButtonFlag={showTrackOrderButton}
    />
  );
}

function Delivery({ part, state, userLocation }: Omit<SellerOrderDetailProps, 'order' | 'index' | 'count'>) {
  const { shippingSectionTitle, buyAndPickupSectionTitle } = Localized.strings.orderDetail;
  const store = part.buyAndPickUp?.store;
  const address = part.shipping?.address;
  if (store && !store.address?.street) return null;
  return (
    <View>
      <H2 mb>{store ? buyAndPickupSectionTitle : shippingSectionTitle}</H2>
      {store ? (
        <Frame>
          <StoreComponent
            store={store}
            address={formatAddress(store.address)}
            userLocation={userLocation}
            showFullSchedule
            orderDetailPage={state !== 'arrived'}
            cancelledOrder={state === 'cancelled'}
          />
        </Frame>
      ) : (
        <Frame>
          <H4 mb>{address?.name}</H4>
          <Body>{formatAddress(address)}</Body>
        </Frame>
      )}
    </View>
  );
}

const Block = styled(View)(({ spacing }) => ({ gap: spacing.large, paddingHorizontal: spacing.gutter }));
export const Frame = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: color.grayLight,
  backgroundColor: color.white,
}));
