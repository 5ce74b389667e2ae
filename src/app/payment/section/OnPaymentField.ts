import type { CardReports } from '../cards/CreditCardFields';

type OfCard = { [Field in keyof CardReports as `CreditCardSelection.${Field}`]: CardReports[Field] };

/** What the payment section tells the page around it of the customer's changes. A card's number is never told. */
interface PaymentReports extends OfCard {
  'PaymentSection.selectedPaymentOptionId': string;
  'CreditCardSelection.newCewditCardTapped': true;
  'CreditCardSelection.selectedInstallmentId': string;
}

/** Hears one change at a time; nothing when another card is to be typed. */
export type OnPaymentField = (change?: Partial<PaymentReports>) => void;
