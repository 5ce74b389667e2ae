import { BenviraDebitSummary } from '~/app/cart/shared';
import type { Order } from '../state/Order';
import { sharesOf } from '../state/sharesOf';

/** Who pays how much, where payroll debit pays a part. */
export function PaymentShares({ order }: { order: Pick<Order, 'payment' | 'total'> }) {
  const { debit, rest } = sharesOf(order);
  if (!debit || !rest) return null;
  const type = order.payment.creditCard ? 'creditCard' : 'billet';
  return <BenviraDebitSummary payrollDebitValue={debit} paymentInformation={{ type, value: rest }} />;
}
