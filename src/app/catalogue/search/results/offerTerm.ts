import { removeAccents } from '~/app/core/format';
import type { Product } from '../../Product';

const plain = (text: string) => removeAccents(text.toLowerCase());

/** The products whose name holds a term, whatever its case and accents; all of them without a term. */
export function filterByOfferTerm(products: readonly Product[], term?: string): readonly Product[] {
  if (!term) return products;
  const wanted = plain(term);
  return products.filter(({ name }) => plain(name).includes(wanted));
}
