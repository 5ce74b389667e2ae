export { ProductItem } from './ProductItem';
export { ProductItemShimmer, ProductsShimmer } from './ProductItemShimmer';
export { ProductItemVatro, type ProductItemVatroProps } from './ProductItemVatro';
export { ProductSponsoredLabel } from './ProductSponsoredLabel';
