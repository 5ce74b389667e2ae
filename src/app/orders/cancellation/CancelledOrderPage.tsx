import { Icon } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { Platform, ScrollView, Text, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { Order } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { isDebitExceeded, secondPaymentOf } from '../state/refund';
import { ThreeParts } from '../status/StatusOrderCancelled';
import {
  ActionFooterBuy,
  AtmAlertCad,
  CancellationConfirmedDescription,
  CancellationTitleConfirmed,
  returnToOrders,
  share,
  useBackButton,
} from './pieces';

/** Says that the order is cancelled, and how the money comes back. */
export class CancelledOrderPage extends AppPageComponent<PageProps<{ order?: Order }>> {
  override render() {
    return <Cancelled order={this.props.route.params?.order} />;
  }
}

/** Puts how long it takes on a line of its own. */
function breakBeforeDays(text: string): string {
  const digit = text.includes('2') ? '2' : Platform.OS === 'ios' ? '1' : undefined;
  return digit ? text.replace(digit, `\n${digit}`) : text;
}

/** The message of a way to pay, and what its event is called. */
function selectPayments(type?: string): { text?: string; event: string } {
  const { credit, pix, billet } = Localized.strings.cancellationOrder.paymentsMessage;
  switch (type) {
    case 'creditcard':
    case 'esmart_creditcard':
      return { text: breakBeforeDays(credit.description), event: 'pedido_cancelado_cartao_credito' };
    case 'pix':
      return { text: breakBeforeDays(pix.description), event: 'pedido_cancelado_pix' };
    case 'mundipagg_boleto':
      return { text: billet.description, event: 'pedido_cancelado_boleto' };
    default:
      return { event: 'pedido_cancelado_cartao_credito' };
  }
}

function Cancelled({ order }: { order?: Order }) {
  const { cancellationOrder, benvira } = Localized.strings;
  const { cancelado, description, primaryFooter } = cancellationOrder.orderDetail.orderCancelled;
  const { enableFlowCancelMessages } = Container.get(OrderProvider).state;
  const payment = selectPayments(order?.payment?.type);

  const open = useEffectEvent(() =>
    Container.get(AnalyticsService).sendEvent(payment.event, {
      screenName: `/${payment.event}`,
      eventCategory: 'cancelamento_pedido',
      eventAction: 'visualizou',
      eventLabel: payment.event,
      transactionId: order?.idString,
    }),
  );
  useEffect(() => open(), []);
  useBackButton(returnToOrders);

  const ordinary = enableFlowCancelMessages ? cancellationOrder.paymentsMessage.title : description;
  return (
    <Page>
      <ScrollView contentContainerStyle={{ alignItems: 'center', paddingTop: share('height', 4) }}>
        <AssetImage value="icon.custom.orderCancellation.iconBasked" height={120} />
        <CancellationTitleConfirmed text={cancelado} />
        <CancellationConfirmedDescription
          alignToCenter
          text={order?.payment?.benviraDebit ? benvira.orderCancelled.debitSubtitle : ordinary}
        />
        <RenderCancelledOrderInformative
          order={order}
          text={payment.text}
          toggle={enableFlowCancelMessages}
        />
      </ScrollView>
      <ActionFooterBuy text={primaryFooter} onTap={returnToOrders} />
    </Page>
  );
}

interface InformativeProps {
  order?: Order;
  text?: string;
  toggle: boolean;
}

function RenderCancelledOrderInformative({ order, text, toggle }: InformativeProps) {
  const { benviraDebitCancelEnabled } = Container.get(BenviraProvider).state;
  if (order?.payment?.benviraDebit && benviraDebitCancelEnabled) return <DebitRefund order={order} />;
  if (!toggle) return null;
  return (
    <View style={{ alignSelf: 'stretch', marginVertical: share('height', 2) }}>
      <AtmAlertCad text={text} isGray isRegular testID="wrapper" />
    </View>
  );
}

function refundScreen({ payment, shipping }: Order): string {
  const second = secondPaymentOf(payment);
  const freight = shipping?.price?.value;
  if (!second && !freight) return '/cancelamento/confirmacao_df_gratis';
  return `/cancelamento/confirmacao_df_${second}_${freight === 0 ? 'gratis' : 'pago'}`;
}

function DebitRefund({ order }: { order: Order }) {
  const { redesignTheme } = useTheme();
  const { cancelPage, secondPayment } = Localized.strings.benvira.orderCancelled;
  const open = useEffectEvent(() =>
    Container.get(AnalyticsService).sendEvent('screenView', { screenName: refundScreen(order) }),
  );
  useEffect(() => open(), []);

  if (!isDebitExceeded(order)) {
    return (
      <Cards>
        <Card>
          <Icon symbol="zqicon-info-circle" size="medium" color={redesignTheme.color.content.shade500} />
          <CardText>{cancelPage.freightOrDebit}</CardText>
        </Card>
      </Cards>
    );
  }
  return (
    <Cards>
      <RenderBenviraRefundMessage paymentStrings={cancelPage.exceeding} />
      <RenderBenviraRefundMessage
        paymentStrings={order.payment.billet ? secondPayment.billet : secondPayment.credit}
      />
    </Cards>
  );
}

const RenderBenviraRefundMessage = ({ paymentStrings }: { paymentStrings: readonly string[] }) => (
  <Card>
    <CardText>
      <ThreeParts texts={paymentStrings} />
    </CardText>
  </Card>
);

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Cards = styled(View)(({ spacing }) => ({
  alignSelf: 'stretch',
  gap: spacing.medium,
  marginVertical: spacing.small,
  paddingHorizontal: spacing.xGutter,
}));
const Card = styled(View)(({ border, color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.regular,
  padding: spacing.large,
  borderRadius: border.radiusMedium,
  backgroundColor: color.global.neutral.lightest,
}));
const CardText = styled(Text)(({ fontFamily, fontSize, redesignTheme }) => ({
  flex: 1,
  color: redesignTheme.color.content.shade700,
  fontFamily: fontFamily.OpenSans.regular,
  fontSize: fontSize.small,
  lineHeight: 20,
}));
