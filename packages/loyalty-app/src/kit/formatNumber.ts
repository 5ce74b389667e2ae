/** An amount of money: 1234.5 is "R$ 1.234,50". What is no number gives nothing. */
export function formatNumber(value: unknown): string {
  if (typeof value !== 'number' || Number.isNaN(value)) return '';
  const [whole = '', cents] = value.toFixed(2).split('.');
  return `R$ ${whole.replace(/\B(?=(\d{3})+$)/g, '.')},${cents}`;
}
