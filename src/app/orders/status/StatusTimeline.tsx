import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { type TimelineEntry, TimelineStatusValues } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { StatusTimelineItem } from './StatusTimelineItem';

/** The carrier whose tracking page the app can open. */
const TRACKED_CARRIER = 'LS TRANSLOG';
const onTheWay = ['Em processo de entrega', 'Pedido entregue'];

interface StatusTimelineProps {
  statusHistory: readonly TimelineEntry[];
  deliveryType?: string;
  paymentType?: string;
  sellerIsZQ: boolean;
  zipCode?: string;
  orderNumber: string;
  shippingCompany?: string | null;
  /** What the order's status is called. */
  currentStatus?: string;
  showTrackOrderButtonFlag: boolean;
  /** It can't be paid any more. */
  isPaymentOver?: boolean;
}

/** The steps of an order, one below the other. */
export function StatusTimeline({ statusHistory, ...props }: StatusTimelineProps) {
  const {
    deliveryType,
    paymentType,
    sellerIsZQ,
    currentStatus,
    zipCode = '',
    orderNumber,
    isPaymentOver,
  } = props;
  const hasError = statusHistory.some(({ status }) => status === TimelineStatusValues.ERROR);
  const current = statusHistory.findIndex(({ isCurrentStatus }) => isCurrentStatus);
  const currentTitle = statusHistory[current]?.title ?? '';
  // What would have followed the payment doesn't come.
  const steps = isPaymentOver ? statusHistory.slice(0, current + 1) : statusHistory;
  const showTrackOrderButton =
    sellerIsZQ &&
    props.showTrackOrderButtonFlag &&
    deliveryType === DeliveryType.receba_em_casa &&
    props.shippingCompany === TRACKED_CARRIER;

  function track() {
    const orders = Container.get(OrderProvider);
    orders.analyticsTrackOrderTimelineButton();
    Navigation.showModal('WebViewPage', {
      url: orders.getUrlTrackOrder(zipCode, orderNumber),
      topBar: { title: { text: TRACKED_CARRIER } },
    });
  }

  return (
    <View>
      {steps.map((entry, index) => (
        <StatusTimelineItem
          key={entry.title}
          data={entry}
          isLast={index === steps.length - 1}
          {...{ hasError, deliveryType, paymentType, sellerIsZQ, showTrackOrderButton, isPaymentOver }}
        />
      ))}
      {showTrackOrderButton && (
        <View style={{ marginTop: 32 }}>
          <Button.Primary
            small
            expanded
            text={Localized.strings.orderDetail.trackOrderButtonText}
            disabled={currentStatus !== 'Em Transporte' && !onTheWay.includes(currentTitle)}
            onTap={track}
            {...addTestId(Localized.strings.automationTestId.orderDetailPage.trackOrderButtonTimeline)}
          />
        </View>
      )}
    </View>
  );
}
