import type { PaymentType } from '~/app/core/enums';

/** The ways of payment, by the ids under which the back end knows them. */
export const PaymentOptionsId = {
  Boleto: 'mundipagg_boleto',
  CreditCard: 'esmart_creditcard',
  Pix: 'pix',
  QuorCalmitovBenvira: 'quorcalmitov_benvira',
} as const satisfies Record<string, PaymentType>;
