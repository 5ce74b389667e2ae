/*
 * Puts the checkout page together from the cart, the deliveries and the stage of the purchase.
 * `CheckoutContent` owns the form's ref and hands it to the hooks for the order, the payment and
 * the next step, so that they work on the same fields, while `Steps` fills the form. Submitting
 * the form calls `submit` of `useOrder`; the stage that follows from it drives the button, the
 * notice of an order in doubt and the status modal. Parts that must keep what was typed are hidden
 * by style instead of being unmounted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { TotalWithSummaryFooter } from '~/app/cart/shared';
import { Form, type FormHandle, KeptFields } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { CartProvider, type CartState } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useQuery, useRetryOnReturn } from '~/app/core/query';
import { PlaceProvider } from '~/app/core/region';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { PaymentShippingInput } from '~/app/data/graphql/operations.generated';
import { PaymentSection, type SavedCreditCard } from '~/app/payment/shared';
import {
  addDeliveryAddress,
  chooseDeliveryAddress,
  confirmDeliveryAddress,
} from '../address/addDeliveryAddress';
import { BillingAddressSection } from '../address/BillingAddressSection';
import { DeliveryAddress } from '../address/DeliveryAddress';
import { BenviraBestBenefit } from '../benefit/BenviraBestBenefit';
import { CheckoutProvider } from '../CheckoutProvider';
import { CheckoutCoupon } from '../coupon/CheckoutCoupon';
import { findDelivery, findShipping, isForCart } from '../delivery/deliveryChoice';
import { WithdrawSection } from '../delivery/WithdrawSection';
import { ModalCreateOrderStatusIndicator, type OrderStatus } from '../order/ModalCreateOrderStatusIndicator';
import { OrderInDoubtNotice } from '../order/OrderInDoubtNotice';
import { PurchaseNotice } from '../order/PurchaseNotice';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { useOrder } from '../order/useOrder';
import { usePaymentStep } from '../payment/usePaymentStep';
import { PrescriptionBlock } from '../prescriptions/PrescriptionBlock';
import { SummarySection } from '../summary/SummarySection';
import { CheckoutPageProvider } from './CheckoutPageProvider';
import { checkoutEvents } from './checkoutEvents';
import { PhoneField } from './PhoneField';
import { SellerStep } from './SellerStep';
import {
  useDeliveryAddress,
  useIsAddressPlain,
  useIsEverythingSettled,
  useIsPickedUp,
  useSellers,
} from './useCheckout';
import { useNextStep } from './useNextStep';

/** How each product reaches the customer; not every way of payment suits every delivery. */
function toPaymentShippings(cart: CartState): PaymentShippingInput[] {
  // Joins each product with what was chosen for its seller. A product without a seller id is
  // looked up under the empty string, and a seller without a choice gives empty types, so the list
  // has one entry per product in either case.
  return cart.simpleProductList.map(({ sku, ...item }) => {
    const sellerId = String(item.sellerId ?? '');
    return {
      sku,
      sellerId,
      deliveryMode: findShipping(cart, sellerId)?.type ?? '',
      deliveryType: findDelivery(cart, sellerId)?.type ?? '',
    };
  });
}

/** Who wants to be served elsewhere than at their default address is asked about that as soon as the page shows. */
function useAddressQuestion(): void {
  const address = useDeliveryAddress();
  const isPlain = useIsAddressPlain();
  const zipCode = useContainer(PlaceProvider, state => state.zipCode);
  const isOpen = useContainer(PurchaseProvider, state => state.stage === 'open');
  const isPickedUp = useIsPickedUp();
  // As an effect event it reads the address and the pickup of the latest render, without a change
  // of these being a reason to ask again.
  const ask = useEffectEvent(() => {
    if (isPickedUp) return;
    // Read at the moment of asking. Without an address one is added; with 2 or more unconfirmed
    // ones the customer chooses; with 0 or 1 the known address is put up for confirmation.
    const unconfirmed = Container.get(CheckoutPageProvider).state.unconfirmedAddresses;
    if (!address) addDeliveryAddress();
    else if (unconfirmed > 1) chooseDeliveryAddress(address.zipCode ?? '');
    else confirmDeliveryAddress(address);
  });
  // Holds back until there is a postal code and the purchase is open, so the question doesn't come
  // up over an order that is being sent or is in doubt. A new code, or a return to the open stage,
  // asks again.
  useEffect(() => {
    if (!isPlain && zipCode && isOpen) ask();
  }, [isPlain, zipCode, isOpen]);
}

