export { type AddToCartProps, catalogueParts } from './CatalogueParts';
export type { Category } from './categories/CategoriesProvider';
export type { Product } from './Product';
export { askForShowcases } from './showcase/showcaseQuestion';
