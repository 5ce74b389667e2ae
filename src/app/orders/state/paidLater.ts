import type { PaymentType } from '~/app/core/enums';

/** What is still to be paid when the customer leaves the checkout. */
const isPaidLater: Record<PaymentType, boolean> = {
  creditcard: false,
  esmart_creditcard: false,
  mundipagg_boleto: true,
  pix: true,
  payment_link: true,
  quorcalmitov_benvira: false,
  empty: false,
};

export const paidLater: readonly string[] = Object.entries(isPaidLater).flatMap(([type, isLater]) =>
  isLater ? type : [],
);
