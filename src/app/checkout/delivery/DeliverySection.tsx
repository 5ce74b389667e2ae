import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { type CartProduct, canDeliver, isFastDelivery } from '~/app/cart/shared';
import { Card } from '~/app/components/card';
import { Form, Validators } from '~/app/components/form';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { VBox } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { RadioItem } from '~/app/components/radio-item';
import { Shimmer } from '~/app/components/shimmer';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider, type CartState, type Delivery, type ShippingOption } from '~/app/core/cart';
import { formatAddress } from '~/app/core/format';
import { useDevicePosition } from '~/app/core/location/useDevicePosition';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { SellerGroup } from '~/app/payment/shared';
import { StoreComponent } from '~/app/stores/shared';
import { useCanPickUp } from '~/app/subscriptions';
import { CheckoutProvider } from '../CheckoutProvider';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { deliverAtHome } from './deliverAtHome';
import { findSettledDelivery, findShipping, followQuotes, PICK_UP } from './deliveryChoice';
import { deliveryEvents } from './deliveryEvents';
import { openStoreChoice } from './openStoreChoice';
import { RadioItemPrime, useIsPaidByClub } from './RadioItemPrime';
import { ShippingScheduleSelectionNew } from './ShippingScheduleSelectionNew';
import { SubscriptionDeliveryDisclaimersCard } from './SubscriptionDeliveryDisclaimersCard';
import { SubscriptionPickUpNote } from './SubscriptionPickUpNote';
import { useInitialDelivery } from './useInitialDelivery';
import { useLastChoice } from './useLastChoice';
import { useShippingQuotes } from './useShippingQuotes';

/** Leads to the stores, for the first one as for another. */
function changeStore(): void {
  deliveryEvents.storeChangeWanted();
  openStoreChoice();
}

/** The store that was chosen, and who goes there. */
function ChosenStore({ store }: { store: NonNullable<CartState['store']> }) {
  const whoPickUpName = useContainer(CheckoutPageProvider, state => state.checkoutForm?.['ThirdParty.name']);
  const { position } = useDevicePosition();
  return (
    <Frame>
      <StoreComponent
        store={store}
        address={formatAddress(store.address)}
        userLocation={position}
        whoPickUpName={whoPickUpName}
      />
      <LinkButton text={Localized.strings.checkout.buyAndPickUp.selectOtherStore} onTap={changeStore} />
    </Frame>
  );
}

/** With the line that says when it arrives, which comes later. */
const AT_HOME_HEIGHT = 64;
const PICK_UP_HEIGHT = 48;

interface Schedule {
  date?: string;
  hour?: string;
}

interface KindProps {
  delivery: Delivery;
  choose: () => void;
  isMarked?: boolean;
}

/** "At home" with the chosen quote, or a hint that it could be there within hours. */
function AtHome({ delivery, sellerId, choose, isMarked }: KindProps & { sellerId: string }) {
  const option = useContainer(CartProvider, state => findShipping(state, sellerId));
  const { quotes, error } = useShippingQuotes(sellerId);
  const [selectedSchedule, setSchedule] = useState<Schedule>({});
  useEffect(() => {
    if (quotes || error) followQuotes(sellerId, quotes);
  }, [sellerId, quotes, error]);
  const isPaidByClub = useIsPaidByClub(sellerId, option);
  // Beside the club's "grátis" it would promise a free courier.
  const fast = quotes?.find(quote => isFastDelivery(quote) && !(isPaidByClub && quote.price.value > 0));
  const hint = fast && {
    value: Localized.strings.components.delivery.fastDelivery.title,
    isFastDelivery: true,
  };
  return (
    <>
      <View style={{ minHeight: AT_HOME_HEIGHT }}>
        <RadioItemPrime
          noGutter
          sellerId={sellerId}
          quote={option}
          id={delivery.type}
          label={delivery.title}
          description={option ? `${option.title}: ${option.deadlineText}` : fast?.deadlineText}
          onValueChange={choose}
          isMarked={isMarked}
          {...(option ? { value: option.price.label } : hint)}
        />
      </View>
      {option?.scheduleOptions && (
        <ShippingScheduleSelectionNew
          options={option.scheduleOptions}
          selectedOption={selectedSchedule}
          onDateChange={date => setSchedule(({ hour }) => ({ date, hour }))}
          onHourChange={hour => setSchedule(({ date }) => ({ date, hour }))}
        />
      )}
    </>
  );
}

interface PickUpProps extends KindProps {
  /** The customer wants to go to a store, and hasn't been led to them. */
  lacksStore: boolean;
}

function PickUp({ delivery, choose, isMarked, lacksStore }: PickUpProps) {
  const store = useContainer(CartProvider, state => state.store);
  return (
    <>
      <RadioItem
        noGutter
        id={delivery.type}
        label={delivery.title}
        value={Localized.strings.components.cardFreight.freePrice}
        onValueChange={choose}
        isMarked={isMarked}
      >
        <SubscriptionPickUpNote />
      </RadioItem>
      {store && <ChosenStore key={store.id} store={store} />}
      {!store && lacksStore && (
        <LinkButton text={Localized.strings.checkout.buyAndPickUp.selectStore} onTap={changeStore} />
      )}
    </>
  );
}

