import { isSameCard } from '@zq-bc-account/business-impl/contracts';
import { cleanCreditCard } from '~/app/core/format';
import { mutate, query } from '~/app/core/graphql';
import { FlashMessageDuration } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { showPaymentError } from '../showPaymentError';
import { getCardToken, type TypedCard } from './getCardToken';
import type { SavedCreditCard } from './SavedCreditCard';

const listCards = (isQuiet = false) =>
  query('list-credit-cards', undefined, { fetchPolicy: 'no-cache', isQuiet });

/** Gives whether the card is the main one by now. */
async function makeDefault(isThis: (card: SavedCreditCard) => boolean): Promise<boolean> {
  const cards = await listCards(true);
  const added = cards.error ? undefined : cards.data.creditCards.find(isThis);
  if (!added || added.isDefault) return Boolean(added);
  const variables = { creditCardIdString: added.idString };
  const answer = await mutate('change-default-credit-card', variables, { isQuiet: true, whenLost: 'repeat' });
  return Boolean(answer);
}

/** The form may not know it yet when the customer is quick. */
async function findBrand(creditCardNumber: string): Promise<string | null | undefined> {
  const answer = await query('credit-card-type', { creditCardNumber }, { fetchPolicy: 'no-cache' });
  return answer.error ? undefined : answer.data.creditCardType;
}

/**
 * Saves a card for later purchases, as the main one if it `isDefault`. Gives what was achieved; nothing when it isn't
 * saved, which the customer has then been told.
 */
export async function registerCard(
  card: TypedCard,
  isDefault: boolean,
): Promise<'saved' | 'notDefault' | undefined> {
  const digits = cleanCreditCard(card.cardNumber);
  const [known, brand] = await Promise.all([listCards(), card.type ?? findBrand(digits)]);
  // Who can't compare may save the same card twice.
  if (known.error || brand === undefined) return undefined;
  const isThis = (saved: SavedCreditCard) => isSameCard(saved, { cardNumber: digits, type: brand });
  if (known.data.creditCards.some(isThis)) {
    showPaymentError(Localized.strings.creditCardCreate.alreadyExists, FlashMessageDuration.Long);
    return undefined;
  }
  const answer = await getCardToken(card);
  if ('refusal' in answer && answer.refusal === 'data') {
    showPaymentError(Localized.strings.form.creditCard.expiration.externalError.message);
    return undefined;
  }
  // Without a token the back end refuses, in its own words.
  const creditCard = { cardToken: 'token' in answer ? answer.token : undefined };
  const isCreated = await mutate(
    'create-credit-card',
    { creditCard },
    {
      whenLost: async ask =>
        (await ask('list-credit-cards')).creditCards.some(isThis) ? { createCreditCard: true } : undefined,
    },
  );
  if (!isCreated) return undefined;
  return !isDefault || (await makeDefault(isThis)) ? 'saved' : 'notDefault';
}
