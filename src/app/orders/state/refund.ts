import { PaymentType } from '~/app/core/enums';
import { Localized } from '~/app/core/texts';
import type { Order } from './Order';
import { isCharged } from './standingOf';

/** A sentence; three parts have the middle one in bold. */
export type RefundText = string | readonly string[];

/** What paid for what payroll debit left open. */
export function secondPaymentOf({ billet, creditCard }: Order['payment']): 'boleto' | 'credito' | undefined {
  if (billet) return 'boleto';
  return creditCard ? 'credito' : undefined;
}

/** Whether a second payment went into more than the freight of an order that payroll debit paid too. */
function isDebitExceeded({ payment, total, shipping }: Order): boolean {
  const limitUsed = payment.benviraDebit?.limitUsed;
  const freight = shipping?.price?.value;
  if (!secondPaymentOf(payment) || limitUsed === undefined || freight === undefined) return false;
  return Math.round((total.value - limitUsed) * 100) > Math.round(freight * 100);
}

function ordinaryRefund(order: Order): string | undefined {
  const { credit_card, boleto, unpaidBoleto, pix, payment_link, nothing } =
    Localized.strings.orderDetail.orderCancelled.payment_type;
  const { type, creditCard } = order.payment;
  // The bank may know of a payment before the shop does.
  if (!isCharged(order)) return type === PaymentType.mundipagg_boleto ? unpaidBoleto : nothing;
  switch (type) {
    case 'credit_card':
    case PaymentType.creditcard:
    case PaymentType.esmart_creditcard:
      return credit_card;
    case PaymentType.mundipagg_boleto:
      return boleto;
    case PaymentType.pix:
      return pix;
    case PaymentType.payment_link:
      return creditCard ? credit_card : payment_link;
    default:
      return undefined;
  }
}

/** How the money of a cancelled order comes back. The programme decides whether payroll debit is given back. */
export function refundTexts(order: Order, isDebitGivenBack: boolean): RefundText[] {
  if (!order.payment.benviraDebit || !isDebitGivenBack) {
    const text = ordinaryRefund(order);
    return text ? [text] : [];
  }
  const { freightOrDebit, exceeding, secondPayment } = Localized.strings.benvira.orderCancelled;
  if (!isDebitExceeded(order) || !isCharged(order)) return [freightOrDebit];
  return [exceeding, order.payment.billet ? secondPayment.billet : secondPayment.credit];
}