/**
 * `no-cache` keeps the answer out of the shared cache, so the page doesn't show a list from an
 * earlier visit.
 */
const useDeliveries = () => useQuery('list-delivery', undefined, { fetchPolicy: 'no-cache' });

interface StepsProps {
  delivery: ReturnType<typeof useDeliveries>;
  order: Pick<ReturnType<typeof useOrder>, 'cardRefusal' | 'retypeCard'>;
  /** Payroll debit leaves something to be paid. */
  showSecondaryPayment: boolean;
}

function Steps({ order, delivery, showSecondaryPayment }: StepsProps) {
  useAddressQuestion();
  const sellers = useSellers();
  const state = useContainer(CartProvider, all => all);
  const { isPrioritizePix, pixInfoMessage } = useContainer(CheckoutProvider, state => state);
  // `enableRemoveCoupon` is a field beside the page provider's state, so it is read through the
  // cart's subscription, by a selector that ignores the cart state it is given.
  const removeCoupon = useContainer(
    CartProvider,
    () => Container.get(CheckoutPageProvider).enableRemoveCoupon,
  );
  const checkoutForm = useContainer(CheckoutPageProvider, state => state.checkoutForm);
  const creditCard = useContainer(CheckoutPageProvider, state => state.creditCard);
  const isSettled = useIsEverythingSettled();
  const isPickedUp = useIsPickedUp();
  const hasAddress = useContainer(UserProvider, ({ defaultAddress }) => Boolean(defaultAddress));
  // What was typed for the payment outlives another choice of the delivery.
  const [hasBeenSettled, setHasBeenSettled] = useState(isSettled);
  // React allows a component to set its own state while rendering, and renders it again at once;
  // the condition prevents a loop. Nothing sets the flag back, so the payment block is mounted
  // once and from then on only hidden or shown.
  if (isSettled && !hasBeenSettled) setHasBeenSettled(true);
  // Reports once per visit, since the flag turns from false to true at most once.
  useEffect(() => {
    if (hasBeenSettled) checkoutEvents.reachedPayment();
  }, [hasBeenSettled]);
  // A purchase always reaches its customer in some way: an empty list is none.
  if (delivery.error || (delivery.data && !delivery.data.listDelivery?.length))
    return <Placeholder type={Placeholder.Type.Generic} onTap={() => void delivery.retry()} />;

  // Shared by the main and the secondary payment section, so both work with the same price,
  // shippings and card. This stands after an early return: no hook may be called from here on.
  const payment = {
    price: getCartTotalPrice(state.cart, state.shippings).value,
    shippings: toPaymentShippings(state),
    removeCoupon,
    prioritizePix: isPrioritizePix,
    infoMessage: pixInfoMessage,
    creditCard,
    onCreditCardTap: (card?: SavedCreditCard) =>
      Container.get(CheckoutPageProvider).setState({ creditCard: card }),
    cardRefusal: order.cardRefusal,
    onRevalidationCardTap: order.retypeCard,
  };
  // The billing address shows in one of two places, not in both. Without a store it is asked of
  // someone who picks up and has no default address; with a store it stands inside the settled
  // block, whether there is a default address or not.
  return (
    <>
      <DeliveryAddress />
      {sellers.map((seller, position) => (
        <SellerStep
          key={seller.id}
          seller={seller}
          position={position}
          count={sellers.length}
          deliveryList={delivery.data?.listDelivery}
        />
      ))}
      <BenviraBestBenefit />
      <CheckoutCoupon />
      {/* No order goes out without an address, and no delivery asks for it. */}
      {isPickedUp && !state.store && !hasAddress && <BillingAddressSection />}
      {hasBeenSettled && (
        <View style={!isSettled && { display: 'none' }}>
          <PrescriptionBlock />
          {state.store && !checkoutForm && <WithdrawSection />}
          {state.store && <BillingAddressSection />}
          <PaymentSection
            {...payment}
            onValidateBenviraDebit={() => void Container.get(CheckoutPageProvider).reloadCart()}
          />
          <KeptFields isShown={showSecondaryPayment}>
            <PaymentSection {...payment} isSecondaryPayment />
          </KeptFields>
          <PhoneField />
        </View>
      )}
      <SummarySection cart={state.cart} />
    </>
  );
}

/**
 * A stage that is missing here, such as `open` or `inDoubt`, gives `undefined`, and the modal gets
 * no status.
 */
