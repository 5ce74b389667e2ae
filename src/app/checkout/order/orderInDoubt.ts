import { Container } from '~/app/core/container';
import { type QueryData, query } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { onOtherCustomer } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';

type ListedOrder = QueryData<'list-order'>['listOrder']['orders'][number];

/** What an order is known by from when it is sent until its customer has been told how it ended. */
export interface OrderInDoubt {
  /** The newest order before it; `null` when there was none. */
  before: string | null;
  /** When it was sent, by the back end's clock. */
  time: number;
  payment: string;
  /** Each product's code and quantity. */
  products: string[];
}

const KEY = 'checkout-orderInDoubt';
const store = () => Container.get(LocalDataSource);

/** What was sent from here. The phone may have no room for it, and another window may settle its own first. */
class OwnOrder {
  sent: OrderInDoubt | null = null;

  constructor() {
    // Whoever logs in again after their session has ended has to hear of it all the same.
    onOtherCustomer(() => {
      this.sent = null;
    });
  }
}

const readKept = () => store().get<OrderInDoubt>(KEY);

/** The phone keeps it: the app may be closed, or its page reloaded, before the answer is there. */
export const readOrderInDoubt = async () => Container.get(OwnOrder).sent ?? (await readKept());

/** An order goes out also when the phone's memory is full. */
export async function keepOrderInDoubt(order: OrderInDoubt): Promise<void> {
  Container.get(OwnOrder).sent = order;
  await store().set(KEY, order).catch(captureException);
}

export async function forgetOrderInDoubt(): Promise<void> {
  const own = Container.get(OwnOrder);
  const { sent } = own;
  own.sent = null;
  const kept = await readKept();
  if (!sent || sent.time === kept?.time) await store().remove(KEY);
}

export const toMarks = (products: readonly { skuString: string; qty: number }[]): string[] =>
  products.map(({ skuString, qty }) => `${skuString}: ${qty}`);

/** The customer's newest orders; nothing when they can't be asked for. */
export async function listNewestOrders(): Promise<readonly ListedOrder[] | undefined> {
  const options = { fetchPolicy: 'no-cache', isQuiet: true } as const;
  const answer = await query('list-order', { pagination: { page: 0, window: 5 } }, options);
  return answer.error ? undefined : answer.data.listOrder.orders;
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