interface CheckoutDeliveryProps {
  seller: SellerGroup<CartProduct>;
  /** What the shop offers, once that is known; not every seller offers all of it. */
  deliveryList?: readonly Delivery[];
  /** Hears which quote the customer has chosen. */
  onFormField?: (change: Record<`shipping-${string}`, ShippingOption>) => void;
}

interface DeliverySectionProps extends CheckoutDeliveryProps {
  /** The own stores bring nothing home. */
  disabledDelivery: boolean;
}

/** The kinds of delivery, of which one counts once its quote or store is chosen. */
export function CheckoutDelivery({ seller, deliveryList: options, onFormField }: CheckoutDeliveryProps) {
  const settled = useContainer(CartProvider, state => findSettledDelivery(state, seller.id)?.type);
  const opensStores = useContainer(CheckoutProvider, state => state.isShowBuyAndPickUpStoresWithoutStock);
  const [lacksStore, setLacksStore] = useState(false);
  const takeLast = useLastChoice();
  /** The last tap, until the customer is back from where it has led. */
  const [tapped, setTapped] = useState<string>();
  useVisitEffect(() => setTapped(undefined));
  const handleChangeShipping = (option: ShippingOption) =>
    onFormField?.({ [`shipping-${option.sellerId}-${option.type}`]: option });
  const choose = (delivery: Delivery) => {
    setTapped(delivery.type);
    takeLast(isLast => {
      deliveryEvents.kindChosen(delivery, seller.id);
      const isPickUp = delivery.type === PICK_UP;
      setLacksStore(isPickUp && !opensStores);
      if (!isPickUp) void deliverAtHome(seller.id, isLast, handleChangeShipping);
      else if (opensStores) changeStore();
      else setTapped(undefined);
    });
  };
  useInitialDelivery(seller.id, options, choose);
  // Others have no stores.
  const isOwn = sellerIsZQ(seller.id);
  return (
    <Form.Field
      name={`delivery-${seller.id}`}
      value={settled}
      validators={[Validators.Required(Localized.strings.checkout.shipping.required)]}
      // The cart still holds the choice before: no order goes out with it.
      externalErrors={tapped === undefined ? [] : [{ name: 'leading', message: '' }]}
    >
      {!options && (
        <View
          accessibilityLabel={Localized.strings.general.loading}
          style={{ height: AT_HOME_HEIGHT + (isOwn ? PICK_UP_HEIGHT : 0), paddingTop: 17, gap: 34 }}
        >
          {isOwn && <Shimmer.Text width="50%" />}
          <Shimmer.Text width="60%" />
        </View>
      )}
      {options?.map(delivery => {
        const isMarked = tapped === undefined ? undefined : tapped === delivery.type;
        const props = { delivery, choose: () => choose(delivery), isMarked };
        return delivery.type === PICK_UP ? (
          <PickUp key={delivery.type} lacksStore={lacksStore} {...props} />
        ) : (
          <AtHome key={delivery.type} sellerId={seller.id} {...props} />
        );
      })}
    </Form.Field>
  );
}

/** How a seller's products reach the customer. */
export function DeliverySection({ deliveryList, disabledDelivery, ...props }: DeliverySectionProps) {
  const { seller } = props;
  const isOwn = sellerIsZQ(seller.id);
  const canPickUp = useCanPickUp() && isOwn;
  const isDelivered = canDeliver(seller.id, disabledDelivery);
  const chosen = useContainer(CartProvider, state => findShipping(state, seller.id));
  // The cart may have got it since.
  useEffect(() => {
    if (chosen && !isDelivered) followQuotes(seller.id, []);
  }, [chosen, isDelivered, seller.id]);
  const options = deliveryList?.filter(({ type }) => (type === PICK_UP ? canPickUp : isDelivered));

  useEffect(() => {
    if (deliveryList?.length) deliveryEvents.kindsShown(deliveryList);
  }, [deliveryList]);
  return (
    <Ground>
      <VBox>
        <Card.DeliveryMethod noGutter />
        {!isDelivered && (
          <InfoMessageCard text={Localized.strings.components.cardFreight.shipping.onlyInStore} />
        )}
        <CheckoutDelivery {...props} deliveryList={options} />
      </VBox>
      {isOwn && !canPickUp && <SubscriptionDeliveryDisclaimersCard />}
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  paddingBottom: spacing.medium,
  backgroundColor: color.white,
}));
const Frame = styled(View)(({ border, color, spacing }) => ({
  padding: spacing.medium,
  borderWidth: border.width,
  borderColor: color.grayLight,
  borderRadius: border.radiusMedium,
}));
