export { CategoryList } from './CategoryList';
export { categoriesTab } from './pages';
export type { Category } from './useCategories';
