export { ProductItem } from './ProductItem';
export { ProductItemShimmer, ProductsShimmer } from './ProductItemShimmer';
export { ProductItemStyled } from './ProductItemStyled';
export { ProductItemVatro, type ProductItemVatroProps } from './ProductItemVatro';
export { ProductSponsoredLabel } from './ProductSponsoredLabel';
