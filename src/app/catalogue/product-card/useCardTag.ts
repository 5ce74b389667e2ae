import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { BlackFridayProvider } from '../black-friday';
import type { Product } from '../Product';
import { getBadgePercent, getCardDiscount, isPbmPriceShown, type ListContext } from './cardRules';
import { renderTagBenvira, renderTagPbm } from './mechanicTags';

export interface CardTag {
  /** Why the price is low, or that the product earns more loyalty points. */
  kind: 'season' | 'laboratory' | 'benefit' | 'discount' | 'earnMore';
  /** As the card's name tells it. */
  spoken: string;
}

const withValue = ({ accessibilityLabel, value }: ReturnType<typeof renderTagPbm>) =>
  `${accessibilityLabel} ${value}`.trim();

export const earnsMore = (sku: number, productsZolt?: readonly number[]): boolean =>
  Boolean(productsZolt?.includes(sku)) && isOn('enable_ganhe_mais_zolt');

/** The one tag that a product's card has, if any. */
export function useCardTag(
  product: Product,
  context: ListContext,
  productsZolt?: readonly number[],
): CardTag | undefined {
  const benefits = Container.get(BenviraProvider);
  const isSeason = useContainer(BlackFridayProvider, state => state.enable);
  const hasBenefit = useContainer(benefits, () => benefits.canShowBenviraTag(product));
  const { productDetail, zolt } = Localized.strings;
  const percent = getBadgePercent(product, context);
  const discount = productDetail.priceDiscount(percent);

  if (!context.hidePrice) {
    if (isSeason && product.isBlackFriday && product.savingPercentage)
      return { kind: 'season', spoken: `${productDetail.black} ${productDetail.friday}, ${discount}` };
    if (isPbmPriceShown(product, context))
      return { kind: 'laboratory', spoken: withValue(renderTagPbm(percent)) };
    if (hasBenefit)
      return { kind: 'benefit', spoken: withValue(renderTagBenvira(product.bestPrice?.discountPercent)) };
    if (getCardDiscount(product, context)) return { kind: 'discount', spoken: discount };
  }
  return earnsMore(product.sku, productsZolt)
    ? { kind: 'earnMore', spoken: zolt.tag_zolt.winMore }
    : undefined;
}
