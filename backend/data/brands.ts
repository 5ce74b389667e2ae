import { products } from './products.ts';

const names = [...new Set(products.map(({ brand }) => brand))];

/** Unlike the ids of any other filter's values, since the app's cache tells them apart by these alone. */
export const brandId = (brand: string) => String(8000 + names.indexOf(brand));
