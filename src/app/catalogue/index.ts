import { lendSearchToHeader } from './search/lendSearchToHeader';

export { type AddToCartProps, catalogueParts } from './CatalogueParts';
export type { Category } from './categories/CategoriesProvider';
export { CategoryList } from './categories/CategoryList';
export { openCategory } from './categories/openCategory';
export { CategoryNavigation, categoriesTab } from './categories/pages';
export type { Product } from './Product';
export { ProductsNavigation } from './pages';
export { Showcases } from './showcase/LazyShowcases';

lendSearchToHeader();
