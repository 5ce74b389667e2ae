import { sellerIsZQ } from '~/app/core/address';
import { toCents } from '~/app/core/format';

export interface MeteredProduct {
  seller?: { id?: string | null } | null;
  price?: { value?: number | null } | null;
  qty?: number | null;
}

/** Only the own stores' products count towards free delivery. */
export const ownProducts = <Product extends MeteredProduct>(products: readonly Product[]): Product[] =>
  products.filter(({ seller }) => sellerIsZQ(seller?.id));

const centsOf = (products: readonly MeteredProduct[]): number =>
  products.reduce((sum, { price, qty }) => sum + toCents(price?.value) * (qty ?? 0), 0);

/** In reais. */
export const worthOf = (products: readonly MeteredProduct[]): number => centsOf(products) / 100;

/** Per cent of the value from which a benefit card makes delivery free. */
export function getCurrentFreightmeterProgress(
  products: readonly MeteredProduct[],
  basketValue: number,
): number {
  if (!(basketValue > 0)) return 0;
  return Math.round((centsOf(ownProducts(products)) * 100) / toCents(basketValue));
}

export const isFreightmeterProgressCompleted = (
  products: readonly MeteredProduct[],
  basketValue: number,
): boolean => getCurrentFreightmeterProgress(products, basketValue) >= 100;
