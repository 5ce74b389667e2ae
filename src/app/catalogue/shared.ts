/** What pages of other features build with; it loads with the first of them. */

export { SlotBanner } from './ad-slots/SlotBanner';
export { Discount } from './badges';
export { BlackFridayProvider, BlackFridayTag } from './black-friday';
export {
  CategoriesProvider,
  categoryMyDrugstoreId,
} from './categories/CategoriesProvider';
export { labelOf, stringTitleFrequentlyBuyCarousel } from './categories/frequentlyBuyTitle';
export { openCategory } from './categories/openCategory';
export { useCategoryTint } from './categories/useCategoryTint';
export { BannerSQAComponent, BannerSQAShimmer } from './collections/BannerSQAComponent';
export {
  formatAnalyticsProductItems,
  formatItemListName,
  toListItem,
  toProductItem,
} from './list-analytics';
export { getDiscountAmount, idOf, isSellable } from './Product';
export { ProductProvider } from './ProductProvider';
export {
  PriceDiscount,
  PriceLmpm,
  PriceNotSellable,
  useNotifyMe,
} from './price';
export { ProductItemShimmer, ProductItemVatro, ProductsShimmer, useCardColumns } from './product-card';
export { RatingsProvider } from './ratings/RatingsProvider';
export { SearchNavbar } from './search/bar/SearchNavbar';
export { HorizontalCarousel, HorizontalCarouselProduct, ProductsProvider, Showcases } from './showcase';
export { CarouselTitle } from './showcase/CarouselTitle';
export {
  formatTargets,
  SponsoredProductPDP,
  TradePosition,
  TradeProvider,
  type TradeSlot,
  templateOf,
} from './trade';
