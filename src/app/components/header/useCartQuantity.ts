import { useCartLines } from './useCartLines';

/** How many products the cart holds; `fallback` while it has no list. */
export function useCartQuantity(fallback?: number): number | undefined {
  const lines = useCartLines();
  return lines?.length ? lines.reduce((sum, { qty }) => sum + qty, 0) : fallback;
}
