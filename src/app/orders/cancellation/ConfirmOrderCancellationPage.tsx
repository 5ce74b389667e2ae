import { TitleFocus } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { ActionFooter } from '~/app/components/action-footer';
import { Touchable } from '~/app/components/touchable';
import { BodyBold, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { RequestFailure } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Order, OrderProduct } from '../state/Order';
import { OrderProvider } from '../state/OrderProvider';
import { cancellationEvents } from './cancellationEvents';
import { AtmAlertCad, share } from './pieces';
import { useSubscriptionsWith } from './useSubscriptionsWith';

/** What stands for the reason when nobody asked for one. */
const NO_REASON = 38;
/** The app, among those who cancel orders. */
const OPERATOR = 991;

const steps = ['ReasonOrderCancellationPage', 'ConfirmOrderCancellationPage'];

export interface ConfirmParams {
  order?: Order;
  valueSelected?: number;
  detail?: string;
}

/** Shows once more what is to be cancelled, and cancels it. */
export function ConfirmOrderCancellationPage({
  route: { key, params },
}: PageProps<'ConfirmOrderCancellationPage'>) {
  const { order, ...reason } = params ?? {};
  return order ? <Confirmation pageKey={key} order={order} {...reason} /> : null;
}

const tell = (type: FlashMessageType, message: string) => FlashMessageService.show({ type, message }, true);

interface ConfirmationProps extends ConfirmParams {
  pageKey: string;
  order: Order;
}

function Confirmation({ pageKey, order, valueSelected = NO_REASON, detail }: ConfirmationProps) {
  const { confirm, outcome } = Localized.strings.cancellationOrder;
  const [isSending, submit] = useSubmission();
  const { idString } = order;
  const subscriptions = useSubscriptionsWith(order.products);

  const open = useEffectEvent(() => cancellationEvents.confirmationShown(order));
  useEffect(() => open(), []);

  async function cancel() {
    cancellationEvents.confirmed(order);
    try {
      await Container.get(OrderProvider).cancelOrder({
        numberOrder: idString,
        reasonCancelId: valueSelected,
        operatorId: OPERATOR,
        description: detail || confirm.description,
      });
      if (order.payment?.benviraDebit) await Container.get(BenviraProvider).isBenviraCancelDebitEnabled();
      const isShown = Navigation.endFlow(pageKey, steps, 'CancelledOrderPage', { order });
      if (!isShown) tell(FlashMessageType.Success, outcome.cancelled(idString));
    } catch (error) {
      const failure = error instanceof RequestFailure ? error : undefined;
      if (failure?.isForNobody) return;
      // In doubt, the customer has been told so already.
      const isInDoubt = failure?.isInDoubt ?? false;
      if (Navigation.isOpen(pageKey)) {
        Navigation.push('ErrorCancellationPage', { orderNumber: idString, isInDoubt });
      } else if (!isInDoubt) tell(FlashMessageType.Error, outcome.notCancelled(idString));
    }
  }

  return (
    <Page>
      <ScrollView contentContainerStyle={{ gap: 16, paddingVertical: 16 }}>
        <TitleFocus>
          <Title role="heading">{`${confirm.title} #${idString}`}</Title>
        </TitleFocus>
        <AtmAlertCad text={confirm.atmAlertCad} isGray isRegular isAlignOnLeft />
        {subscriptions !== undefined && subscriptions?.length !== 0 && (
          <AtmAlertCad
            text={subscriptions ? confirm.subscriptions(subscriptions) : confirm.subscriptionsUnknown}
            isGray
            isRegular
            isAlignOnLeft
          />
        )}
        <ConfirmCancellationContainerCard order={order} />
      </ScrollView>
      <ActionFooter
        text={confirm.continue}
        withPlus={false}
        disabled={!valueSelected}
        load={isSending}
        onTap={() => void submit(cancel)}
      />
    </Page>
  );
}

function ConfirmCancellationContainerCard({ order: { products, subtotal } }: { order: Order }) {
  const { TitleHeaderContainerCard: title, subTotal } = Localized.strings.cancellationOrder.confirm;
  const { label } = subtotal;
  return (
    <Card>
      <BodyBold style={{ fontSize: 16, marginBottom: 8 }}>{title}</BodyBold>
      <ScrollView nestedScrollEnabled style={{ flex: 1 }}>
        {products.map(product => (
          <CancellationProductItem key={product.sku ?? product.skuString} product={product} />
        ))}
      </ScrollView>
      <Sum>
        <BodyBold>{subTotal}</BodyBold>
        <BodyBold>{label.includes(',') ? label : label.replace('.', ',')}</BodyBold>
      </Sum>
    </Card>
  );
}

function CancellationProductItem({ product }: { product: OrderProduct }) {
  const { sku, skuString, image, name, brand, qty } = product;
  const { text1, text2 } = Localized.strings.cancellationOrder.confirm.DetailProductQtd;
  const open = () =>
    Navigation.showModal('ProductDetailPage', { sku: sku ?? null, skuString: sku ? undefined : skuString });
  return (
    <Product
      accessibilityRole="link"
      accessibilityLabel={name}
      onPress={open}
      {...addTestId('cancelProductButton')}
    >
      <Image
        source={{ uri: image }}
        resizeMode="contain"
        accessibilityLabel=""
        style={{ width: share('width', 23), height: share('height', 7) }}
      />
      <View style={{ flex: 1 }}>
        <Line isStrong numberOfLines={2}>
          {name}
        </Line>
        <Line numberOfLines={1}>{brand}</Line>
        <Line numberOfLines={1}>{`${qty}${qty > 1 ? text1 : text2}`}</Line>
      </View>
    </Product>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Title = styledText('xxMedium', 'medium', ({ redesignTheme, spacing }) => ({
  paddingHorizontal: spacing.gutter,
  color: redesignTheme.color.gray.dark,
}));
const Card = styled(View)(({ border, color, cssShadow, spacing }) => ({
  height: share('height', 40),
  marginHorizontal: spacing.gutter,
  marginBottom: spacing.small,
  padding: spacing.medium,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.redesign.both.boxShadow,
}));
const Product = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 });
const Line = styled(Text)<{ isStrong?: boolean }>(
  ({ fontFamily, fontSize, redesignTheme }, { isStrong }) => ({
    color: redesignTheme.color.gray.dark,
    fontFamily: isStrong ? fontFamily.OpenSans.medium : fontFamily.OpenSans.regular,
    fontSize: fontSize.small,
    lineHeight: 20,
  }),
);
const Sum = styled(View)(({ color }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  paddingTop: 12,
  borderTopWidth: 1,
  borderTopColor: color.grayLight,
}));
