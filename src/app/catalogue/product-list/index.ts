export { ListFooter } from './ListFooter';
export { ProductGrid } from './ProductGrid';
export { ProductPages } from './ProductPages';
