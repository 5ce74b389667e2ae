export { type AddToCartProps, catalogueParts } from './CatalogueParts';
export type { Category } from './categories/CategoriesProvider';
export { openCategory } from './categories/openCategory';
export type { Product } from './Product';
export { askForShowcases } from './showcase/showcaseQuestion';
