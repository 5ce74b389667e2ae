import { priceWithCard } from './benefitPrices.ts';
import type { BenefitCard } from './data/benefits.ts';
import { collections, combos, isInSelection } from './data/campaigns.ts';
import { findCoupon } from './data/coupons.ts';
import { pricesWith, walletCoupons } from './data/offers.ts';
import { type CatalogueProduct, findProduct, priceIn } from './data/products.ts';
import type { Region } from './data/regions.ts';
import { OWN_SELLER } from './data/sellers.ts';
import { toCents } from './money.ts';
import { priceWithProgramme } from './programmeDiscounts.ts';
import type { Cart } from './state.ts';
import { discounted } from './subscriptions/discount.ts';

export interface PricedLine {
  product: CatalogueProduct;
  qty: number;
  /** Price of one unit before and after all that lowers it */
  listCents: number;
  cents: number;
  /** It is the price of the product's laboratory programme. */
  isByProgramme?: boolean;
}

/** Per cent that combos and collections take off, each from its number of units on. */
function dealsOf(lines: { product: CatalogueProduct; qty: number }[]): (product: CatalogueProduct) => number {
  const deals = [
    ...combos.map(({ skus, ...combo }) => ({
      ...combo,
      includes: ({ sku }: CatalogueProduct) => skus.includes(sku),
    })),
    ...collections.flatMap(collection =>
      collection.deal
        ? [
            {
              ...collection.deal,
              includes: (product: CatalogueProduct) => isInSelection(product, collection),
            },
          ]
        : [],
    ),
  ];
  const earned = deals.filter(({ includes, quantity }) => {
    const units = lines.filter(({ product }) => includes(product)).reduce((sum, { qty }) => sum + qty, 0);
    return units >= quantity;
  });
  return product =>
    Math.max(0, ...earned.filter(({ includes }) => includes(product)).map(({ discount }) => discount));
}

/**
 * A laboratory's price holds alone. Otherwise the best of a product's offers does; they don't add up. What is subscribed
 * costs in its first order what it will cost in the others.
 */
export function priceLines(cart: Cart, region: Region, card?: BenefitCard): PricedLine[] {
  const lines = cart.lines.flatMap(({ sku, qty }) => {
    const product = findProduct(sku);
    return product ? [{ product, qty }] : [];
  });
  const dealOf = dealsOf(lines);
  return lines.map(({ product, qty }) => {
    const newPrice = cart.newPrices?.[product.sku];
    if (newPrice) return { product, qty, listCents: toCents(newPrice), cents: toCents(newPrice) };
    const listCents = priceIn(product.listCents, region);
    const inSubscription = (cents: number) =>
      cart.subscribed?.has(product.sku) ? discounted(product, cents) : cents;
    const programmeCents = priceWithProgramme(product, region, cart.programme);
    if (programmeCents) {
      return { product, qty, listCents, cents: inSubscription(programmeCents), isByProgramme: true };
    }
    const prices = [
      inSubscription(priceIn(product.cents, region)),
      Math.round(listCents * (1 - dealOf(product) / 100)),
    ];
    prices.push(...pricesWith(cart.activatedOffers ?? [], product.sku, qty, listCents));
    prices.push(priceWithCard(product, region, card) ?? listCents);
    if (product.bulk && qty >= product.bulk.qty) prices.push(priceIn(product.bulk.cents, region));
    return { product, qty, listCents, cents: Math.min(...prices) };
  });
}

export const sumOf = (lines: PricedLine[]) => lines.reduce((sum, { cents, qty }) => sum + cents * qty, 0);

/**
 * The best of the customer's coupons for a whole purchase, of which partners' products are no part. It applies by itself
 * where they have typed none.
 */
export function ownCouponOf({ coupons, activatedOffers = [], hasNoOwnCoupon }: Cart, lines: PricedLine[]) {
  if (coupons.length > 0 || hasNoOwnCoupon) return undefined;
  const cents = sumOf(lines.filter(({ product }) => product.sellerId === OWN_SELLER));
  return walletCoupons
    .filter(({ type, code }) => (type === 0 || type === 1) && activatedOffers.includes(code))
    .map(coupon => ({ coupon, saving: couponSaving(coupon.code, cents) }))
    .filter(({ saving }) => saving > 0)
    .sort((one, other) => other.saving - one.saving)[0];
}

/** What the products of a cart cost, before a coupon that was typed. */
export function subtotalOf(cart: Cart, lines: PricedLine[]): number {
  return sumOf(lines) - (ownCouponOf(cart, lines)?.saving ?? 0);
}

/** What a coupon takes off, besides the freight. */
export function couponSaving(id: string, cents: number): number {
  const coupon = findCoupon(id);
  if (!coupon || cents < (coupon.minimumCents ?? 0)) return 0;
  return Math.min(cents, coupon.cents ?? Math.round((cents * (coupon.percent ?? 0)) / 100));
}
