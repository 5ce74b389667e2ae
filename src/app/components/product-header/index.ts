export { ProductHeader } from './ProductHeader';
export { CheckoutItemPriceOld, ProductSummary } from './ProductSummary';
export { SubscriptionBrand } from './SubscriptionBrand';
