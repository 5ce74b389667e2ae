import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/cart';
import { getClientType } from '~/app/cart/shared';
import { Container } from '~/app/core/container';
import { mutate, type QueryData, query, type RequestFailure } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment, ScheduleInput } from '~/app/data/graphql/operations.generated';
import { getPaymentInput, mapSellersMarketplaceSorted, type PaymentFields } from '~/app/payment/shared';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { getFingerprintSession } from '~/platform/fingerprint';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { getControlledInfos } from '../prescriptions/checkoutPrescriptions';
import { getOrderRequest } from './getOrderRequest';

export interface CheckoutFields extends PaymentFields {
  schedule?: ScheduleInput;
}

export type Outcome = { order: OrderFragment } | { failure?: RequestFailure };

type OrderList = QueryData<'list-order'>['listOrder']['orders'];

const findNewest = async (): Promise<OrderList[number] | undefined> => {
  const options = { fetchPolicy: 'no-cache' } as const;
  return (await query('list-order', { pagination: { page: 0, window: 1 } }, options))?.listOrder.orders[0];
};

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
    pickUpPerson: page.state.pickUpPerson,
    schedule: fields.schedule,
    customerName: user?.name,
    fingerPrint: await getFingerprintSession(),
  });
  const { items } = Container.get(SubscriptionCartProvider).state;
  return {
    order,
    branchIdBranchStockIdWhenUserOpenApp:
      Container.get(PriceProvider).state.branchIdBranchStockIdWhenUserOpenApp,
    subscription: { signedItems: items.map(({ sku }) => sku), subscriptionTokenCart: '' },
    controlledInfos: getControlledInfos(),
    clientType: getClientType(Container.get(BenviraProvider).generateClientType()),
    ...(order.appliedCoupons ? {} : { vucCode: user?.vucCode, removeNRP: page.state.enableRemoveCoupon }),
  };
}

/**
 * Creates the order, once: nothing changes the cart meanwhile, and when the answer got lost, the order that stands is
 * found in the customer's list.
 */
export async function createOrder(fields: CheckoutFields): Promise<Outcome> {
  let failure: RequestFailure | undefined;
  const order = await Container.get(CartProvider).placeOrder(async () => {
    const variables = await buildVariables(fields);
    if (!variables) return undefined;
    const before = await findNewest();
    const onError = (error: RequestFailure) => {
      failure = error;
    };
    const answer = await mutate('create-order', variables, { onError });
    if (answer) return answer.createOrder.order;
    if (!failure?.isLost) return undefined;
    const newest = await findNewest();
    return newest && newest.idString !== before?.idString ? (newest as OrderFragment) : undefined;
  });
  return order ? { order } : { failure };
}
