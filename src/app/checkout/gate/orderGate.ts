import { canDeliver, isDeliveryDisabled } from '~/app/cart/shared';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { mapSellersMarketplaceSorted } from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { findSettledDelivery, PICK_UP } from '../delivery/deliveryChoice';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { isPrescriptionMissing } from '../prescriptions/checkoutPrescriptions';
import { checkPayment } from './checkPayment';
import { checkSeenCart, hasNewAddress } from './checkSeenCart';
import type { Objection, OrderCheck, Purchase } from './OrderCheck';

const checkAddress: OrderCheck = () => {
  const { noAddress, noDeliveryAddress } = Localized.strings.checkout.gate;
  if (!Container.get(UserProvider).state.defaultAddress) return { message: noAddress };
  const isBrought = Container.get(CartProvider).state.shippings.length > 0;
  const address = Container.get(CheckoutPageProvider).deliveryAddress;
  return isBrought && !address ? { message: noDeliveryAddress } : undefined;
};

const checkDelivery: OrderCheck = () => {
  const { noDelivery, noDeliveries } = Localized.strings.checkout.gate;
  const { state } = Container.get(CartProvider);
  const sellers = mapSellersMarketplaceSorted(state.cart?.products ?? []);
  const disabledDelivery = isDeliveryDisabled();
  const open = sellers.find(({ id }) => {
    const delivery = findSettledDelivery(state, id);
    return !delivery || (delivery.type !== PICK_UP && !canDeliver(id, disabledDelivery));
  });
  return open && { message: sellers.length === 1 ? noDelivery : noDeliveries, field: `delivery-${open.id}` };
};

/** The days and hours on offer move on while the checkout is open. */
const checkSchedule: OrderCheck = ({ form }) => {
  const { date, hour } = form.data.schedule ?? {};
  if (!date) return undefined;
  const { scheduleOver, hourOver } = Localized.strings.checkout.gate;
  const offers = Container.get(CartProvider).state.shippings.flatMap(({ scheduleOptions }) =>
    scheduleOptions?.availableDates?.includes(date) ? scheduleOptions : [],
  );
  if (offers.length === 0) return { message: scheduleOver, field: 'schedule.date' };
  const isOver = hour && !offers.some(({ availableHours }) => availableHours?.includes(hour));
  return isOver ? { message: hourOver, field: 'schedule.hour' } : undefined;
};

const checkPrescription: OrderCheck = () =>
  isPrescriptionMissing()
    ? { message: Localized.strings.controlled.prescription.please_add_prescription, field: 'prescription' }
    : undefined;

/** What comes again is settled at the tap; while the back end can't be told, it would come as it was once. */
const checkSubscription: OrderCheck = () =>
  Container.get(SubscriptionCartProvider).state.isUnsent
    ? { message: Localized.strings.subscriptions.checkout.unsaved }
    : undefined;

/** The form itself leads to what is left, and the field says what is wrong. */
const checkFields: OrderCheck = ({ form }) => (Object.keys(form.error).length > 0 ? {} : undefined);

/**
 * All that the customer has to settle before an order goes out. The first check that objects counts, so they stand in
 * the order of the page. A prescription comes after the delivery: what waits in a store needs none here.
 */
const checks: readonly OrderCheck[] = [
  checkAddress,
  checkDelivery,
  checkSchedule,
  checkPrescription,
  checkSubscription,
  checkPayment,
  checkFields,
];

/** What the customer still has to settle on the page. */
export function findOpenStep(purchase: Purchase): Objection | undefined {
  for (const check of checks) {
    const objection = check(purchase);
    if (objection) return objection;
  }
  return undefined;
}

export const isDebitOutdated = (step?: Objection): boolean =>
  Object.values(Localized.strings.checkout.payment.debitOutdated).some(text => text === step?.message);

/**
 * Whether an order may be sent, and is what its customer saw. Asked when they tap, and once more with the newest cart
 * right before the order goes out.
 */
export function findObjection(purchase: Purchase): Objection | undefined {
  const change = checkSeenCart(purchase);
  const step = findOpenStep(purchase);
  // It says that the sum has changed, and what to do about it; an address it doesn't speak of.
  return isDebitOutdated(step) && !hasNewAddress(purchase.seen) ? step : (change ?? step);
}
