export { type AddToCartProps, catalogueParts } from './CatalogueParts';
export type { Category } from './categories/CategoriesProvider';
export { CategoryList } from './categories/CategoryList';
export { openCategory } from './categories/openCategory';
export type { Product } from './Product';
export { askForShowcases } from './showcase/showcaseQuestion';
