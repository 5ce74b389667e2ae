import { clock, digitsOf } from '@zq-bc/ports';
import { CREDIT_CARD_ID, type PaymentCard } from '@zq-bc-account/business-impl/contracts';

const names: Record<string, string> = {
  [CREDIT_CARD_ID.VISA]: 'Visa',
  [CREDIT_CARD_ID.MASTERCARD]: 'Mastercard',
  [CREDIT_CARD_ID.DINERS]: 'Diners',
  [CREDIT_CARD_ID.ELO]: 'Elo',
  [CREDIT_CARD_ID.HIPERCARD]: 'Hipercard',
  [CREDIT_CARD_ID.JCB]: 'JCB',
  [CREDIT_CARD_ID.AMEX]: 'American Express',
};

export const brandName = (type: string) => names[type] ?? 'Cartão';

export const titleOf = ({ type, lastNumbers }: Pick<PaymentCard, 'type' | 'lastNumbers'>) =>
  `${brandName(type)} final ${lastNumbers}`;

export const cleanNumber = digitsOf;
export const numberMask = { mask: '9999 9999 9999 9999 999' };
export const expiryMask = { mask: '99/99' };
export const codeMask = { mask: '9999' };
export const isNumber = (text: string) => /^\d{13,19}$/.test(digitsOf(text));

/** Cards are good until the end of their month. */
export function isGoodExpiry(text: string): boolean {
  const [month = 0, year = 0] = text.split('/').map(Number);
  return /^\d\d\/\d\d$/.test(text) && month >= 1 && month <= 12 && new Date(2000 + year, month) > clock.now();
}
