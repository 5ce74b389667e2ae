import { lendSearchToHeader } from './search/lendSearchToHeader';

export { type AddToCartProps, catalogueParts } from './CatalogueParts';
export { CategoryList } from './CategoryList';
export type { Product } from './Product';
export { categoriesTab, ProductsNavigation } from './pages';
export { Showcases } from './showcase/LazyShowcases';
export type { Category } from './useCategories';

lendSearchToHeader();
