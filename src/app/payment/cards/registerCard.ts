import { cleanCreditCard } from '~/app/core/format';
import { mutate, queryLoosely } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { showError } from '../showError';
import { getCardToken, type TypedCard } from './getCardToken';
import { lastDigitsOf, type SavedCreditCard } from './SavedCreditCard';

const listCards = async (): Promise<readonly SavedCreditCard[]> =>
  (await queryLoosely('list-credit-cards', undefined, { fetchPolicy: 'no-cache' }))?.creditCards ?? [];

/** Saves a card for later purchases. False when it isn't saved, which the customer has then been told. */
export async function registerCard(card: TypedCard, isDefault: boolean): Promise<boolean> {
  const known = await listCards();
  const lastDigits = lastDigitsOf(cleanCreditCard(card.cardNumber));
  const isThis = ({ type, lastNumbers }: SavedCreditCard) =>
    type === card.type && lastDigitsOf(lastNumbers) === lastDigits;
  if (known.some(isThis)) {
    showError(Localized.strings.creditCardCreate.alreadyExists);
    return false;
  }
  const answer = await getCardToken(card);
  if ('refusal' in answer && answer.refusal === 'data') {
    showError(Localized.strings.form.creditCard.expiration.externalError.message);
    return false;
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
  if (!isCreated) return false;

  const added = (await listCards()).find(isThis);
  if (added && isDefault && !added.isDefault) {
    const variables = { creditCardIdString: added.idString };
    await mutate('change-default-credit-card', variables, { whenLost: 'repeat' });
  }
  return true;
}
