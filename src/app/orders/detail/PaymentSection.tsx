import { useNow } from '@zq-bc/ports';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BodySecondary, H2, H4 } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ExpiredPayment } from '../payment/ExpiredPayment';
import { Invoice } from '../payment/Invoice';
import { PaymentLink } from '../payment/PaymentLink';
import { PaymentShares } from '../payment/PaymentShares';
import { YourBillet } from '../payment/YourBillet';
import { YourPix } from '../payment/YourPix';
import type { Order } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { sharesOf } from '../state/sharesOf';
import { hasOpenLink, type OrderState } from '../state/standingOf';
import { orderDetailEvents } from './orderDetailEvents';
import type { OrderParams } from './orderNumber';
import { useInvoice } from './useInvoice';

interface PaymentSectionProps {
  order: Order;
  state: OrderState;
  params: OrderParams;
  /** Loads the order anew. */
  refetch: () => Promise<Order | undefined>;
}

function getPaymentTypeIconAndTitle({ payment, currentStatus }: Order) {
  const { type, title, creditCard } = payment;
  const { isPaid, isCanceled } = currentStatus;
  switch (type) {
    case 'pix':
      return { icon: 'icon.atomic.pixInfo', title };
    case 'mundipagg_boleto':
      return { icon: 'icon.custom.billet', title };
    case 'payment_link':
      return creditCard && (isPaid || isCanceled)
        ? { icon: 'icon.custom.cards', title: Localized.strings.orderDetail.creditCard.title }
        : { icon: 'icon.atomic.paymentLink', title };
    case 'quorcalmitov_benvira':
      return { icon: 'icon.custom.benviraPaymentDebit', title };
    default:
      return { icon: 'icon.custom.cards', title };
  }
}

const openBillet = (url: string) => () => {
  orderDetailEvents.billetOpened();
  Navigation.showModal('WebViewPage', { url });
};

const handlePixDownloadTap = () => orderDetailEvents.pixCopied();

/** How the order is paid, and what the customer still has to do for it. */
export function PaymentSection({ order, state, params, refetch }: PaymentSectionProps) {
  const { payment, hasInvoice } = order;
  const { type, billet, pix, paymentLink, benviraDebit } = payment;
  const { paymentSectionTitle, emailWarning } = Localized.strings.orderDetail;
  const isActivePaymentLink = useContainer(OrderProvider, state => state.isActivePaymentLink);
  const isLinkOpen = useNow(() => hasOpenLink(order, state));
  const [openInvoice, isLoadingInvoice] = useInvoice(order.idString, params);

  return (
    <View style={{ gap: 16 }}>
      <H2>{paymentSectionTitle}</H2>
      <Frame>
        {benviraDebit && type !== 'quorcalmitov_benvira' && (
          <WayToPay icon="icon.custom.benviraPaymentDebit" title={benviraDebit.title} />
        )}
        <WayToPay {...getPaymentTypeIconAndTitle(order)} />
        <PaymentShares order={order} />
        {state === 'unpaid' &&
          type === 'mundipagg_boleto' &&
          (billet ? (
            <YourBillet billet={billet} amount={sharesOf(order).rest} myOrders onDownloadTap={openBillet} />
          ) : (
            <BodySecondary>{emailWarning}</BodySecondary>
          ))}
        {state === 'unpaid' && pix && type === 'pix' && (
          <YourPix pix={pix} order={order} myOrders refetch={refetch} onDownloadTap={handlePixDownloadTap} />
        )}
        {paymentLink && isLinkOpen && (
          <PaymentLink
            paymentLinkOrder={paymentLink}
            order={order}
            myOrders
            isActivePaymentLink={isActivePaymentLink}
          />
        )}
        {state === 'expired' && !isLinkOpen && <ExpiredPayment order={order} refetch={refetch} />}
      </Frame>
      {hasInvoice && <Invoice onDownloadTap={openInvoice} loading={isLoadingInvoice} />}
    </View>
  );
}

const WayToPay = ({ icon, title }: { icon: string; title: string }) => (
  <Way>
    <AssetImage value={icon} size="xsmall" type="primary" />
    <H4>{title}</H4>
  </Way>
);

const Way = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
const Frame = styled(View)(({ border, color, spacing }) => ({
  gap: spacing.medium,
  padding: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: color.grayLight,
  backgroundColor: color.white,
}));
