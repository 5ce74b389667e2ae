import { splitPrice } from '@zq-bc/ports';
import type { Product } from '~/app/catalogue';
import { Localized } from '~/app/core/texts';
import { toNumber } from '../toNumber';

interface ShownPrices {
  /** What it cost before; only where that was more. */
  from?: string;
  at?: string;
  /** Both prices in words. */
  spoken?: string;
}

/** The prices of a found product, with the laboratory's where lists show it and it is no dearer. */
export function describePrices(
  { price, oldPrice, pbm }: Product,
  showsLaboratoryPrice: boolean,
): ShownPrices {
  const regular = toNumber(price);
  const least = toNumber(pbm?.minPrice);
  const isLaboratorys = showsLaboratoryPrice && least > 0 && regular >= least;
  const [former, current] = isLaboratorys ? [price, pbm?.minPrice] : [oldPrice, price];
  const from = toNumber(former) > toNumber(current) ? former?.label : undefined;
  const at = current?.label;
  if (!from || !at) return { at };
  const { accessibilityLabel } = Localized.strings.subscriptions.addProducts.productItem.price;
  return { from, at, spoken: accessibilityLabel([...splitPrice(from), ...splitPrice(at)]) };
}
