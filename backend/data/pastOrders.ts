import { priceLines, sumOf } from '../cartPrices.ts';
import { toPrice } from '../money.ts';
import { pay } from '../orders/payments.ts';
import { toOrder } from '../orders/toOrder.ts';
import type { Context } from '../resolvers/Context.ts';
import type { PlacedOrder } from '../state.ts';
import { products } from './products.ts';
import { regions } from './regions.ts';
import { OWN_SELLER } from './sellers.ts';
import { stores } from './stores.ts';

const DAY = 86_400_000;
const HOUR = 3_600_000;

interface PastOrder {
  customerId: number;
  daysAgo: number;
  lines: [sku: number, qty: number][];
  payment: 'esmart_creditcard' | 'pix' | 'mundipagg_boleto' | 'payment_link';
  /** The step that it doesn't get beyond; without it the order has arrived. */
  staysAt?: number;
  isPaid?: false;
  isCancelled?: true;
  isPickedUp?: true;
  shippingCompany?: string;
}

/** What Marina has bought in the stores, where she tells her CPF. */
export const storePurchases: ReadonlyMap<number, readonly number[]> = new Map([
  [
    1001,
    products
      .filter(({ codTarja }, place) => codTarja === 1 && place % 12 === 5)
      .map(({ sku }) => sku)
      .slice(0, 24),
  ],
]);

/** What customers bought before: one order of each kind for Marina, some for the others. */
const table: PastOrder[] = [
  { customerId: 1001, daysAgo: 0, lines: [[106000, 1]], payment: 'mundipagg_boleto', isPaid: false },
  {
    customerId: 1001,
    daysAgo: 1,
    lines: [
      [101000, 2],
      [105100, 1],
    ],
    payment: 'esmart_creditcard',
    staysAt: 4,
    shippingCompany: 'LS TRANSLOG',
  },
  {
    customerId: 1001,
    daysAgo: 2,
    lines: [[106100, 1]],
    payment: 'esmart_creditcard',
    staysAt: 4,
    isPickedUp: true,
  },
  { customerId: 1001, daysAgo: 6, lines: [[102000, 1]], payment: 'pix', staysAt: 2 },
  {
    customerId: 1001,
    daysAgo: 12,
    lines: [[104000, 1]],
    payment: 'esmart_creditcard',
    isCancelled: true,
    staysAt: 1,
  },
  { customerId: 1001, daysAgo: 35, lines: [[112000, 1]], payment: 'pix' },
  { customerId: 1001, daysAgo: 61, lines: [[111400, 1]], payment: 'esmart_creditcard', isPickedUp: true },
  {
    customerId: 1002,
    daysAgo: 9,
    lines: [
      [102200, 1],
      [101010, 1],
    ],
    payment: 'esmart_creditcard',
  },
  { customerId: 1004, daysAgo: 20, lines: [[103000, 1]], payment: 'pix' },
  { customerId: 1006, daysAgo: 1, lines: [[106000, 1]], payment: 'pix', isPaid: false },
  { customerId: 1006, daysAgo: 2, lines: [[101100, 3]], payment: 'payment_link', isPaid: false },
];

const weekly = (context: Context): PastOrder[] =>
  Array.from({ length: context.state.settings.pastWeeks }, (_, week) => ({
    customerId: 1001,
    daysAgo: 90 + week * 7,
    lines: [[106000, 1]],
    payment: 'pix',
  }));

export function createPastOrders(context: Context): PlacedOrder[] {
  return [...table, ...weekly(context)].flatMap(past => {
    const customer = context.state.customers.find(({ user }) => user.id === past.customerId);
    const address = customer?.addresses[0];
    if (!address) return [];

    const cart = { lines: past.lines.map(([sku, qty]) => ({ sku, qty })), coupons: [] };
    const placedAt = Date.now() - past.daysAgo * DAY - HOUR;
    const id = context.state.nextId();
    const card = { creditCardIdString: customer.cards[0]?.idString };
    const shipping = { sellerId: OWN_SELLER, price: toPrice(890), deadline: 2 };
    const lines = priceLines(cart, regions[0]);
    const bill = { id, placedAt, total: sumOf(lines) / 100 };
    const order = toOrder(
      { lines, shippings: past.isPickedUp ? [] : [shipping], saving: 0 },
      {
        id,
        placedAt,
        payment: pay({ id: past.payment, ...card }, customer, bill, context),
        address,
        store: past.isPickedUp && stores[0],
        clientType: 'APP',
        shippingCompany: past.shippingCompany,
      },
      context,
    );
    return {
      customerId: past.customerId,
      order,
      placedAt,
      paidAt: past.isPaid === false ? undefined : placedAt,
      staysAt: past.staysAt,
      cancelledAt: past.isCancelled && placedAt + HOUR,
    };
  });
}
