import type { ZoltAccelerator } from '../../schema.generated.ts';

interface Accelerator extends ZoltAccelerator {
  banner?: number;
  /** Until it ends; 0 is today. */
  days?: number;
}

/** More points for some products. The records have gaps: no id, no picture, no date, no subtitle. */
export const accelerators: Accelerator[] = [
  {
    id: 7101,
    type: 'category',
    order: 1,
    title: 'Vitaminas',
    subtitle: 'Vitaminas e Suplementos',
    points: 300,
    amountValue: 100,
    days: 30,
    categoryId: '12400',
    complementaryText: 'Vale para a mesma compra;Some produtos da seleção até chegar ao valor.',
    banner: 501,
  },
  {
    id: null,
    type: 'category',
    order: 2,
    title: 'Mamãe e Bebê',
    subtitle: 'Fraldas e Cuidados',
    points: 500,
    amountValue: 150,
    days: 30,
    categoryId: '12300',
    banner: 504,
  },
  {
    id: 7102,
    type: 'subcategory',
    order: 3,
    title: 'Proteção solar',
    points: 200,
    amountValue: 80,
    categoryId: '12200',
    subCategoryId: '12202',
    banner: 502,
  },
  {
    id: 7103,
    type: 'campaign',
    order: 4,
    title: 'Seleção da semana',
    subtitle: 'Produtos Escolhidos',
    points: 150,
    amountValue: 49.9,
    days: 7,
  },
];
