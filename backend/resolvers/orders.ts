import { couponSaving, type PricedLine, priceLines, sumOf } from '../cartPrices.ts';
import { findCoupon } from '../data/coupons.ts';
import type { Customer } from '../data/customers.ts';
import { regionOfPair } from '../data/regions.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import { type Store, stores } from '../data/stores.ts';
import { serviceError } from '../errors.ts';
import { toCents, toPrice } from '../money.ts';
import { pay } from '../payments.ts';
import type {
  Address,
  CreateOrderResult,
  ListOrder,
  MutationCreateOrderArgs,
  Order,
  OrderPayment,
  OrderProduct,
  OrderTimelineEntry,
  QueryListOrderArgs,
  QueryOrderV2Args,
  Shipping,
} from '../schema.generated.ts';
import { paginate } from '../search/paginate.ts';
import type { Context } from './Context.ts';
import { openCart } from './cart.ts';
import { requireCustomer } from './customerOf.ts';
import { quoteShipping } from './delivery.ts';
import { toPickUpStore } from './stores.ts';
import { pictureOf, toSeller } from './toProduct.ts';

function toOrderProduct({ product, qty, cents }: PricedLine, context: Context): OrderProduct {
  const [category, subCategory] = product.path;
  return {
    sku: product.sku,
    skuString: String(product.sku),
    name: product.name,
    brand: product.brand,
    image: pictureOf(product, context),
    packageQty: product.packageQty,
    qty,
    price: toPrice(cents),
    categoria: category.label,
    subCategoria: subCategory.label,
    cdSubCategoria: product.isCooled ? 573 : subCategory.id,
    codTarja: product.codTarja,
    seller: toSeller(product.sellerId, context),
  };
}

/** The road of an order, of which the first steps are done. */
function timelineOf(isPaid: boolean, isPickUp: boolean): OrderTimelineEntry[] {
  const now = new Date().toLocaleString('pt-BR', { timeZone: 'America/Sao_Paulo' }).replace(',', '');
  const steps = [
    'Pedido recebido',
    isPaid ? 'Pagamento aprovado' : 'Aguardando pagamento',
    'Pedido separado',
    'Nota fiscal emitida',
    ...(isPickUp
      ? ['Pronto para retirada', 'Pedido retirado']
      : ['Em processo de entrega', 'Pedido entregue']),
  ];
  const current = isPaid ? 0 : 1;
  return steps.map((title, index) => ({
    title,
    status: index <= current ? 'success' : 'pending',
    date: index <= current ? now : null,
    isCurrentStatus: index === current,
  }));
}

/** What one seller hands over, or all of them together. */
interface Parcel {
  lines: PricedLine[];
  shippings: Shipping[];
  saving: number;
}

interface Purchase {
  id: number;
  customer: Customer;
  payment: OrderPayment;
  address?: Address;
  store?: Store;
  clientType?: string | null;
}

function toOrder({ lines, shippings, saving }: Parcel, purchase: Purchase, context: Context): Order {
  const { id, payment, store, clientType } = purchase;
  const address = shippings.length > 0 ? purchase.address : undefined;
  const isPaid = payment.creditCard !== undefined;
  const isPickUp = store !== undefined && !address;
  const timeline = timelineOf(isPaid, isPickUp);
  const subtotal = sumOf(lines);
  const freight = shippings.reduce((sum, { price }) => sum + toCents(price.value), 0);
  return {
    id,
    idString: String(id),
    createdAt: new Date().toISOString(),
    seller: toSeller(lines[0]?.product.sellerId ?? OWN_SELLER, context),
    products: lines.map(line => toOrderProduct(line, context)),
    currentStatus: {
      title: isPaid ? 'Em Análise' : 'Aguardando Pagamento',
      isCanceled: false,
      isPaid,
      isComplete: false,
    },
    statusHistory: timeline.map(({ title, status, isCurrentStatus }) => ({
      title,
      position: isCurrentStatus ? 1 : status === 'success' ? 0 : 2,
    })),
    statusHistoryV2: timeline,
    delivery: { type: isPickUp ? 'compreretire_compreretire' : 'receba_em_casa' },
    buyAndPickUp: isPickUp ? { store: toPickUpStore(store, []) } : null,
    shipping: address
      ? {
          price: toPrice(freight),
          clientType,
          address,
          shippingCompany: 'Entregas Quor',
          deadline: Math.max(0, ...shippings.map(({ deadline }) => deadline)),
          deliveryForecast: shippings[0]?.deliveryForecast,
        }
      : null,
    payment,
    subtotal: toPrice(subtotal),
    total: toPrice(subtotal + freight - saving),
    totalCouponItemLevelDiscount: saving > 0 ? toPrice(saving).label : null,
    hasInvoice: false,
  };
}

