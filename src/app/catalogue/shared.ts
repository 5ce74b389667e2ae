/** What pages of other features build with; it loads with the first of them. */
export { Discount } from './badges';
export { BlackFridayProvider } from './black-friday';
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
export { ProductItemVatro } from './product-card';
export { RatingsProvider } from './ratings/RatingsProvider';
export { SearchNavbar } from './search/bar/SearchNavbar';
export { HorizontalCarousel, HorizontalCarouselProduct } from './showcase';
export { SponsoredProductPDP } from './trade';
