import { couponSaving, type PricedLine, priceLines, sumOf } from '../cartPrices.ts';
import { findCoupon } from '../data/coupons.ts';
import type { Customer } from '../data/customers.ts';
import { regionOfPair } from '../data/regions.ts';
import { OWN_SELLER } from '../data/sellers.ts';
import { stores } from '../data/stores.ts';
import { serviceError } from '../errors.ts';
import { toCents, toPrice } from '../money.ts';
import type {
  CreateOrderResult,
  MutationCreateOrderArgs,
  Order,
  OrderPayment,
  OrderPaymentInput,
  OrderProduct,
  OrderShipping,
  OrderTimelineEntry,
} from '../schema.generated.ts';
import type { Context } from './Context.ts';
import { openCart } from './cart.ts';
import { requireCustomer } from './customerOf.ts';
import { listShipping } from './delivery.ts';
import { toPickUpStore } from './stores.ts';
import { pictureOf, toSeller } from './toProduct.ts';

const HALF_AN_HOUR = 1_800_000;
const THREE_DAYS = 3 * 86_400_000;
/** Cards that end so are refused, each for its own reason. */
const refusals: Record<string, string> = {
  '0002': 'Revise os dados do cartão de crédito e tente novamente.',
  '0003': 'O código de segurança (CVV) não confere.',
};

function payWithCard(payment: OrderPaymentInput, customer: Customer, { state }: Context): OrderPayment {
  const card =
    customer.cards.find(({ idString }) => idString === payment.creditCardIdString) ??
    state.cardTokens.get(payment.creditCard?.cardToken ?? '');
  const refusal = card ? refusals[card.lastNumbers] : 'Revise os dados do cartão de crédito.';
  if (!card || refusal) throw serviceError(refusal ?? '');
  return {
    type: payment.id,
    title: 'Cartão de crédito',
    creditCard: { type: card.type, lastNumbers: card.lastNumbers },
  };
}

function pay(payment: OrderPaymentInput, customer: Customer, id: number, context: Context): OrderPayment {
  const type = payment.id;
  const until = (time: number) => new Date(Date.now() + time).toISOString();
  switch (type) {
    case 'esmart_creditcard':
    case 'creditcard':
      return payWithCard(payment, customer, context);
    case 'pix':
      return {
        type,
        title: 'Pix',
        pix: {
          qrCodeData: `00020126580014br.example.pix0136pedido-${id}5204000053039865802BR6304A1B2`,
          expirationDate: until(HALF_AN_HOUR),
        },
      };
    case 'mundipagg_boleto':
      return {
        type,
        title: 'Boleto bancário',
        billet: {
          number: `34191.79001 01043.510047 91020.150008 1 ${id}00000`,
          url: `${context.origin}/billets/${id}`,
        },
      };
    case 'payment_link':
      return {
        type,
        title: 'Link de pagamento',
        paymentLink: {
          url: `${context.origin}/payments/${id}`,
          expirationDate: until(THREE_DAYS),
          linkStatus: 'active',
        },
      };
    default:
      return { type, title: 'Débito em folha' };
  }
}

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

function shippingOf(
  { order, clientType }: MutationCreateOrderArgs,
  customer: Customer,
  lines: PricedLine[],
): OrderShipping | null {
  const [first] = order.shippings;
  if (!first) return null;
  const address = customer.addresses.find(
    ({ id }) => id === (first.addressIdString ?? String(first.addressId)),
  );
  if (!address) throw serviceError('Escolha o endereço de entrega.');
  const products = lines.map(({ product, qty, cents }) => ({
    sku: product.sku,
    qty,
    unitPrice: cents / 100,
  }));
  const quotes = listShipping({ products, zipCode: address.zipCode, clientType });
  const chosen = order.shippings.map(({ id }) => quotes.find(quote => quote.id === id));
  if (chosen.includes(undefined))
    throw serviceError('A opção de entrega escolhida não está mais disponível.');
  const cents = chosen.reduce((sum, quote) => sum + toCents(quote?.price.value ?? 0), 0);
  return {
    price: toPrice(cents),
    clientType,
    address,
    shippingCompany: 'Entregas Calmitov',
    deadline: Math.max(...chosen.map(quote => quote?.deadline ?? 0)),
    deliveryForecast: chosen[0]?.deliveryForecast,
  };
}

function createOrder(asked: MutationCreateOrderArgs, context: Context): CreateOrderResult {
  const { order } = asked;
  const customer = requireCustomer(asked, context);
  const { cart } = openCart(asked.cartToken, context);
  const lines = priceLines(cart, regionOfPair(asked.branchIdBranchStockIdWhenUserOpenApp));
  if (lines.length === 0) throw serviceError('Sua cesta está vazia.');

  const id = context.state.nextId();
  const store = stores.find(other => other.id === order.buyAndPickUp?.storeId);
  if (order.buyAndPickUp && !store) throw serviceError('Escolha a loja de retirada.');
  const shipping = shippingOf(asked, customer, lines);
  if (!store && !shipping) throw serviceError('Escolha como receber o pedido.');
  const payment = pay(order.payment, customer, id, context);

  const subtotal = sumOf(lines);
  const freight = toCents(shipping?.price.value ?? 0);
  const [coupon = ''] = cart.coupons;
  const saving = findCoupon(coupon)?.freeShipping ? freight : couponSaving(coupon, subtotal);
  const isPaid = payment.creditCard !== undefined;
  const timeline = timelineOf(isPaid, store !== undefined);
  const placed: Order = {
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
    delivery: { type: store ? 'compreretire_compreretire' : 'receba_em_casa' },
    buyAndPickUp: store && { store: toPickUpStore(store, []) },
    shipping,
    payment,
    subtotal: toPrice(subtotal),
    total: toPrice(subtotal + freight - saving),
    totalCouponItemLevelDiscount: saving > 0 ? toPrice(saving).label : null,
    hasInvoice: false,
  };
  context.state.orders.push({ customerId: customer.user.id, order: placed });
  cart.lines = [];
  cart.coupons = [];
  return { order: placed };
}

export const orderMutations = { createOrder };