/** The quote chosen for each seller; who picks up at a store needs none for the group's own articles. */
function findShippings(asked: MutationCreateOrderArgs, lines: PricedLine[], address?: Address): Shipping[] {
  const { shippings, buyAndPickUp } = asked.order;
  const products = lines.map(({ product, qty, cents }) => ({
    sku: product.sku,
    qty,
    unitPrice: cents / 100,
  }));
  const quotes = address
    ? quoteShipping({ products, zipCode: address.zipCode, clientType: asked.clientType })
    : [];
  const sellers = new Set(lines.map(({ product }) => product.sellerId));
  if (buyAndPickUp) sellers.delete(OWN_SELLER);
  return [...sellers].map(seller => {
    const chosen = quotes.find(
      ({ id, sellerId }) => sellerId === seller && shippings.some(other => other.id === id),
    );
    if (!chosen) throw serviceError('Escolha de novo como receber o pedido.');
    return chosen;
  });
}

function createOrder(asked: MutationCreateOrderArgs, context: Context): CreateOrderResult {
  const { buyAndPickUp, shippings: wanted, payment } = asked.order;
  const customer = requireCustomer(asked, context);
  const { cart } = openCart(asked.cartToken, context);
  const lines = priceLines(cart, regionOfPair(asked.branchIdBranchStockIdWhenUserOpenApp));
  if (lines.length === 0) throw serviceError('Sua cesta está vazia.');

  const store = stores.find(other => other.id === buyAndPickUp?.storeId);
  if (buyAndPickUp && !store) throw serviceError('Escolha a loja de retirada.');
  const addressId = wanted[0]?.addressIdString ?? String(wanted[0]?.addressId);
  const address = customer.addresses.find(({ id }) => id === addressId);
  const shippings = findShippings(asked, lines, address);

  const id = context.state.nextId();
  const { clientType } = asked;
  const purchase = { id, customer, address, store, clientType, payment: pay(payment, customer, id, context) };
  const freight = shippings.reduce((sum, { price }) => sum + toCents(price.value), 0);
  const [coupon = ''] = cart.coupons;
  const saving = findCoupon(coupon)?.freeShipping ? freight : couponSaving(coupon, sumOf(lines));
  const order = toOrder({ lines, shippings, saving }, purchase, context);

  const bySeller = Map.groupBy(lines, ({ product }) => product.sellerId);
  if (bySeller.size > 1) {
    order.childrenOrder = [...bySeller].map(([seller, own]) => {
      const parcel = {
        lines: own,
        shippings: shippings.filter(({ sellerId }) => sellerId === seller),
        saving: 0,
      };
      return toOrder(parcel, { ...purchase, id: context.state.nextId() }, context);
    });
  }
  context.state.orders.unshift({ customerId: customer.user.id, order });
  cart.lines = [];
  cart.coupons = [];
  return { order };
}

const ordersOf = (asked: { token?: string | null }, context: Context): Order[] => {
  const { user } = requireCustomer(asked, context);
  return context.state.orders.filter(({ customerId }) => customerId === user.id).map(({ order }) => order);
};

function listOrder({ pagination: wanted, ...asked }: QueryListOrderArgs, context: Context): ListOrder {
  const { items, pagination } = paginate(ordersOf(asked, context), wanted);
  return { orders: items, pagination };
}

function orderV2({ orderId, orderIdString, ...asked }: QueryOrderV2Args, context: Context): Order | null {
  const wanted = orderIdString ?? String(orderId);
  return ordersOf(asked, context).find(({ idString }) => idString === wanted) ?? null;
}

export const orderQueries = { listOrder, orderV2 };
export const orderMutations = { createOrder };
