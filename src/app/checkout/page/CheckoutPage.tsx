import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { KeyboardArea } from '@zq-bc/design-system';
import { useEffect, useLayoutEffect, useState } from 'react';
import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import type { PickUpStoreFragment } from '~/app/data/graphql/operations.generated';
import { handleRevalidateCoupon, reloadCoupons, tellApplied } from '../coupon/checkoutCoupons';
import { pickUpAt } from '../delivery/openStoreChoice';
import { renewSeenCart } from '../gate/renewCart';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { settleOrderInDoubt } from '../order/settleOrderInDoubt';
import { followPackagePrescriptions, readPackagePrescriptions } from '../prescriptions/checkoutPrescriptions';
import { CheckoutContent } from './CheckoutContent';
import { type CheckoutForm, CheckoutPageProvider, type CheckoutVisit } from './CheckoutPageProvider';
import { checkoutEvents } from './checkoutEvents';

export interface CheckoutParams extends CheckoutVisit {
  /** What the pages of pick-up come back with to the open checkout. */
  store?: PickUpStoreFragment;
  checkoutForm?: CheckoutForm;
}

/** Begins a purchase, and gives what ends it. */
function openCheckout(visit?: CheckoutVisit): () => void {
  const stopReading = Container.get(CartProvider).read();
  let isOpen = true;
  Container.get(PurchaseProvider).setState({ objection: undefined });
  settleOrderInDoubt().catch(captureException);
  void Container.get(BenviraProvider).benefitBalanceCheck();
  void Container.get(CheckoutPageProvider)
    .open(visit)
    .then(async () => {
      checkoutEvents.opened();
      await handleRevalidateCoupon();
      if (isOpen) tellApplied();
    });
  return () => {
    isOpen = false;
    stopReading();
  };
}

/** The customer may have changed the cart on the way. */
function catchUp(): void {
  const provider = Container.get(CheckoutPageProvider);
  reloadCoupons();
  if (provider.state.isOpening) {
    void readPackagePrescriptions();
    return;
  }
  void followPackagePrescriptions();
  void renewSeenCart();
}

/** Turns the cart into an order: delivery by seller, then payment. */
export function CheckoutPage({ route: { params } }: PageProps<'CheckoutPage'>) {
  const [opened] = useState(params);
  // Before the content's own effects look at what is still the last visit's.
  useLayoutEffect(() => openCheckout(opened), [opened]);
  useVisitEffect(catchUp);
  const navigation = useNavigation<NavigationProp<{ CheckoutPage: CheckoutParams }>>();
  useEffect(() => {
    if (!params?.store) return;
    pickUpAt(params.store, params.checkoutForm);
    // It counts once: the customer may choose otherwise from now on.
    navigation.setParams({ store: undefined, checkoutForm: undefined });
  }, [params, navigation]);
  return (
    <KeyboardArea>
      <CheckoutContent />
    </KeyboardArea>
  );
}

CheckoutPage.prepare = () => Container.get(CartProvider).askAhead();
