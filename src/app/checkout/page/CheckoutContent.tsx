import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CartProvider, type CartState } from '~/app/cart';
import { TotalWithSummaryFooter } from '~/app/cart/shared';
import { Form, type FormHandle, type FormSubmitResult } from '~/app/components/form';
import { Root } from '~/app/components/layout';
import { Loading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { getCartTotalPrice } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useQuestion } from '~/app/core/question';
import { RemoteConfigService } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import type { OrderFragment, PaymentShippingInput } from '~/app/data/graphql/operations.generated';
import { PaymentSection } from '~/app/payment/shared';
import { addDeliveryAddress, chooseDeliveryAddress } from '../address/addDeliveryAddress';
import { DeliveryAddress } from '../address/DeliveryAddress';
import { CheckoutProvider } from '../CheckoutProvider';
import { findDelivery, findShipping, PICK_UP } from '../delivery/deliveryChoice';
import { createOrder } from '../order/createOrder';
import { finishOrder } from '../order/finishOrder';
import { ModalCreateOrderStatusIndicator, type OrderStatus } from '../order/ModalCreateOrderStatusIndicator';
import { readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { PrescriptionBlock } from '../prescriptions/PrescriptionBlock';
import { CheckoutPageProvider } from './CheckoutPageProvider';
import { PhoneField } from './PhoneField';
import { SellerStep } from './SellerStep';
import { useDeliveryAddress, useIsEverythingSettled, useSellers } from './useCheckout';
import { validateCheckout } from './validateCheckout';

/** Sends the order, one at a time, and tells how it stands. */
function useOrder(form: React.RefObject<FormHandle | null>) {
  const [status, setStatus] = useState<OrderStatus>();
  const isBusy = useRef(false);
  const placed = useRef<OrderFragment>(undefined);

  async function submit(result: FormSubmitResult) {
    if (isBusy.current) return;
    isBusy.current = true;
    await readPackagePrescriptions();
    if (!validateCheckout(result)) {
      isBusy.current = false;
      return;
    }
    setStatus('loading');
    const outcome = await createOrder(result.data as never);
    if ('order' in outcome) {
      placed.current = outcome.order;
      setStatus('success');
      return;
    }
    isBusy.current = false;
    setStatus(undefined);
    // What was typed stays, but no security code is kept for another try.
    form.current?.setState({ card: { code: '' } });
    void Container.get(CheckoutPageProvider).reloadCart();
  }
  const finish = () => placed.current && finishOrder(placed.current);
  return { status, submit, finish };
}

/** How each product reaches the customer; not every way of payment suits every delivery. */
function toPaymentShippings(cart: CartState): PaymentShippingInput[] {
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

/** The customer is asked about their address as soon as the page shows, where it isn't plain. */
function useAddressQuestion(): void {
  const address = useDeliveryAddress();
  const hasChoice = useContainer(CheckoutPageProvider, state => state.hasChoiceOfAddresses);
  const isPlain = Boolean(address) && !hasChoice;
  const ask = useEffectEvent(() => {
    if (address) chooseDeliveryAddress(address.zipCode ?? '');
    else addDeliveryAddress();
  });
  useEffect(() => {
    if (!isPlain) ask();
  }, [isPlain]);
}

function Steps() {
  useAddressQuestion();
  const sellers = useSellers();
  const delivery = useQuestion('list-delivery', undefined, { fetchPolicy: 'no-cache' });
  const state = useContainer(CartProvider, all => all);
  const { isPrioritizePix, pixInfoMessage } = useContainer(CheckoutProvider, state => state);
  const removeCoupon = useContainer(CheckoutPageProvider, state => state.enableRemoveCoupon);
  const isSettled = useIsEverythingSettled();
  if (delivery.error)
    return <Placeholder type={Placeholder.Type.Generic} onTap={() => void delivery.retry()} />;

  return (
    <>
      <DeliveryAddress />
      {sellers.map((seller, position) => (
        <SellerStep
          key={seller.id}
          seller={seller}
          position={position}
          count={sellers.length}
          deliveryList={delivery.data?.listDelivery ?? []}
        />
      ))}
      {isSettled && (
        <>
          <PrescriptionBlock />
          <PaymentSection
            price={state.cart?.subtotal.value}
            shippings={toPaymentShippings(state)}
            removeCoupon={removeCoupon}
            prioritizePix={isPrioritizePix}
            infoMessage={pixInfoMessage}
          />
          <PhoneField />
        </>
      )}
    </>
  );
}

/** The steps of the purchase, one below the other, with what it costs. */
export function CheckoutContent() {
  const form = useRef<FormHandle>(null);
  const { status, submit, finish } = useOrder(form);
  const isOpening = useContainer(CheckoutPageProvider, state => state.isOpening);
  const { cart, hasCartFailed, isCartStale, shippings, deliveries } = useContainer(
    CartProvider,
    state => state,
  );
  const scrolls = Container.get(RemoteConfigService).getBoolean('enable_scroll_checkout_feature');
  const hasProducts = Boolean(cart?.products.length);
  return (
    <Root bgColor>
      <LoadingState loading={isOpening} error={hasCartFailed} data={hasProducts && !isOpening}>
        <LoadingState.Shimmer>
          <Loading />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder
            type={Placeholder.Type.Generic}
            onTap={() => void Container.get(CheckoutPageProvider).reloadCart()}
          />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Placeholder type={Placeholder.Type.EmptyCart} onTap={() => Navigation.popToRoot()} />
        </LoadingState.EmptyState>
        <Form ref={form} onSubmit={result => void submit(result)}>
          <Form.Scroll keyboardAware disableScrollTo={!scrolls}>
            <Steps />
          </Form.Scroll>
          <Form.Submit>
            <TotalWithSummaryFooter
              cart={cart}
              shippings={shippings}
              isBuyAndPickUp={deliveries.some(({ delivery }) => delivery.type === PICK_UP)}
              total={getCartTotalPrice(cart, shippings, true).label}
              isLoadTotal={isCartStale}
              loading={isCartStale || status !== undefined}
              buttonText="Finalizar"
              onTap={() => {}}
            />
          </Form.Submit>
        </Form>
      </LoadingState>
      <ModalCreateOrderStatusIndicator status={status} onSuccessSeen={finish} />
    </Root>
  );
}
