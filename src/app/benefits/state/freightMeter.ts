import { sellerIsZQ } from '~/app/core/address';
import { toCents } from '~/app/core/format';

export interface MeteredProduct {
  seller?: { id?: string | null } | null;
  price?: { value?: number | null } | null;
  qty?: number | null;
}

/** Per cent of the value from which a benefit card makes delivery free; only the own stores' products count. */
export function getCurrentFreightmeterProgress(
  products: readonly MeteredProduct[],
  basketValue: number,
): number {
  if (!(basketValue > 0)) return 0;
  const own = products.filter(({ seller }) => sellerIsZQ(seller?.id));
  const cents = own.reduce((sum, { price, qty }) => sum + toCents(price?.value) * (qty ?? 0), 0);
  return Math.round((cents * 100) / toCents(basketValue));
}

export const isFreightmeterProgressCompleted = (
  products: readonly MeteredProduct[],
  basketValue: number,
): boolean => getCurrentFreightmeterProgress(products, basketValue) >= 100;
