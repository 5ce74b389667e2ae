import type { Product } from '../Product';

const LIMIT = 115;

const join = (values: (string | number)[]) => values.join(', ').slice(0, LIMIT);

/** The products of a list as the attribution service takes them. */
export const attributionContent = (products: readonly Product[]) => ({
  af_content_list: join(products.map(({ sku }) => sku)),
  af_content_type: join(products.map(({ categoria }) => categoria)),
});
