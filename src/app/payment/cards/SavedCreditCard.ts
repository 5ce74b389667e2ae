import { CreditCardFlag } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { SavedCreditCardFragment } from '~/app/data/graphql/operations.generated';

/** A card that the customer has saved. Of its number only the end is known. */
export type SavedCreditCard = SavedCreditCardFragment;

const brandNames: Record<string, string> = {
  [CreditCardFlag.Amex]: 'Amex',
  [CreditCardFlag.Diners]: 'Diners',
  [CreditCardFlag.Elo]: 'Elo',
  [CreditCardFlag.Hipercard]: 'Hipercard',
  [CreditCardFlag.Mastercard]: 'Mastercard',
  [CreditCardFlag.Visa]: 'Visa',
};

/** "Visa final 1234" */
export const cardLabel = ({ type, lastNumbers }: Pick<SavedCreditCard, 'type' | 'lastNumbers'>) =>
  Localized.strings.creditCardList.card(brandNames[type], lastNumbers.slice(-4));
