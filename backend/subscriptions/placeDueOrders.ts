import { sumOf } from '../cartPrices.ts';
import type { Customer } from '../data/customers.ts';
import { regions } from '../data/regions.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import type { Subscription } from '../data/subscriptions.ts';
import { toPrice } from '../money.ts';
import { pay } from '../orders/payments.ts';
import { toOrder } from '../orders/toOrder.ts';
import type { Context } from '../resolvers/Context.ts';
import { findNextOrder, today } from './calendar.ts';
import { priceSubscribed } from './prices.ts';
import { errorOf } from './tracking.ts';

function placeOrder(subscription: Subscription, customer: Customer, context: Context): void {
  const { products, walletId, addressId } = subscription;
  const id = context.state.nextId();
  const placedAt = Date.now();
  const lines = products.flatMap(product => priceSubscribed(product, regions[0]));
  const card = { id: 'esmart_creditcard', creditCardIdString: walletId };
  const payment = pay(card, customer, { id, placedAt, total: sumOf(lines) / 100 }, context);
  const shipping = { sellerId: OWN_SELLER, price: toPrice(0), deadline: 3 };
  const address = customer.addresses.find(other => other.id === addressId);
  const order = toOrder(
    { lines, shippings: [shipping], saving: 0 },
    { id, placedAt, payment, address, clientType: 'APP' },
    context,
  );
  const placed = { customerId: customer.user.id, order, placedAt, paidAt: placedAt };
  context.state.orders.unshift(placed);
  subscription.order = placed;
}

/** Makes the orders of all subscriptions whose day has come. */
export function placeDueOrders(customer: Customer, context: Context): void {
  const now = today(context.state);
  for (const subscription of context.state.subscriptions) {
    const isDue = subscription.customerId === customer.user.id && subscription.nextOrderAt <= now;
    if (!isDue || errorOf(subscription, customer)) continue;
    try {
      placeOrder(subscription, customer, context);
      subscription.nextOrderAt = findNextOrder(now, subscription, now);
    } catch {
      // The bank refuses the card. Another one helps.
      subscription.error = 'PAYMENT_PROBLEM';
    }
  }
}
