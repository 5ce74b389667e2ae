import type { Order } from './Order';

type Payment = Order['payment'];

/** What paid for what payroll debit left open. */
export function secondPaymentOf({ billet, creditCard }: Payment): 'boleto' | 'credito' | undefined {
  if (billet) return 'boleto';
  return creditCard ? 'credito' : undefined;
}

/** Whether a second payment went into more than the freight of an order that payroll debit paid too. */
export function isDebitExceeded({ payment, total, shipping }: Order): boolean {
  const limitUsed = payment.benviraDebit?.limitUsed;
  const freight = shipping?.price?.value;
  if (!secondPaymentOf(payment) || limitUsed === undefined || freight === undefined) return false;
  return Math.round((total.value - limitUsed) * 100) > Math.round(freight * 100);
}
