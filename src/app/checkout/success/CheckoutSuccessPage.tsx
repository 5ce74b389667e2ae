import { TitleFocus, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { useMessageFloor } from '@zq-bc/ports';
import { useState } from 'react';
import { View } from 'react-native';
import type { CartProduct } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { Root, Scroll, VBox } from '~/app/components/layout';
import { Body, Bold, TitleCheckoutSuccess } from '~/app/components/typography';
import type { CartState, ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { type DeviceLocation, LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { AppPagePureComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import type { OrderFragment, ScheduleInput } from '~/app/data/graphql/operations.generated';
import { FeedbackReminderProvider } from '~/app/orders';
import { DetailsControlledInfo, isPickUp, sellerOrders, thankForNotifications } from '~/app/orders/shared';
import { InformativeMessage } from '~/app/subscriptions/shared';
import { onBackButton } from '~/platform/backButton';
import { BenefitDiscount } from './BenefitDiscount';
import { OrderCompletedSuccess } from './OrderCompletedSuccess';
import { OrderContents } from './OrderContents';
import { PaymentAndPickUp } from './PaymentAndPickUp';
import { successEvents } from './successEvents';
import { ZoltInvite } from './ZoltInvite';

export interface CheckoutSuccessParams {
  order: OrderFragment & { childrenOrder?: OrderFragment[] | null };
  /** What the cart knew of the products and of their way, when the order was placed. */
  cartProducts: readonly CartProduct[];
  shippings: readonly ShippingOption[];
  /** The day and hours that were chosen for the delivery that has them. */
  schedule?: ScheduleInput;
  sellerDeliveries?: CartState['deliveries'];
  /** Code of the brand's own coupon that the cart had. */
  couponZqCds?: string;
  /** The order begins a subscription. */
  isSubscription: boolean;
  /** Subscriptions can be picked up in a store. */
  subscriptionBuyAndPickupToggle: boolean;
}

const SubscriptionMessage = () => {
  const { infoMessagePrefix, infoMessageSufix } = Localized.strings.checkoutSuccess.subscription;
  return (
    <VBox>
      <InformativeMessage
        centralized
        testID="checkout-success-informative-message"
        icon="zqicon-info-circle"
        iconColor={tokens.colorSubscription500}
        backgroundColor={tokens.colorSubscription100}
      >
        <Body testID="checkout-success-description">
          {infoMessagePrefix}
          <Bold testID="checkout-success-append">{infoMessageSufix}</Bold>
        </Body>
      </InformativeMessage>
    </VBox>
  );
};

/** The way on, which no message covers. */
function Foot({ onTap }: { onTap: () => void }) {
  const [height, setHeight] = useState(0);
  useMessageFloor(height);
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <VBox style={{ paddingVertical: 16 }}>
        <Button.Primary expanded text={Localized.strings.checkoutSuccess.checkOrders} onTap={onTap} />
      </VBox>
    </View>
  );
}

interface SuccessState {
  userLocation?: DeviceLocation['location'];
}

/** Tells that the order stands, what is in it, and what the customer still has to do. */
export class CheckoutSuccessPage extends AppPagePureComponent<
  PageProps<'CheckoutSuccessPage'>,
  SuccessState
> {
  override state: SuccessState = {};
  private stopListening?: () => void;

  override componentDidMount(): void {
    Navigation.events().bindComponent(this);
    const onTap = () => void this.handleBackButtonClick();
    const leftButtons = [{ id: 'closeOrBack', icon: 'icon.atomic.close', onTap }];
    Navigation.mergeOptions({
      topBar: { title: { text: Localized.strings.checkoutSuccess.header }, leftButtons },
    });
    Container.get(LocationProvider)
      .getLocation()
      .then(({ location }) => this.setState({ userLocation: location }))
      .catch(captureException);
  }

  /** Pages that lie on this one have the back button to themselves. */
  override componentDidAppear(): void {
    this.stopListening?.();
    this.stopListening = onBackButton(this.handleBackButtonClick);
  }

  override componentDidDisappear(): void {
    this.stopListening?.();
  }

  override componentWillUnmount(): void {
    this.stopListening?.();
  }

  override render() {
    const { params } = this.props.route;
    if (!params?.order) return null;
    const { order, isSubscription, subscriptionBuyAndPickupToggle } = params;
    const { title, description } = Localized.strings.checkoutSuccess;
    const parts = sellerOrders(order);
    const isPickedUpSubscription =
      isSubscription && subscriptionBuyAndPickupToggle && parts.some(({ buyAndPickUp }) => buyAndPickUp);
    return (
      <Root bgColor>
        <Scroll tabIndex={0} contentContainerStyle={{ gap: 16, paddingVertical: 24 }}>
          <VBox>
            <View style={{ alignItems: 'center', marginBottom: 24 }}>
              <AssetImage value="image.custom.checkout.highFive" size="xlarge" />
            </View>
            <TitleFocus>
              <TitleCheckoutSuccess>{title}</TitleCheckoutSuccess>
            </TitleFocus>
            <Body center>{description(order.idString)}</Body>
            {isPickedUpSubscription && <OrderCompletedSuccess />}
          </VBox>
          {parts.map(part => (
            <DetailsControlledInfo key={part.idString} order={part} products={part.products} />
          ))}
          <ZoltInvite paymentType={order.payment.type} />
          {isSubscription && !isPickedUpSubscription && <SubscriptionMessage />}
          <BenefitDiscount {...params} />
          <PaymentAndPickUp
            order={order}
            pickUp={parts.find(isPickUp)?.buyAndPickUp}
            userLocation={this.state.userLocation}
          />
          <OrderContents {...params} />
        </Scroll>
        <Foot onTap={this.handleGoToOrders} />
      </Root>
    );
  }

  private handleGoToOrders = (): void => {
    const { order } = this.props.route.params ?? {};
    if (!order) return;
    successEvents.ordersOpened();
    thankForNotifications().catch(captureException);
    const { id, idString } = order;
    Navigation.replace('OrderDetailPage', { id, idString, fromCheckout: true });
  };

  private handleBackButtonClick = (): true => {
    Navigation.navigate({ name: 'NewHomePage' });
    this.showFeedbackReminderOnLeave();
    return true;
  };

  private showFeedbackReminderOnLeave(): void {
    const { order } = this.props.route.params ?? {};
    if (!order) return;
    Container.get(FeedbackReminderProvider)
      .showNssModalOnLeaveCheckoutSuccess(order.payment.type, order.idString)
      .catch(captureException);
  }
}
