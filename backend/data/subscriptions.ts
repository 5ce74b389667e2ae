import type { PlacedOrder } from '../state.ts';
import { findNextOrder } from '../subscriptions/calendar.ts';

const DAY = 86_400_000;

/** A purchase that comes again and again. */
export interface Subscription {
  id: number;
  customerId: number;
  name: string;
  products: SubscribedProduct[];
  /** Week of the month, from 1 to 4 */
  period: number;
  /** Days from one order to the next */
  frequency: number;
  addressId?: string | null;
  /** The card's idString */
  walletId?: string | null;
  createdAt: number;
  /** The last order, or just how far it has got */
  order?: Pick<PlacedOrder, 'paidAt' | 'staysAt' | 'cancelledAt'>;
  /** The next order is made on this day. */
  nextOrderAt: number;
  /** What holds it up besides a missing card or address */
  error?: string;
}

export interface SubscribedProduct {
  sku: number;
  quantity: number;
  cpfPbm?: string | null;
  /** What it was called, in case the shops no longer have it */
  name?: string;
}

interface Entry extends Omit<Subscription, 'id' | 'createdAt' | 'nextOrderAt' | 'products' | 'order'> {
  products: [sku: number, quantity: number, more?: Partial<SubscribedProduct>][];
  daysOld: number;
  /** The step at which its last order stays */
  staysAt?: number;
}

/** Her main address and card are free, so that they can be deleted. */
const marina = { customerId: 1001, addressId: '10012', walletId: 'cartao-10012' };

/** Marina has one in each state that a subscription can be in, Benedita one more. */
const table: Entry[] = [
  {
    ...marina,
    name: 'Remédios da mãe',
    products: [
      [109013, 2],
      [110100, 1, { cpfPbm: '52998224725' }],
      [107012, 1],
    ],
    period: 2,
    frequency: 30,
    addressId: '10013',
    daysOld: 214,
  },
  {
    ...marina,
    name: 'Vitaminas',
    products: [
      [311011, 1],
      [312011, 1],
    ],
    period: 1,
    frequency: 60,
    daysOld: 95,
    staysAt: 1,
  },
  {
    ...marina,
    name: 'Cuidados com a pele do rosto, do corpo e das mãos para o ano inteiro',
    products: [
      [211010, 1],
      [213012, 2],
      [214101, 3],
    ],
    period: 3,
    frequency: 90,
    daysOld: 61,
    staysAt: 3,
  },
  {
    ...marina,
    name: 'Casa',
    products: [
      [203000, 4],
      [204200, 2],
    ],
    period: 4,
    frequency: 30,
    daysOld: 33,
    staysAt: 4,
  },
  // The shops no longer have one of its products.
  {
    ...marina,
    name: 'Assinatura 4',
    products: [
      [101010, 1],
      [199900, 1, { name: 'Dorvilan 750 mg 10 comprimidos' }],
    ],
    period: 1,
    frequency: 30,
    daysOld: 400,
    staysAt: 5,
  },
  {
    ...marina,
    name: 'Pressão',
    products: [[109300, 1]],
    period: 2,
    frequency: 30,
    walletId: null,
    daysOld: 152,
  },
  // An app in the shops may not know this code.
  {
    ...marina,
    name: 'Bebê',
    products: [
      [301011, 2],
      [302010, 3],
    ],
    period: 3,
    frequency: 30,
    daysOld: 18,
    error: 'STOCK_PROBLEM',
  },
  {
    customerId: 1006,
    addressId: '10061',
    walletId: 'cartao-10061',
    name: 'Todo mês',
    products: [[101103, 1]],
    period: 1,
    frequency: 30,
    daysOld: 20,
  },
];

export function createSubscriptions(): Subscription[] {
  const now = Date.now();
  return table.map(({ products, daysOld, staysAt, ...entry }, index) => {
    const createdAt = now - daysOld * DAY;
    const order = staysAt === undefined ? undefined : { paidAt: now - DAY, staysAt };
    return {
      ...entry,
      id: 7001 + index,
      products: products.map(([sku, quantity, more]) => ({ sku, quantity, ...more })),
      createdAt,
      order,
      nextOrderAt: findNextOrder(order?.paidAt ?? createdAt, entry, now),
    };
  });
}
