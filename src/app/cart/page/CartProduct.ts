import type { CartFragment } from '~/app/data/graphql/operations.generated';

export type CartProduct = CartFragment['products'][number];

/** Some products have only one of the two codes; the number names a product wherever there is one. */
export const codeOf = ({ sku, skuString }: Pick<CartProduct, 'sku' | 'skuString'>): number | string =>
  sku || skuString;

/** Of the element that holds the product's name in its row. */
export const nameId = (product: CartProduct) => `cart-product-${codeOf(product)}`;
