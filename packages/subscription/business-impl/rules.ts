import { changesOf } from '@zq-bc/ports';

/** In preparation, invoiced or on its way. */
const underWay = [1, 2, 3];

/** Whether an order is under way: until it has come, the next ones stay as they are. */
export const isUnderWay = (tracking?: { scenary?: number | null } | null): boolean =>
  underWay.includes(tracking?.scenary ?? 0);

interface SubscribedUnits {
  productId: number;
  quantity: number;
  cpfPbm: string | null;
}

const unitsOf = ({ productId, quantity, cpfPbm }: SubscribedUnits) => ({ productId, quantity, cpfPbm });

/**
 * A subscription's products as they are `now`, with what the customer has changed since they were `opened`: another phone
 * may have changed the rest. Those that were sent since and went `unanswered` may be there, too, and are no other phone's.
 */
export function correctProducts<Product extends SubscribedUnits>(
  now: readonly Product[],
  wanted: readonly Product[],
  opened: readonly Product[],
  unanswered = opened,
): Product[] {
  const findIn = (products: readonly Product[], { productId }: Product) =>
    products.find(product => product.productId === productId);
  const known = [opened, unanswered];
  const corrected = wanted.flatMap(product => {
    const held = findIn(now, product);
    const [changes, others] = known.map(products =>
      changesOf(unitsOf(product), findIn(products, product) ?? {}),
    );
    const isRemovedElsewhere = !held && Object.keys({ ...changes, ...others }).length === 0;
    return isRemovedElsewhere ? [] : { ...product, ...held, ...changes, ...others };
  });
  const addedElsewhere = now.filter(
    product => ![wanted, ...known].some(products => findIn(products, product)),
  );
  return [...corrected, ...addedElsewhere];
}
