/** "R$ 1234,50". Rounds half a cent away from zero; anything but a number counts as 0. */
export function formatMoney(value?: number | null): string {
  const text = (value || 0).toFixed(2).replace(/^-(0\.00)$/, '$1');
  return `R$ ${text.replace('.', ',')}`;
}

/** "-16%" */
export const formatDiscountLabel = (percentage?: number | null): string =>
  `-${(percentage || 0).toFixed(0)}%`;

/** Whole cents, in which amounts are compared and counted. */
export const toCents = (reais?: number | null): number => Math.round((reais || 0) * 100);

/** Adds reais without the noise of binary fractions: 25.09 + 21.18 + 3.73 is 50. */
export function sumReais(values: number[]): number {
  const total = values.reduce((sum, value) => sum + value, 0);
  return Math.round(total * 1e6) / 1e6;
}
