import { couponSaving, ownCouponOf, type PricedLine, priceLines, sumOf } from '../cartPrices.ts';
import { findCoupon } from '../data/coupons.ts';
import type { Customer } from '../data/customers.ts';
import { createPastOrders } from '../data/pastOrders.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import { stores } from '../data/stores.ts';
import { businessError, serviceError } from '../errors.ts';
import { toCents } from '../money.ts';
import { drawInvoice } from '../orders/invoice.ts';
import { pay, returnDebit } from '../orders/payments.ts';
import { cancelPlacedOrder, orderToday } from '../orders/progress.ts';
import { toOrder } from '../orders/toOrder.ts';
import { workingDaysUntil } from '../orders/workingDays.ts';
import type {
  Address,
  CreateOrderResult,
  ListOrder,
  MutationCancelOrderArgs,
  MutationCreateOrderArgs,
  Order,
  OrderInvoice,
  QueryListOrderArgs,
  QueryOrderInvoiceArgs,
  QueryOrderV2Args,
  ScheduleInput,
  Shipping,
} from '../schema.generated.ts';
import { paginate } from '../search/paginate.ts';
import type { Cart, PlacedOrder } from '../state.ts';
import { beginSubscriptions } from '../subscriptions/beginSubscriptions.ts';
import { placeDueOrders } from '../subscriptions/placeDueOrders.ts';
import type { Context } from './Context.ts';
import { saveCard } from './cards.ts';
import { openCart } from './cart.ts';
import { requireCustomer } from './customerOf.ts';
import { quoteShipping } from './delivery.ts';
import { spendCoupon } from './offers.ts';
import { regionOf } from './regionOf.ts';

/** A delivery that is booked comes on its day. */
function atBookedDay(quote: Shipping, schedule?: ScheduleInput | null): Shipping {
  const date = schedule?.date;
  const isBooked = date && quote.scheduleOptions?.availableDates?.includes(date);
  return isBooked ? { ...quote, deadline: workingDaysUntil(date) } : quote;
}

/** The quote chosen for each seller; who picks up at a store needs none for the group's own articles. */
function findShippings(
  asked: MutationCreateOrderArgs,
  lines: PricedLine[],
  address: Address | undefined,
  context: Context,
): Shipping[] {
  const { shippings, buyAndPickUp } = asked.order;
  const products = lines.map(({ product, qty, cents }) => ({
    sku: product.sku,
    qty,
    unitPrice: cents / 100,
  }));
  const quotes = address
    ? quoteShipping({ products, zipCode: address.zipCode, clientType: asked.clientType }, context)
    : [];
  const sellers = new Set(lines.map(({ product }) => product.sellerId));
  if (buyAndPickUp) sellers.delete(OWN_SELLER);
  return [...sellers].map(seller => {
    const chosen = quotes.find(
      ({ id, sellerId }) => sellerId === seller && shippings.some(other => other.id === id),
    );
    if (!chosen) throw serviceError('Escolha de novo como receber o pedido.');
    return atBookedDay(chosen, shippings.find(({ id }) => id === chosen.id)?.schedule);
  });
}

/** Makes what the customer has marked come again, paid with the card of this order or else their first choice. */
function subscribeOrdered(
  { order, subscription }: MutationCreateOrderArgs,
  { placed, address }: { placed: PlacedOrder; address?: Address },
  customer: Customer,
  context: Context,
): void {
  const { creditCard, creditCardIdString } = order.payment;
  const saved = creditCard?.saveCreditCard ? saveCard(creditCard, customer, context) : undefined;
  const byDefault = customer.cards.find(({ isDefault }) => isDefault);
  const { signedItems = [], subscriptionTokenCart, subscriptionAddressId } = subscription ?? {};
  const { subscriptionCarts } = context.state;
  const marked = subscriptionCarts.get(subscriptionTokenCart ?? '') ?? [];
  const ordered = new Set(placed.order.products.map(({ skuString }) => skuString));
  beginSubscriptions(
    {
      items: marked.filter(({ sku }) => signedItems.includes(sku) && ordered.has(sku)),
      addressId: subscriptionAddressId ?? address?.id,
      walletId: saved?.idString ?? creditCardIdString ?? byDefault?.idString,
      order: placed,
    },
    customer,
    context.state,
  );
  subscriptionCarts.delete(subscriptionTokenCart ?? '');
}

/** An order is for what its customer has seen in the cart, at the prices that stood there. */
function checkProducts({ lines, newPrices, seenPrices }: Cart, { state }: Context): void {
  if (lines.some(({ sku }) => state.settings.soldOut.includes(sku)))
    throw businessError('Produto indisponível.', { internal_code: 'PRODUCT_SOLD_OUT' });
  if (lines.some(({ sku }) => newPrices?.[sku] !== seenPrices?.[sku]))
    throw businessError('Preço alterado.', { internal_code: 'PRICE_CHANGED' });
}

