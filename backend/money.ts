import type { Percentage, Price } from './schema.generated.ts';

/** Sums are made in cents; reais are only for the answer. */
export function toPrice(cents: number): Price {
  const [reais = '', fraction] = (Math.abs(cents) / 100).toFixed(2).split('.');
  const label = `${cents < 0 ? '-' : ''}R$ ${reais.replace(/\B(?=(\d{3})+$)/g, '.')},${fraction}`;
  return { value: cents / 100, label };
}

export const toCents = (reais: number) => Math.round(reais * 100);

export function toPercentage(cents: number, listCents: number): Percentage {
  const value = Math.round((1 - cents / listCents) * 10_000) / 100;
  return { value, label: `${Math.round(value)}%` };
}
