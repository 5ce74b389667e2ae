import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import type { Product } from '../Product';

/** Where a list was opened from, and what kind of list it is. */
export interface ListContext {
  hidePrice?: boolean;
  /** A personalised offer's list: prices from a quantity on don't hold there. */
  isZivo?: boolean;
  pageOrigin?: string;
}

/** The home's list of a laboratory programme's products shows the programme's discount, but not its price. */
export const isHomePbmProgramListPage = (pageOrigin?: string) => pageOrigin === 'HOME_PBM_PROGRAM_LIST';

/** The discount that a card's badge tells, in per cent; 0 for none. It is that of the price on the card. */
export function getCardDiscount(product: Product, { hidePrice, isZivo, pageOrigin }: ListContext): number {
  if (hidePrice) return 0;
  const bulk = isZivo ? undefined : product.lmpm?.savingPercentage;
  const programme = isHomePbmProgramListPage(pageOrigin) ? product.pbm?.savingPercentage : undefined;
  return (bulk ?? programme ?? product.savingPercentage)?.value ?? 0;
}

/** Whether the card shows the price of the laboratory programme: it must be the best one. */
export function isPbmPriceShown(product: Product, { isZivo, pageOrigin }: ListContext): boolean {
  const { lmpm, pbm, price } = product;
  const programmePrice = pbm?.minPrice?.value;
  if (!programmePrice || !price || isHomePbmProgramListPage(pageOrigin)) return false;
  const cardPrice = lmpm && !isZivo ? lmpm.price.value : price.value;
  return Math.min(cardPrice, price.value) >= programmePrice && isOn('pbm_show_min_price_product_card');
}

/** The per cent that the badge shows: the programme's, where the card is about the programme. */
export function getBadgePercent(product: Product, context: ListContext): number {
  const programme = product.pbm?.savingPercentage?.value;
  const isAboutProgramme = isPbmPriceShown(product, context) || isHomePbmProgramListPage(context.pageOrigin);
  return (isAboutProgramme && programme) || getCardDiscount(product, context);
}

/** A programme's price can be bought from a list only by customers who are logged in, if at all. */
export function getBuyLabel(isPbmPrice: boolean, isLogged: boolean): string {
  const { addToCartSmall2, moreInfo } = Localized.strings.productDetail;
  return !isPbmPrice || (isLogged && isOn('pbm_buy_from_product_list')) ? addToCartSmall2 : moreInfo;
}

const RATINGS_FROM = 10;

/** Stars of a few ratings say little, and those of a product that can't be had say nothing. */
export const hasEnoughRatings = ({ availability, ratings }: Product) =>
  Boolean(availability?.isSellable) && (ratings?.count ?? 0) >= RATINGS_FROM;