function createOrder(asked: MutationCreateOrderArgs, context: Context): CreateOrderResult {
  const { buyAndPickUp, shippings: wanted, payment } = asked.order;
  const customer = requireCustomer(asked, context);
  const { cart } = openCart(asked, context);
  const region = regionOf(asked.branchIdBranchStockIdWhenUserOpenApp, context);
  const lines = priceLines(cart, region, context.benefitCard);
  if (lines.length === 0) throw serviceError('Sua cesta está vazia.');
  checkProducts(cart, context);

  const store = stores.find(other => other.id === buyAndPickUp?.storeId);
  if (buyAndPickUp && !store) throw serviceError('Escolha a loja de retirada.');
  const addressId = wanted[0]?.addressIdString ?? String(wanted[0]?.addressId);
  const address = customer.addresses.find(({ id }) => id === addressId);
  const shippings = findShippings(asked, lines, address, context);

  const id = context.state.nextId();
  const placedAt = Date.now();
  const freight = shippings.reduce((sum, { price }) => sum + toCents(price.value), 0);
  const [coupon = ''] = cart.coupons;
  const cents = sumOf(lines);
  const typedSaving = findCoupon(coupon)?.freeShipping ? freight : couponSaving(coupon, cents);
  const own = asked.removeNRP ? undefined : ownCouponOf(cart, lines);
  const saving = typedSaving + (own?.saving ?? 0);
  const bill = { id, placedAt, total: (cents + freight - saving) / 100 };
  const paid = pay(payment, customer, bill, context);
  const { clientType } = asked;
  const purchase = { id, placedAt, payment: paid, address, store, clientType };
  const placed: PlacedOrder = {
    customerId: customer.user.id,
    order: toOrder({ lines, shippings, saving }, purchase, context),
    placedAt,
    paidAt: paid.creditCard || payment.id === 'quorcalmitov_benvira' ? placedAt : undefined,
  };
  context.state.orders.unshift(placed);
  if (own) spendCoupon(customer, own.coupon.code);
  subscribeOrdered(asked, { placed, address }, customer, context);
  cart.lines = [];
  cart.coupons = [];
  cart.debit = undefined;
  cart.programme?.skus.clear();
  return { order: orderToday(placed, context.state.settings.orderStepTime) };
}

/** A customer's orders, the newest first. */
export function ordersOfCustomer(id: number, context: Context): PlacedOrder[] {
  const { state } = context;
  if (!state.hasPastOrders) {
    state.hasPastOrders = true;
    state.orders.push(...createPastOrders(context));
  }
  return state.orders.filter(({ customerId }) => customerId === id);
}

function ordersOf(asked: { token?: string | null }, context: Context): PlacedOrder[] {
  const customer = requireCustomer(asked, context);
  placeDueOrders(customer, context);
  return ordersOfCustomer(customer.user.id, context);
}

interface OrderNumber {
  orderId?: number | null;
  orderIdString?: string | null;
  token?: string | null;
}

function findOrder({ orderId, orderIdString, ...asked }: OrderNumber, context: Context) {
  const wanted = orderIdString ?? String(orderId);
  return ordersOf(asked, context).find(({ order }) => order.idString === wanted);
}

function listOrder({ pagination: wanted, ...asked }: QueryListOrderArgs, context: Context): ListOrder {
  const { items, pagination } = paginate(ordersOf(asked, context), wanted);
  const { orderStepTime } = context.state.settings;
  return { orders: items.map(placed => orderToday(placed, orderStepTime)), pagination };
}

function orderV2(asked: QueryOrderV2Args, context: Context): Order | null {
  const placed = findOrder(asked, context);
  return placed ? orderToday(placed, context.state.settings.orderStepTime) : null;
}

function orderInvoice(asked: QueryOrderInvoiceArgs, context: Context): OrderInvoice {
  const order = orderV2(asked, context);
  return { danfe: order?.hasInvoice ? drawInvoice(order) : null };
}

const reasons = [
  'Comprei por engano',
  'Encontrei um preço melhor',
  'O prazo de entrega é longo demais',
  'Quero mudar a forma de pagamento',
  'Quero mudar o endereço',
  'Não preciso mais do produto',
];
const reasonsCancelOrder = () => reasons.map((name, index) => ({ id: 31 + index, name }));

function cancelOrder({ cancelOrder: asked, token }: MutationCancelOrderArgs, context: Context) {
  const placed = findOrder({ orderIdString: asked.numberOrder, token }, context);
  if (!placed) return { statusCode: 404 };
  if (placed.cancelledAt) return { statusCode: 204 };
  if (!cancelPlacedOrder(placed, context.state.settings.orderStepTime)) return { statusCode: 409 };
  returnDebit(placed, context.state);
  return { statusCode: 204 };
}

export const orderQueries = { listOrder, orderInvoice, orderV2, reasonsCancelOrder };
export const orderMutations = { cancelOrder, createOrder };
