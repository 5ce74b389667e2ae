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
 * A subscription's products as they are `now`, with what the customer has changed: another phone may have changed the rest.
 * `known` are the products as they were opened, and those that were sent since and may hold by now (`knownAfter`).
 */
export function correctProducts<Product extends SubscribedUnits>(
  now: readonly Product[],
  wanted: readonly Product[],
  known: readonly (readonly Product[])[],
): Product[] {
  const findIn = (products: readonly Product[], { productId }: Product) =>
    products.find(product => product.productId === productId);
  const corrected = wanted.flatMap(product => {
    const held = findIn(now, product);
    const before = known.map(products => findIn(products, product) ?? {});
    const changes = changesOf(unitsOf(product), ...before);
    const isRemovedElsewhere = !held && Object.keys(changes).length === 0;
    return isRemovedElsewhere ? [] : { ...product, ...held, ...changes };
  });
  const addedElsewhere = now.filter(
    product => ![wanted, ...known].some(products => findIn(products, product)),
  );
  return [...corrected, ...addedElsewhere];
}
