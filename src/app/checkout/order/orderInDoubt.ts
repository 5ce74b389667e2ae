import { Container } from '~/app/core/container';
import { type QueryData, queryLoosely } from '~/app/core/graphql';
import { LocalDataSource } from '~/app/core/storage';

type ListedOrder = QueryData<'list-order'>['listOrder']['orders'][number];

/** What an order is known by from when it is sent until its customer has been told how it ended. */
export interface OrderInDoubt {
  /** The newest order before it; `null` when there was none. */
  before: string | null;
  /** When it was sent, in milliseconds since the epoch. */
  time: number;
  payment: string;
  /** Each product's code and quantity. */
  products: string[];
}

const KEY = 'checkout-orderInDoubt';
const store = () => Container.get(LocalDataSource);

/** The phone keeps it: the app may be closed, or its page reloaded, before the answer is there. */
export const readOrderInDoubt = () => store().get<OrderInDoubt>(KEY);
export const keepOrderInDoubt = (order: OrderInDoubt) => store().set(KEY, order);
export const forgetOrderInDoubt = () => store().remove(KEY);

export const toMarks = (products: readonly { skuString: string; qty: number }[]): string[] =>
  products.map(({ skuString, qty }) => `${skuString}: ${qty}`);

/** The customer's newest orders; nothing when they can't be asked for. */
export async function listNewestOrders(): Promise<readonly ListedOrder[] | undefined> {
  const pagination = { page: 0, window: 5 };
  return (await queryLoosely('list-order', { pagination }, { fetchPolicy: 'no-cache' }))?.listOrder.orders;
}

/** The order, if it stands: `null` when it doesn't so far, nothing when the orders can't be asked for. */
export async function findOrderInDoubt({ before, products }: OrderInDoubt) {
  const orders = await listNewestOrders();
  const known = orders?.findIndex(({ idString }) => idString === before) ?? -1;
  const newer = known < 0 ? orders : orders?.slice(0, known);
  return newer && (newer.findLast(order => hasAll(order, products)) ?? null);
}

function hasAll({ products, childrenOrder }: ListedOrder, marks: string[]): boolean {
  const ordered = toMarks([products, ...(childrenOrder ?? []).map(child => child.products)].flat());
  return marks.every(mark => ordered.includes(mark));
}
