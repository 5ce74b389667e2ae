import type { Product } from '../Product';

interface CardProps {
  product: Product;
  productsZolt?: readonly number[];
}

const earnsMore = ({ product, productsZolt }: CardProps) => Boolean(productsZolt?.includes(product.sku));

/** Whether a card looks as before. The list of loyalty products grows with every page, and touches few cards. */
export function isSameCard<Props extends CardProps>(before: Props, after: Props): boolean {
  const names = new Set([...Object.keys(before), ...Object.keys(after)] as (keyof Props)[]);
  names.delete('productsZolt');
  return (
    earnsMore(before) === earnsMore(after) && [...names].every(name => Object.is(before[name], after[name]))
  );
}
