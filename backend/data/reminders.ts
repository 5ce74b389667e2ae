import { findDates, unitOf } from '../reminders/reminderDates.ts';
import type { Reminder } from '../schema.generated.ts';
import { findProduct } from './products.ts';

export interface ReminderRecord extends Reminder {
  customerId: number;
}

export const colors = [
  { id: '1', value: '#D64545', label: 'Vermelho' },
  { id: '2', value: '#E08A00', label: 'Laranja' },
  { id: '3', value: '#2F9E5B', label: 'Verde' },
  { id: '4', value: '#2B6CB0', label: 'Azul' },
  { id: '5', value: '#8E44AD', label: 'Roxo' },
  { id: '6', value: '#C2578A', label: 'Rosa' },
];

const BENEDITA = 1006;

/** Benedita's: one is under way, one is ending, and one still has to be completed. */
const table = [
  { sku: 109000, startedDaysAgo: 6, color: colors[3], isConfirmed: true },
  { sku: 111000, startedDaysAgo: 25, color: colors[2], isConfirmed: true },
  { sku: 107012, startedDaysAgo: 0, color: undefined, isConfirmed: false },
];

export function createReminders(): ReminderRecord[] {
  return table.flatMap(({ sku, startedDaysAgo, color, isConfirmed }, index) => {
    const product = findProduct(sku);
    if (!product) return [];
    const day = new Date(Date.now() - startedDaysAgo * 86_400_000).toISOString().slice(0, 10);
    const doses = {
      dosage: 1,
      interval: 1,
      intervalType: { value: 3, label: 'Dias' },
      startDate: `${day}T09:00:00.000Z`,
    };
    return {
      reminderId: 801 + index,
      customerId: BENEDITA,
      productId: sku,
      productIdString: String(sku),
      productName: product.name,
      productBrand: product.brand,
      productQuantity: product.packageQty,
      pharmaceuticalForm: unitOf(product),
      ...doses,
      ...findDates(doses, product),
      isRebuyReminder: true,
      isUsageReminder: true,
      isConfirmed,
      color,
    };
  });
}
