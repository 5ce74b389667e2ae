import type { Percentage, Price } from './schema.generated.ts';

/** Sums are made in cents; reais are only for the answer. Labels look like those that the app writes itself. */
export const toPrice = (cents: number): Price => ({
  value: cents / 100,
  label: `R$ ${(cents / 100).toFixed(2).replace('.', ',')}`,
});

export const toCents = (reais: number) => Math.round(reais * 100);

export function toPercentage(cents: number, listCents: number): Percentage {
  const value = Math.round((1 - cents / listCents) * 10_000) / 100;
  return { value, label: `${Math.round(value)}%` };
}
