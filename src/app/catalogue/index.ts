export { catalogueParts } from './CatalogueParts';
export { CategoryList } from './CategoryList';
export type { Product } from './Product';
export { categoriesTab } from './pages';
export { Showcases } from './showcase/LazyShowcases';
export type { Category } from './useCategories';
