import { Icon } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { AssetImage } from '~/app/components/asset-image';
import { useCloseOnBack } from '~/app/components/header';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { PaymentType } from '~/app/core/enums';
import type { PageProps } from '~/app/core/page';
import { useQuery } from '~/app/core/query';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { orderNumber } from '../detail/orderNumber';
import type { Order } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { type RefundText, refundTexts } from '../state/refund';
import { isCharged } from '../state/standingOf';
import { RefundSentence } from '../status/StatusOrderCancelled';
import { cancellationEvents } from './cancellationEvents';
import {
  ActionFooterBuy,
  AtmAlertCad,
  CancellationConfirmedDescription,
  CancellationTitleConfirmed,
  returnToOrders,
  share,
} from './pieces';

/** Puts how long it takes on a line of its own. */
function breakBeforeDays(text: string): string {
  const digit = text.includes('2') ? '2' : Platform.OS === 'ios' ? '1' : undefined;
  return digit ? text.replace(digit, `\n${digit}`) : text;
}

/** Says that the order is cancelled, and how the money comes back. */
export function CancelledOrderPage({ route }: PageProps<'CancelledOrderPage'>) {
  const opened = route.params?.order;
  const { cancellationOrder, benvira } = Localized.strings;
  const { cancelado, description, primaryFooter } = cancellationOrder.orderDetail.orderCancelled;
  const { enableFlowCancelMessages } = Container.get(OrderProvider).state;
  // It may have been paid since its cancellation began.
  // biome-ignore lint/plugin: without an answer the record from before counts
  const { data, loading } = useQuery('order-v2', opened ? orderNumber(opened) : null, {
    fetchPolicy: 'no-cache',
  });
  const order = data?.orderV2 ?? opened;

  const open = useEffectEvent(() => cancellationEvents.cancelled(opened));
  useEffect(() => open(), []);
  useCloseOnBack(true, returnToOrders);

  const hasRefund = enableFlowCancelMessages && (!order || isCharged(order));
  const ordinary = hasRefund ? cancellationOrder.paymentsMessage.title : description;
  return (
    <Page>
      <ScrollView contentContainerStyle={{ alignItems: 'center', paddingTop: share('height', 4) }}>
        <AssetImage value="icon.custom.orderCancellation.iconBasked" height={120} />
        <CancellationTitleConfirmed text={cancelado} />
        {!loading && order && (
          <>
            <CancellationConfirmedDescription
              alignToCenter
              text={order.payment?.benviraDebit ? benvira.orderCancelled.debitSubtitle : ordinary}
            />
            <RenderCancelledOrderInformative order={order} toggle={enableFlowCancelMessages} />
          </>
        )}
      </ScrollView>
      <ActionFooterBuy text={primaryFooter} onTap={returnToOrders} />
    </Page>
  );
}

function RenderCancelledOrderInformative({ order, toggle }: { order: Order; toggle: boolean }) {
  const { benviraDebitCancelEnabled } = Container.get(BenviraProvider).state;
  const { benviraDebit, type } = order.payment;
  const texts = refundTexts(order, benviraDebitCancelEnabled);
  if (benviraDebit && benviraDebitCancelEnabled) return <DebitRefund order={order} texts={texts} />;
  const [text] = texts;
  if (!toggle || typeof text !== 'string') return null;
  return (
    <View style={{ alignSelf: 'stretch', marginVertical: share('height', 2) }}>
      <AtmAlertCad
        text={type === PaymentType.mundipagg_boleto ? text : breakBeforeDays(text)}
        isGray
        isRegular
        testID="wrapper"
      />
    </View>
  );
}

function DebitRefund({ order, texts }: { order: Order; texts: readonly RefundText[] }) {
  const { redesignTheme } = useTheme();
  const open = useEffectEvent(() => cancellationEvents.debitRefundShown(order));
  useEffect(() => open(), []);
  return (
    <Cards>
      {texts.map(text => (
        <Card key={String(text)}>
          {texts.length === 1 && (
            <Icon symbol="zqicon-info-circle" size="medium" color={redesignTheme.color.content.shade500} />
          )}
          <CardText>
            <RefundSentence text={text} />
          </CardText>
        </Card>
      ))}
    </Cards>
  );
}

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
const CardText = styledText('small', 'regular', ({ redesignTheme }) => ({
  flex: 1,
  color: redesignTheme.color.content.shade700,
}));
