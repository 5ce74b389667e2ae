import { formatDecimal, formatDiscountLabel, formatMoney } from '@zq-bc/ports';

export { formatDecimal, formatDiscountLabel, formatMoney };

/** Whole cents, in which amounts are compared and counted. */
export const toCents = (reais?: number | null): number => Math.round((reais || 0) * 100);

/** Adds reais without the noise of binary fractions: 25.09 + 21.18 + 3.73 is 50. */
export function sumReais(values: number[]): number {
  const total = values.reduce((sum, value) => sum + value, 0);
  return Math.round(total * 1e6) / 1e6;
}
