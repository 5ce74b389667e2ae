export { ListFooter } from './ListFooter';
export { ProductGrid } from './ProductGrid';
export { type ProductPage, ProductPages } from './ProductPages';
