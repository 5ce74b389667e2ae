export { ProductItem } from './ProductItem';
export { ProductItemShimmer, ProductsShimmer } from './ProductItemShimmer';
export { useCardColumns } from './ProductItemStyled';
export { ProductItemVatro, type ProductItemVatroProps } from './ProductItemVatro';
export { ProductSponsoredLabel } from './ProductSponsoredLabel';
