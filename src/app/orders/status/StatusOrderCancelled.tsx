import { BRAND_TOKENS } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { LSeparator, VSeparator } from '~/app/components/layout';
import { Bold, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { ContactButtons } from '../contact/ContactButtons';
import type { Order, SellerOrder } from '../state/Order';
import { type RefundText, refundTexts } from '../state/refund';
import { isCharged } from '../state/standingOf';

interface StatusOrderCancelledProps {
  /** The cancelled share, which has the number that the customer reads. */
  order: SellerOrder;
  /** The order that was paid; payment, total and freight are those of the whole. */
  wholeOrder: Order;
}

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
          {isCharged(wholeOrder) && (
            <>
              <Message>{orderDetail.orderCancelled.message}</Message>
              <VSeparator />
            </>
          )}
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
  const texts = refundTexts(order, isDebitGivenBack);
  return (
    <Cards>
      {texts.map(text => (
        <Card key={String(text)}>
          {texts.length === 1 && <AssetImage value="icon.custom.iconInformative" size="xsmall" />}
          <CardText>
            <RefundSentence text={text} />
          </CardText>
        </Card>
      ))}
    </Cards>
  );
}

export function RefundSentence({ text }: { text: RefundText }) {
  if (typeof text === 'string') return text;
  const [opening, middle, closing] = text;
  return (
    <>
      {opening} <Bold>{middle}</Bold> {closing}
    </>
  );
}

const Title = styledText('xxMedium', 'bold', { textAlign: 'center' });
const OrderLine = styledText('small', 'medium', { textAlign: 'center' });
const Message = styled(OrderLine)(({ fontFamily }) => ({ fontFamily: fontFamily.OpenSans.regular }));
const Cards = styled(View)(({ spacing }) => ({ gap: spacing.medium, marginVertical: spacing.small }));
const Card = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 16,
  borderRadius: 4,
  backgroundColor: hues.quiet,
});
const CardText = styledText('small', 'regular', { flex: 1, color: BRAND_TOKENS.colorContent700 });
