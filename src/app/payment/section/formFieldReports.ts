/** What the payment section tells the page around it of the customer's changes. A card's number is never told. */
interface PaymentReports {
  'PaymentSection.selectedPaymentOptionId': string;
  'CreditCardSelection.newCewditCardTapped': true;
  'CreditCardSelection.ownerName': string;
  'CreditCardSelection.expirationMonth': string;
  'CreditCardSelection.expirationYear': string;
  'CreditCardSelection.cvv': string;
  /** The ticked boxes, of which there is one. */
  'CreditCardSelection.saveCreditCard': string[];
  'CreditCardSelection.selectedInstallmentId': string;
}

/** Hears one change at a time; nothing when another card is to be typed. */
export type OnPaymentField = (change?: Partial<PaymentReports>) => void;
