import { PaymentType } from '~/app/core/enums';

/** What is still to be paid when the customer leaves the checkout. */
export const paidLater: readonly string[] = [
  PaymentType.pix,
  PaymentType.mundipagg_boleto,
  PaymentType.payment_link,
];
