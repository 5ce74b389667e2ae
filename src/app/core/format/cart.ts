import type { Empty } from './empty';
import { formatMoney, sumReais } from './money';

interface Amount {
  value: number;
}

export interface Price extends Amount {
  __typename: 'Price';
  label: string;
}

interface Priced {
  price?: Amount | null;
}

/** What the total needs of a cart. */
export interface CartAmounts {
  subtotal: Amount;
  appliedCoupons?: ({ freeShipping?: boolean | null; savingPrice?: Amount | null } | null)[] | null;
  products?: ({ CouponZQ?: OwnCoupon | null } | null)[] | null;
  benviraDebit?: { debit?: { limitUsed?: number | null } | null } | null;
}

interface OwnCoupon {
  savingPrice?: { priceValue?: Amount | null } | null;
}

export function getCartQty(items?: { qty: number }[] | null): number | null {
  return items?.reduce((sum, item) => sum + item.qty, 0) || null;
}

export function getProductsPrice(items?: { price: Amount }[] | null): number {
  return sumReais((items ?? []).map(item => item.price.value));
}

/** Not a number while a quote has no price yet. */
export function getShippingTotalValue<T extends Priced[] | Empty>(quotes: T): number | Extract<T, Empty> {
  if (!quotes) return quotes as Extract<T, Empty>;
  return sumReais(quotes.map(quote => quote.price?.value ?? Number.NaN));
}

export function getCartTotalPrice(
  cart: CartAmounts | Empty,
  quotes?: Priced[] | null,
  withBenefitDebit = false,
): Price {
  const value = cart ? cartTotal(cart, getShippingTotalValue(quotes) ?? 0, withBenefitDebit) : 0;
  return { __typename: 'Price', value, label: formatMoney(value) };
}

function cartTotal(cart: CartAmounts, shipping: number, withBenefitDebit: boolean): number {
  const coupon = cart.appliedCoupons?.[0];
  const couponSaving = coupon?.freeShipping && shipping !== 0 ? shipping : (coupon?.savingPrice?.value ?? 0);
  const ownCoupon = cart.products?.find(product => product?.CouponZQ)?.CouponZQ;
  const ownSaving = ownCoupon?.savingPrice?.priceValue?.value ?? 0;
  const debit = withBenefitDebit ? (cart.benviraDebit?.debit?.limitUsed ?? 0) : 0;
  return sumReais([cart.subtotal.value, shipping, -couponSaving, -ownSaving, debit]);
}
