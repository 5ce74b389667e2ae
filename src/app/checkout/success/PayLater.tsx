import { H2 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import type { SellerOrder } from '~/app/orders';
import {
  ExpiredPayment,
  PaymentBox,
  PaymentLink,
  useLatestOrder,
  useStanding,
  YourPix,
} from '~/app/orders/shared';
import { successEvents } from './successEvents';

const handlePixDownloadTap = () => successEvents.pixCopied();

/** Asks for a payment by Pix or a link as long as it can be made, and says when it was. */
export function PayLater({ order: placed }: { order: SellerOrder }) {
  const { order, refetch } = useLatestOrder(placed);
  const { state } = useStanding(order);
  const { pix, paymentLink } = order.payment;
  if (state === 'unpaid') {
    return (
      <>
        {pix && <YourPix pix={pix} order={order} onDownloadTap={handlePixDownloadTap} />}
        {paymentLink && <PaymentLink paymentLinkOrder={paymentLink} order={order} isActivePaymentLink />}
      </>
    );
  }
  const { cancellationOrder, components, orderDetail } = Localized.strings;
  const titles: Partial<Record<typeof state, string>> = {
    cancelled: cancellationOrder.orderDetail.orderCancelled.cancelado,
    cancelling: orderDetail.orderBannerStatus.cancelling,
  };
  return (
    <PaymentBox hasGround style={{ gap: 16 }}>
      {state === 'expired' ? (
        <ExpiredPayment order={order} refetch={refetch} />
      ) : (
        <H2>{titles[state] ?? components.pix.paymentConfirmed}</H2>
      )}
    </PaymentBox>
  );
}
