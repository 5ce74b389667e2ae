import { choose } from '../data/chance.ts';
import type { CatalogueProduct } from '../data/products.ts';
import { startOfMonth, toCalendarDay } from '../treatments/calendar.ts';

interface SubscriptionDiscount {
  percent: number;
  hasEnd: boolean;
}

/** Real ones are as uneven. */
const discounts: SubscriptionDiscount[] = [
  { percent: 10, hasEnd: true },
  { percent: 10, hasEnd: true },
  { percent: 12.6, hasEnd: true },
  { percent: 5, hasEnd: false },
  { percent: 0, hasEnd: false },
];

const findDiscount = ({ sku, isSignable }: CatalogueProduct) =>
  isSignable ? choose(discounts, sku, 'subscription') : undefined;

/** "31/01/2027": all of them hold until the end of next month. */
const writeEnd = (): string =>
  toCalendarDay(startOfMonth(Date.now(), 2) - 1)
    .split('-')
    .reverse()
    .join('/');

/** What the product's subscription saves, as the shops announce it. */
export function announceDiscount(product: CatalogueProduct) {
  const discount = findDiscount(product);
  return {
    subscriptionDiscountPercent: discount?.percent,
    subscriptionDiscountExpirationDate: discount?.hasEnd ? writeEnd() : undefined,
  };
}

export const discounted = (product: CatalogueProduct, cents: number): number =>
  Math.round(cents * (1 - (findDiscount(product)?.percent ?? 0) / 100));
