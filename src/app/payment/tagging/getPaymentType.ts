const names: Record<string, string> = {
  creditcard: 'Cartão de Crédito',
  esmart_creditcard: 'Cartão de Crédito',
  mundipagg_boleto: 'Boleto Bancário',
  payment_link: 'Link de Pagamento',
  pix: 'Pix',
  empty: 'empty',
};

/** How purchase events call a way of payment. */
export const getPaymentType = (paymentOptionId: string): string | null => names[paymentOptionId] ?? null;
