export { ProductHeader } from './ProductHeader';
export { SubscriptionBrand } from './SubscriptionBrand';
