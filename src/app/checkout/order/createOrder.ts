import { backendNow } from '@zq-bc/ports';
import { BenviraProvider } from '~/app/benefits';
import { getClientType } from '~/app/cart/shared';
import type { FormSubmitResult } from '~/app/components/form';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { LoginNeeded, mutate, type RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type {
  OrderFragment,
  OrderPaymentInput,
  ScheduleInput,
} from '~/app/data/graphql/operations.generated';
import {
  getPaymentInput,
  mapSellersMarketplaceSorted,
  type PaymentFields,
  PaymentOptionsId,
} from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { getFingerprintSession } from '~/platform/fingerprint';
import { renewQuotes } from '../delivery/useShippingQuotes';
import type { Objection, Purchase } from '../gate/OrderCheck';
import { findObjection } from '../gate/orderGate';
import { renewCart } from '../gate/renewCart';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { getControlledInfos } from '../prescriptions/checkoutPrescriptions';
import { getOrderRequest } from './getOrderRequest';
import { orderEvents } from './orderEvents';
import {
  findOrderInDoubt,
  forgetOrderInDoubt,
  keepOrderInDoubt,
  listNewestOrders,
  type OrderInDoubt,
  readOrderInDoubt,
  toMarks,
} from './orderInDoubt';
import { PurchaseProvider } from './PurchaseProvider';
import { settleOrderInDoubt, settleSoon } from './settleOrderInDoubt';

export interface CheckoutFields extends PaymentFields {
  schedule?: ScheduleInput;
  phone_number?: string;
  billingAddressId?: string;
  thirdParty?: { name: string; cpf: string };
}

/** The order, or why there is none. With neither reason the customer has been told already, or the order is in doubt. */
export type Outcome = { order: OrderFragment } | { objection?: Objection; failure?: Failure };

/** The card or the back end said no. */
type Failure = Pick<RequestFailure, 'message'> & Partial<Pick<RequestFailure, 'graphQLErrors'>>;

async function buildVariables(fields: CheckoutFields, payment: OrderPaymentInput, removeNRP: boolean) {
  const { state: cart } = Container.get(CartProvider);
  const page = Container.get(CheckoutPageProvider);
  const { checkoutForm } = page.state;
  const { user } = Container.get(UserProvider).state;
  const address = page.deliveryAddress ?? Container.get(UserProvider).state.defaultAddress ?? undefined;
  const order = getOrderRequest({
    cart,
    payment,
    sellers: mapSellersMarketplaceSorted(cart.cart?.products ?? []),
    address,
    billingAddressId: fields.billingAddressId,
    thirdPartyName: checkoutForm?.['ThirdParty.name'] ?? fields.thirdParty?.name,
    thirdPartyId: checkoutForm?.['ThirdParty.cpf'] ?? fields.thirdParty?.cpf,
    schedule: fields.schedule,
    customerName: user?.name,
    fingerPrint: await getFingerprintSession(),
  });
  const subscribed = Container.get(SubscriptionCartProvider).state;
  // A first order that waits in a store has no address to follow.
  const nextAddress = cart.store && subscribed.items.length > 0 ? address : undefined;
  return {
    order,
    branchIdBranchStockIdWhenUserOpenApp:
      Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
    subscription: {
      signedItems: subscribed.items.map(({ sku }) => sku),
      subscriptionTokenCart: subscribed.subscriptionCartToken ?? '',
      subscriptionAddressId: (subscribed.address ?? nextAddress)?.id,
    },
    controlledInfos: getControlledInfos(),
    clientType: getClientType(Container.get(BenviraProvider).generateClientType()),
    ...(order.appliedCoupons ? {} : { vucCode: user?.vucCode, removeNRP }),
  };
}

/**
 * Sends the order, if nothing objects to it. When its answer gets lost, the customer's list tells whether it stands. Gives
 * nothing when the cart has to be read once more: its place or region has just become known, and may change nothing.
 */
async function sendOrder(purchase: Purchase): Promise<Outcome | undefined> {
  const [isQuoted, orders] = await Promise.all([renewQuotes(), listNewestOrders()]);
  if (!isQuoted || !orders) return { objection: { message: Localized.strings.checkout.notSent } };
  if (Container.get(CartProvider).state.isCartStale) return undefined;
  const objection = findObjection(purchase);
  if (objection) return { objection };
  // As for the cart that has just been checked: a coupon that comes afterwards may bring the brand's own one back.
  const { enableRemoveCoupon } = Container.get(CheckoutPageProvider);
  const fields = purchase.form.data as CheckoutFields;
  const input = await getPaymentInput(fields);
  if ('refusal' in input) return { failure: { message: input.refusal } };
  const variables = await buildVariables(fields, input.payment, enableRemoveCoupon);
  orderEvents.sent(fields, variables.order);

  const sent: OrderInDoubt = {
    before: orders[0]?.idString ?? null,
    time: backendNow(),
    payment: variables.order.payment.id,
    products: toMarks(purchase.seen.products),
  };
  await keepOrderInDoubt(sent);
  let failure: RequestFailure | undefined;
  let order: Awaited<ReturnType<typeof findOrderInDoubt>>;
  const answer = await mutate('create-order', variables, {
    // The checkout says how the purchase stands.
    isQuiet: true,
    onError(error) {
      failure = error;
      orderEvents.failed(error.message);
    },
    async whenLost() {
      // Another purchase, though of the same: what became of this one has been settled.
      if ((await readOrderInDoubt())?.time !== sent.time) return undefined;
      order = await findOrderInDoubt(sent);
      return order ? { createOrder: { order } } : undefined;
    },
  });
  if (answer) return { order: answer.createOrder.order };
  const isNotMade = order === null || failure?.cause instanceof LoginNeeded;
  if (!isNotMade || failure?.isLost) return {};
  await forgetOrderInDoubt();
  return { failure };
}

/** Ends a payroll debit that isn't to pay: its customer may never have heard that it stands. */
export async function endUnwantedDebit({ data }: FormSubmitResult): Promise<void> {
  const benefits = Container.get(BenviraProvider);
  const isOther = data.payment && data.payment !== PaymentOptionsId.QuorCalmitovBenvira;
  if (!isOther || !benefits.hasDebit()) return;
  await benefits.cancelDebit();
  await Container.get(CheckoutPageProvider).reloadCart();
}

/** Why an order was refused: what has changed since its customer saw it says more than the back end's words. */
async function explainRefusal(purchase: Purchase): Promise<Objection | undefined> {
  const benefits = Container.get(BenviraProvider);
  if (benefits.hasDebit()) await benefits.renewCreditLimit();
  await renewCart(purchase.seen);
  await renewQuotes();
  return findObjection(purchase);
}

/**
 * Creates the order, once: what is sent is the cart as the back end has it now, and nothing changes it meanwhile. An
 * order before this one that was in doubt comes first.
 */
export async function createOrder(purchase: Purchase): Promise<Outcome> {
  const { notSent, orderFailed } = Localized.strings.checkout;
  const standing = Container.get(PurchaseProvider);
  let outcome: Outcome | undefined = {};
  const { schedule } = purchase.form.data as CheckoutFields;
  standing.setState({ stage: 'sending', schedule, objection: undefined });
  try {
    if (!(await settleOrderInDoubt())) return {};
    do {
      outcome = {};
      if (!(await renewCart(purchase.seen))) return { objection: { message: notSent } };
      await endUnwantedDebit(purchase.form);
      await Container.get(CartProvider).placeOrder(async () => {
        outcome = await sendOrder(purchase);
        return outcome && 'order' in outcome ? outcome.order : undefined;
      });
    } while (!outcome);
    const isRefused = 'failure' in outcome && Boolean(outcome.failure?.graphQLErrors?.length);
    const objection = isRefused && (await explainRefusal(purchase));
    return objection ? { objection } : outcome;
  } catch (error) {
    captureException(error);
    return { objection: { message: orderFailed } };
  } finally {
    const isPlaced = 'order' in outcome;
    const isInDoubt = !isPlaced && (await readOrderInDoubt()) !== null;
    if (isInDoubt) settleSoon();
    const ended = isInDoubt ? 'inDoubt' : 'open';
    standing.setState({ stage: isPlaced ? 'placed' : ended });
  }
}
