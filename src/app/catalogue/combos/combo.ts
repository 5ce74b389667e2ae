import type { CartLine } from '~/app/components/header';
import type { QueryData } from '~/app/core/graphql';

export type Combo = NonNullable<QueryData<'search-combo-by-id'>['searchComboById']>;

/** Units of the combo's products in the cart. */
export function countComboUnits(
  combo: Partial<Combo>,
  lines: readonly CartLine[] | null | undefined,
): number {
  const codes = new Set(combo.sku?.map(String));
  return (lines ?? []).filter(({ sku }) => codes.has(String(sku))).reduce((sum, { qty }) => sum + qty, 0);
}

export const getComboScreenName = ({ title }: Partial<Combo>) => `/combos_de_descontos/${title ?? ''}`;