const orderStatus: Record<string, OrderStatus | undefined> = { sending: 'loading', placed: 'success' };

/** The steps of the purchase, one below the other, with what it costs. */
export function CheckoutContent() {
  const form = useRef<FormHandle>(null);
  // `order` holds what remains, `cardRefusal` and `retypeCard`, which `Steps` passes on to the
  // payment sections.
  const { stage, submit, finish, ...order } = useOrder(form);
  const { handleChangeFormFields, ...step } = usePaymentStep(form);
  // Asked for together with the cart.
  const delivery = useDeliveries();
  // `review` is handed to `useEffect` below without dependencies, so it runs after each render. It
  // is passed detached from the provider, so it must work without `this`.
  const purchase = Container.get(PurchaseProvider);
  useNextStep(form);
  const isOpening = useContainer(CheckoutPageProvider, state => state.isOpening);
  const state = useContainer(CartProvider, all => all);
  const { cart, hasCartFailed, isCartStale, shippings } = state;
  // One quote that `isForCart` turns down makes the total unknown: with 2 quotes of which 1 fits,
  // the footer shows it as loading. With no quotes `every` gives true, so only a stale cart counts
  // against it.
  const isTotalKnown = !isCartStale && shippings.every(quote => isForCart(quote, state));
  const scrolls = isOn('enable_scroll_checkout_feature');
  const hasProducts = Boolean(cart?.products.length);
  /** What stands here holds no more. Otherwise it stays: the cart is read once more before an order goes out. */
  const isOutdated = hasCartFailed && isCartStale;
  const reload = () => Container.get(CheckoutPageProvider).reloadCart();
  // Passes `false` when there is nothing to retry. A failed read alone isn't enough: while
  // products are on show and the cart isn't stale, the page stays as it is.
  useRetryOnReturn(!isOpening && hasCartFailed && (isOutdated || !hasProducts) && reload);
  // Deliveries and addresses change outside the form.
  useEffect(purchase.review);
  const isInDoubt = stage === 'inDoubt';
  const failure = <Placeholder type={Placeholder.Type.Generic} onTap={() => void reload()} />;
  // The footer's `onTap` is empty because the form's `onSubmit` does the sending. `finish` can be
  // called by the modal and again on leaving the page; `useOrder` drops the placed order at the
  // first call, so the second one does nothing.
  return (
    <Root bgColor>
      {isInDoubt && <OrderInDoubtNotice />}
      {/* What was typed stays, while an order is in doubt or the cart can't be had. */}
      <View style={isInDoubt ? { display: 'none' } : { flex: 1 }}>
        <LoadingState
          loading={isOpening}
          error={hasCartFailed && !hasProducts}
          data={hasProducts && !isOpening}
        >
          <LoadingState.Shimmer>
            <LoadingView />
          </LoadingState.Shimmer>
          <LoadingState.ErrorPlaceholder>{failure}</LoadingState.ErrorPlaceholder>
          <LoadingState.EmptyState>
            <Placeholder type={Placeholder.Type.EmptyCart} onTap={() => Navigation.popToRoot()} />
            <PurchaseNotice />
          </LoadingState.EmptyState>
          {isOutdated && failure}
          <View style={isOutdated ? { display: 'none' } : { flex: 1 }}>
            <Form
              ref={form}
              onChange={() => {
                // The payment step reacts to the change first, and the objection is reviewed after
                // that.
                handleChangeFormFields();
                purchase.review();
              }}
              onSubmit={result => void submit(result)}
            >
              <Form.Scroll keyboardAware disableScrollTo={!scrolls}>
                <Steps order={order} delivery={delivery} showSecondaryPayment={step.showSecondaryPayment} />
              </Form.Scroll>
              <Form.Submit>
                <TotalWithSummaryFooter
                  cart={cart}
                  shippings={shippings}
                  hidesSummary
                  total={getCartTotalPrice(cart, shippings, true).label}
                  isLoadTotal={!isTotalKnown}
                  loading={!isTotalKnown || stage !== 'open'}
                  notice={<PurchaseNotice />}
                  buttonText={Localized.strings.checkout.finish}
                  disabled={step.disableCheckoutSubmit}
                  enableSubmitWhenDisable
                  {...step.debitFigures}
                  onTap={() => {}}
                />
              </Form.Submit>
            </Form>
          </View>
        </LoadingState>
      </View>
      <ModalCreateOrderStatusIndicator status={orderStatus[stage]} onSuccessSeen={finish} />
    </Root>
  );
}
