/** "R$ 1234,50". Rounds half a cent away from zero; anything but a number counts as 0. */
export function formatMoney(value?: number | null): string {
  const text = (value || 0).toFixed(2).replace(/^-(0\.00)$/, '$1');
  return `R$ ${text.replace('.', ',')}`;
}

/** 12.6 as customers read it: "12,6" */
export const formatDecimal = (value: number | string): string => String(value).replace('.', ',');

/** "-16%" */
export const formatDiscountLabel = (percentage?: number | null): string =>
  `-${(percentage || 0).toFixed(0)}%`;

/** Reais and cents of a price as it is shown: "R$ 1.234,50" gives "1234" and "50", and so does "R$ 1234.50". */
export function splitPrice(label: string): [reais: string, cents: string] {
  const [, reais = '', cents = ''] = /([\d.,]*?)(?:[.,](\d{1,2}))?\s*$/.exec(label) ?? [];
  return [reais.replace(/\D/g, '') || '0', cents.padEnd(2, '0')];
}
