import { useEffect, useSyncExternalStore } from 'react';
import { useContainer } from '~/app/core/StateContainer';
import { headerParts } from './HeaderParts';

const neverChanges = () => () => undefined;

/** How many products the cart holds; `fallback` while it has no list. */
export function useCartQuantity(fallback?: number): number | undefined {
  const cart = useContainer(headerParts, parts => parts.cart);
  const products = useSyncExternalStore(cart?.subscribe ?? neverChanges, () => cart?.state.simpleProductList);

  useEffect(() => {
    void cart?.loadLocalSimpleProductList();
  }, [cart]);

  return products?.length ? products.reduce((sum, { qty }) => sum + qty, 0) : fallback;
}
