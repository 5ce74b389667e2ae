import { cleanCreditCard } from '~/app/core/format';
import { mutate, query, type RequestFailure } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { showError } from '../showError';
import { getCardToken, type TypedCard } from './getCardToken';
import { lastDigitsOf, type SavedCreditCard } from './SavedCreditCard';

const listCards = async (): Promise<readonly SavedCreditCard[]> =>
  (await query('list-credit-cards', undefined, { fetchPolicy: 'no-cache' }))?.creditCards ?? [];

/** Saves a card for later purchases. False when it isn't saved, which the customer has then been told. */
export async function registerCard(card: TypedCard, isDefault: boolean): Promise<boolean> {
  const known = await listCards();
  const lastDigits = lastDigitsOf(cleanCreditCard(card.cardNumber));
  if (known.some(({ type, lastNumbers }) => type === card.type && lastDigitsOf(lastNumbers) === lastDigits)) {
    showError(Localized.strings.creditCardCreate.alreadyExists);
    return false;
  }
  const answer = await getCardToken(card);
  if ('refusal' in answer && answer.refusal === 'data') {
    showError(Localized.strings.form.creditCard.expiration.externalError.message);
    return false;
  }
  let failure: RequestFailure | undefined;
  const onError = (error: RequestFailure) => {
    failure = error;
  };
  // Without a token the back end refuses, in its own words.
  const creditCard = { cardToken: 'token' in answer ? answer.token : undefined };
  const isCreated = await mutate('create-credit-card', { creditCard }, { onError });
  if (!isCreated && !failure?.isLost) return false;

  const added = (await listCards()).find(({ idString }) => !known.some(other => other.idString === idString));
  if (added && isDefault && !added.isDefault) {
    await mutate('change-default-credit-card', { creditCardIdString: added.idString });
  }
  return Boolean(isCreated || added);
}
