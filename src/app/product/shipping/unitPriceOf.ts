import type { ProductDetail } from '../ProductDetail';

/** What the cart charges for a unit when it holds so many. */
export const unitPriceOf = ({ lmpm, price }: ProductDetail, qty: number): number | undefined =>
  lmpm && qty >= lmpm.qty ? lmpm.price.value : price?.value;
