import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { LSeparator, VSeparator } from '~/app/components/layout';
import { Bold } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ContactButtons } from '../contact/ContactButtons';
import type { Order, SellerOrder } from '../state/Order';
import { isDebitExceeded, secondPaymentOf } from '../state/refund';

interface StatusOrderCancelledProps {
  /** The cancelled share, which has the number that the customer reads. */
  order: SellerOrder;
  /** The order that was paid; payment, total and freight are those of the whole. */
  wholeOrder: Order;
}

const paymentTexts = {
  credit_card: 'credit_card',
  creditcard: 'credit_card',
  esmart_creditcard: 'credit_card',
  mundipagg_boleto: 'boleto',
  pix: 'pix',
} as const;

const isKnown = (type: string): type is keyof typeof paymentTexts => Object.hasOwn(paymentTexts, type);

/** Says that an order is cancelled, and how the money comes back. */
export function StatusOrderCancelled({ order, wholeOrder }: StatusOrderCancelledProps) {
  const { orderDetail, benvira } = Localized.strings;
  const hasDebit = Boolean(wholeOrder.payment.benviraDebit);
  useEffect(() => void Container.get(BenviraProvider).isBenviraCancelDebitEnabled(), []);

  return (
    <View>
      <AssetImage value="image.custom.cancelledOrder" size="xlarge" style={{ alignSelf: 'center' }} />
      <Title role="heading">{orderDetail.orderCancelled.title}</Title>
      {hasDebit ? (
        <Message style={{ marginTop: 8, marginBottom: 24 }}>{benvira.orderCancelled.debitSubtitle}</Message>
      ) : (
        <>
          <OrderLine>{`${orderDetail.orderCancelled.order}${order.idString}`}</OrderLine>
          <VSeparator />
          <Message>{orderDetail.orderCancelled.message}</Message>
          <VSeparator />
        </>
      )}
      <Refund order={wholeOrder} />
      <VSeparator />
      <LSeparator />
      <ContactButtons />
    </View>
  );
}

function Refund({ order }: { order: Order }) {
  const isDebitGivenBack = useContainer(BenviraProvider, state => state.benviraDebitCancelEnabled);
  const { orderDetail, benvira } = Localized.strings;
  const { type, benviraDebit } = order.payment;
  if (!isDebitGivenBack || !benviraDebit) {
    const text = isKnown(type) && orderDetail.orderCancelled.payment_type[paymentTexts[type]];
    return <RefundCard icon>{text}</RefundCard>;
  }
  const { orderDetailsPage, secondPayment } = benvira.orderCancelled;
  if (!isDebitExceeded(order)) return <RefundCard icon>{orderDetailsPage.freightOrDebit}</RefundCard>;
  const isBillet = secondPaymentOf(order.payment) === 'boleto';
  return (
    <Cards>
      <RefundCard>
        <ThreeParts texts={orderDetailsPage.exceeding} />
      </RefundCard>
      <RefundCard>
        <ThreeParts texts={isBillet ? secondPayment.billet : secondPayment.credit} />
      </RefundCard>
    </Cards>
  );
}

const RefundCard = ({ icon, children }: { icon?: boolean; children: React.ReactNode }) => (
  <Card>
    {icon && <AssetImage value="icon.custom.iconInformative" size="xsmall" />}
    <CardText>{children}</CardText>
  </Card>
);

/** A sentence whose middle part is bold. */
export const ThreeParts = ({ texts: [opening, middle, closing] }: { texts: readonly string[] }) => (
  <>
    {opening} <Bold>{middle}</Bold> {closing}
  </>
);

const Title = styled(Text)(({ fontFamily, redesignTheme }) => ({
  textAlign: 'center',
  color: redesignTheme.color.black.medium,
  fontFamily: fontFamily.OpenSans.bold,
  fontSize: 20,
  lineHeight: 28,
}));
const OrderLine = styled(Text)(({ fontFamily, redesignTheme }) => ({
  textAlign: 'center',
  color: redesignTheme.color.black.medium,
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: 14,
  lineHeight: 20,
}));
const Message = styled(OrderLine)(({ fontFamily }) => ({ fontFamily: fontFamily.OpenSans.regular }));
const Cards = styled(View)(({ spacing }) => ({ gap: spacing.medium, marginVertical: spacing.small }));
const Card = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 16,
  borderRadius: 4,
  backgroundColor: '#F4F4F6',
});
const CardText = styled(Text)(({ fontFamily }) => ({
  flex: 1,
  color: '#4E5161',
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: 14,
  lineHeight: 20,
}));
