/** Stands for a number that the customer types. */
export const MORE = -1;

export const quantityOptions = [
  { value: 1, label: '1 unidade' },
  { value: 2, label: '2 unidades' },
  { value: 3, label: '3 unidades' },
  { value: 4, label: '4 unidades' },
  { value: 5, label: '5 unidades' },
  { value: MORE, label: 'Mais de 5 unidades' },
];

export function getQuantityLabel(quantity: number): string {
  if (quantity > 5) return `${quantity} unidades`;
  return quantityOptions.find(({ value }) => value === quantity)?.label ?? '';
}
