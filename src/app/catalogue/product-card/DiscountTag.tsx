/*
 * Picks one badge for a product by a fixed order: season, laboratory programme, benefit, plain
 * discount. The first case that fits wins, so a product that qualifies for several still gets a
 * single badge.
 */
import { BenviraProvider } from '~/app/benefits';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { Discount } from '../badges';
import { BlackFridayProvider, WrappedBlackFridayTag } from '../black-friday';
import type { Product } from '../Product';
import { getBadgePercent, isPbmPriceShown, type ListContext } from './cardRules';

interface DiscountTagProps extends ListContext {
  product: Product;
  cardWidth: number;
}

/** The one badge of a product that has a discount. In the season its products carry the season's tag. */
export function DiscountTag({ product, cardWidth, ...context }: DiscountTagProps) {
  const benefits = Container.get(BenviraProvider);
  const isSeason = useContainer(BlackFridayProvider, state => state.enable);
  const hasBenefit = useContainer(benefits, () => benefits.canShowBenviraTag(product));
  // The season's tag needs the season switched on, a product that belongs to it and a saving to
  // tell; if one is missing, the later cases decide.
  if (isSeason && product.isBlackFriday && product.savingPercentage) {
    return <WrappedBlackFridayTag product={product} size="small" noGutter />;
  }
  // Where the programme's price is shown this is already the programme's per cent, so the
  // laboratory tag below can use the same text.
  const discount = Localized.strings.productDetail.priceDiscount(getBadgePercent(product, context));
  if (isPbmPriceShown(product, context)) {
    return <Discount.LaboratoryTag productCardWidth={cardWidth} discountPercentage={discount} />;
  }
  if (hasBenefit) {
    return <Discount.BenviraTag benviraDiscount={product.bestPrice?.discountPercent} />;
  }
  return <Discount.Badge text={discount} />;
}
