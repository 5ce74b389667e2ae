export { ListFooter } from './ListFooter';
export { PagesFooter } from './PagesFooter';
export { PagesState } from './PagesState';
export { ProductGrid } from './ProductGrid';
export { ProductPages } from './ProductPages';
export { ResultsShimmer } from './ResultsShimmer';
