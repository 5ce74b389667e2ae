import { useEffect, useSyncExternalStore } from 'react';
import { useContainer } from '~/app/core/StateContainer';
import { type CartLine, headerParts } from './HeaderParts';

const neverChanges = () => () => undefined;

/** What the cart holds; nothing as long as it has no list. */
export function useCartLines(): readonly CartLine[] | null | undefined {
  const cart = useContainer(headerParts, parts => parts.cart);
  useEffect(() => {
    void cart?.loadLocalSimpleProductList();
  }, [cart]);
  return useSyncExternalStore(cart?.subscribe ?? neverChanges, () => cart?.state.simpleProductList);
}
