/** A score with one decimal: 4.5 is "4,5". */
export const formatedDecimalValue = (value?: number) =>
  Number.isFinite(value) ? Number(value).toFixed(1).replace('.', ',') : '';
