import { sumReais } from '~/app/core/format';
import type { Order } from './Order';

/** What the customer's payroll pays of an order, and what is left for the other way of payment. */
export function sharesOf({ payment, total }: Pick<Order, 'payment' | 'total'>) {
  const debit = payment.benviraDebit?.limitUsed ?? 0;
  return { debit, rest: Math.max(0, sumReais([total.value, -debit])) };
}
