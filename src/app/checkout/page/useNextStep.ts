import type { RefObject } from 'react';
import type { FormHandle } from '~/app/components/form';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { mapSellersMarketplaceSorted } from '~/app/payment/shared';
import { isDeliverySettled } from '../delivery/deliveryChoice';
import { isPrescriptionMissing } from '../prescriptions/checkoutPrescriptions';
import { CheckoutPageProvider } from './CheckoutPageProvider';

/** The customer sees what they have chosen first. */
const PAUSE = 1000;

/** The first field of what comes next: when the courier comes, another seller's delivery, and so on. */
function findNextField(): string {
  const { state } = Container.get(CartProvider);
  if (!state.store && state.shippings.at(-1)?.scheduleOptions) return 'schedule.date';
  const sellers = mapSellersMarketplaceSorted(state.cart?.products ?? []);
  const open = sellers.find(({ id }) => !isDeliverySettled(state, id));
  if (open) return `delivery-${open.id}`;
  if (state.store)
    return Container.get(CheckoutPageProvider).state.checkoutForm ? 'billingAddressId' : 'withdraw';
  return isPrescriptionMissing() ? 'prescription' : Localized.strings.checkout.payment.defaultFormFieldName;
}

/** The ways to pay come a moment after the delivery, and their field with them. */
function isComplete(form: RefObject<FormHandle | null>): boolean {
  const { data, isComplete: isValid } = form.current?.peek() ?? {};
  return Boolean(isValid && data?.payment);
}

/** Leads whoever comes back with a store or a quote to the next step that is open. */
export function useNextStep(form: RefObject<FormHandle | null>): void {
  const visit = Container.get(CheckoutPageProvider);
  const hasNewDelivery = useContainer(visit, state => state.hasNewDelivery);
  useVisitEffect(() => {
    if (!hasNewDelivery) return;
    const wasComplete = isComplete(form);
    const timer = setTimeout(() => {
      visit.setState({ hasNewDelivery: false });
      // Who has had the cart adjusted to a store looks at what is left of it first.
      const isAdjusted = Container.get(CartProvider).state.isStockPartial;
      if (isAdjusted || form.current?.isTypedIn() || !isOn('enable_scroll_checkout_feature')) return;
      // Who has done the rest meanwhile is at the button that orders.
      if (!wasComplete && isComplete(form)) return;
      form.current?.showField(findNextField());
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [hasNewDelivery]);
}
