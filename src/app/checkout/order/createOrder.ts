import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/cart';
import { getClientType } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import { mutate, type QueryData, query, type RequestFailure } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { OrderFragment, ScheduleInput } from '~/app/data/graphql/operations.generated';
import {
  getPaymentInput,
  mapSellersMarketplaceSorted,
  type PaymentFields,
  showError,
} from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { getFingerprintSession } from '~/platform/fingerprint';
import { CheckoutPageProvider, type PickUpPerson } from '../page/CheckoutPageProvider';
import { getControlledInfos } from '../prescriptions/checkoutPrescriptions';
import { getOrderRequest } from './getOrderRequest';
import { LostOrder } from './LostOrder';
import { orderEvents } from './orderEvents';

export interface CheckoutFields extends PaymentFields {
  schedule?: ScheduleInput;
  phone_number?: string;
  billingAddressId?: string;
  thirdParty?: PickUpPerson;
}

/** Without a `failure` the customer has been told already. */
export type Outcome = { order: OrderFragment } | { failure?: RequestFailure };

type ListedOrder = QueryData<'list-order'>['listOrder']['orders'][number];

/** Nothing when the orders can't be asked for; `null` when there is none. */
async function findNewest(): Promise<ListedOrder | null | undefined> {
  const options = { fetchPolicy: 'no-cache' } as const;
  const answer = await query('list-order', { pagination: { page: 0, window: 1 } }, options);
  return answer && (answer.listOrder.orders[0] ?? null);
}
const idOf = (order: ListedOrder | null) => order?.idString ?? null;

/** Whether the order in doubt stands: then it is the newest. */
function isLostOrder(newest: ListedOrder | null | undefined): newest is ListedOrder {
  const { before } = Container.get(LostOrder).state;
  return Boolean(newest) && before !== undefined && newest?.idString !== before;
}

/** The order that was in doubt, when it turns out to stand. */
export async function findLostOrder(): Promise<OrderFragment | undefined> {
  const newest = await findNewest();
  return isLostOrder(newest) ? (newest as OrderFragment) : undefined;
}

/** Who never heard of the order in doubt may have filled another cart since. */
function isForCart({ products, childrenOrder }: ListedOrder): boolean {
  const ordered = [products, ...(childrenOrder ?? []).map(child => child.products)].flat();
  const wanted = Container.get(CartProvider).state.cart?.products ?? [];
  return wanted.every(({ sku, qty }) => ordered.some(product => product.sku === sku && product.qty === qty));
}

async function buildVariables(fields: CheckoutFields) {
  const payment = await getPaymentInput(fields);
  if (!payment) return undefined;
  const { state: cart } = Container.get(CartProvider);
  const page = Container.get(CheckoutPageProvider);
  const { user } = Container.get(UserProvider).state;
  const order = getOrderRequest({
    cart,
    payment,
    sellers: mapSellersMarketplaceSorted(cart.cart?.products ?? []),
    address: page.deliveryAddress ?? Container.get(UserProvider).state.defaultAddress ?? undefined,
    billingAddressId: fields.billingAddressId,
    pickUpPerson: page.state.pickUpPerson ?? fields.thirdParty,
    schedule: fields.schedule,
    customerName: user?.name,
    fingerPrint: await getFingerprintSession(),
  });
  const subscribed = Container.get(SubscriptionCartProvider).state;
  return {
    order,
    branchIdBranchStockIdWhenUserOpenApp:
      Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
    subscription: {
      signedItems: subscribed.items.map(({ sku }) => sku),
      subscriptionTokenCart: subscribed.subscriptionCartToken ?? '',
      subscriptionAddressId: subscribed.address?.id,
    },
    controlledInfos: getControlledInfos(),
    clientType: getClientType(Container.get(BenviraProvider).generateClientType()),
    ...(order.appliedCoupons ? {} : { vucCode: user?.vucCode, removeNRP: page.state.enableRemoveCoupon }),
  };
}

/** Sends an order, unless the one before, whose answer got lost, turns out to stand. */
async function sendOrder(
  fields: CheckoutFields,
  onError: (failure: RequestFailure) => void,
): Promise<OrderFragment | undefined> {
  const lost = Container.get(LostOrder);
  const newest = await findNewest();
  if (newest === undefined) {
    showError(Localized.strings.checkout.orderFailed);
    return undefined;
  }
  if (isLostOrder(newest) && isForCart(newest)) return newest as OrderFragment;
  const variables = await buildVariables(fields);
  if (!variables) return undefined;
  orderEvents.sent(fields, variables.order);

  let failure: RequestFailure | undefined;
  const keepFailure = (error: RequestFailure) => {
    failure = error;
  };
  lost.keep(idOf(newest));
  const answer = await mutate('create-order', variables, { onError: keepFailure });
  if (answer) return answer.createOrder.order;
  // What failed may have been the second try of a browser that lost the answer to its first.
  const after = await findNewest();
  if (after && idOf(after) !== idOf(newest)) return after as OrderFragment;
  // One whose answer got lost may still be on its way, and a refusal may be that of a second try.
  if (!failure?.isLost && after !== undefined) lost.reset();
  if (failure) onError(failure);
  return undefined;
}

/**
 * Creates the order, once: nothing changes the cart meanwhile, and when the answer got lost, the order that stands is
 * found in the customer's list.
 */
export async function createOrder(fields: CheckoutFields): Promise<Outcome> {
  let failure: RequestFailure | undefined;
  const onError = (error: RequestFailure) => {
    failure = error;
  };
  try {
    const order = await Container.get(CartProvider).placeOrder(() => sendOrder(fields, onError));
    return order ? { order } : { failure };
  } catch (error) {
    captureException(error);
    showError(Localized.strings.checkout.orderFailed);
    return {};
  }
}
