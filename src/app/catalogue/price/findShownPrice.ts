import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';

export interface PriceContext {
  /** The price of the product's laboratory programme may stand in place of its own. */
  isShowPbmPrice?: boolean;
  /** The product stands in a personalised offer, where the price from a quantity on doesn't hold. */
  isZivo?: boolean;
}

interface ShownPrice {
  price: string;
  /** The one before the discount. */
  oldPrice?: string;
  /** The price holds from this many units on. */
  qty?: number;
}

const hasDiscount = ({ lmpm, pbm, savingPercentage }: Product) =>
  Boolean((lmpm?.savingPercentage ?? pbm?.savingPercentage ?? savingPercentage)?.value);

/** Which of its prices a card shows. */
export function findShownPrice(product: Product, context: PriceContext): ShownPrice | undefined {
  const { price, lmpm, pbm } = product;
  if (!price) return undefined;
  const oldPrice = hasDiscount(product) ? product.oldPrice?.label : undefined;
  if (context.isShowPbmPrice && pbm?.minPrice.value) return { price: pbm.minPrice.label, oldPrice };
  if (!lmpm || context.isZivo) return { price: price.label, oldPrice };
  return { price: lmpm.price.label, qty: lmpm.qty };
}

/** The price as one sentence. */
export function describePrice({ price, oldPrice, qty }: ShownPrice): string {
  if (qty) return `${Localized.strings.productDetail.lmpm.discountDisclaimer(qty)} ${price}`;
  return oldPrice ? Localized.strings.catalogue.price(oldPrice, price) : price;
}
