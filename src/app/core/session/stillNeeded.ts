import { findPackageService, isLost, NoConnectionError, StillNeededError } from '@zq-bc/ports';
import { dataOf, query } from '../graphql';
import { Localized } from '../texts';

const fresh = { fetchPolicy: 'no-cache' } as const;

/** The card that the club charges; none for whoever isn't a member or has cancelled. */
async function findClubCard(): Promise<string | null | undefined> {
  const club = await findPackageService('OnboardingPrimeController');
  try {
    const plan = await club?.getUserPlanInfo();
    return plan?.showCancellation ? plan.data?.cartToken : undefined;
  } catch (failure) {
    if (isLost(failure) || failure instanceof NoConnectionError) throw failure;
    return undefined;
  }
}

/**
 * Whoever removes an address or a card asks here first. Fails with a `StillNeededError` when something of the customer's
 * goes on with it, and with another one when nobody could be asked.
 */
export async function checkAddressIsFree(id: string): Promise<void> {
  const { addresses } = dataOf(await query('address', undefined, fresh));
  const address = addresses?.find(other => String(other.id) === id);
  if (!address?.isInActiveSubscription) return;
  const { title, usedInMany, subtitle } = Localized.strings.addressList.subscriptionAddress;
  const names = address.subscriptions.map(({ name }) => name);
  // A short message has no room for many names.
  const told = names.length > 1 ? usedInMany(names.length) : `${title} ${names.join()}.`;
  throw new StillNeededError('subscription', `${told} ${subtitle}`);
}

export async function checkCardIsFree(id: string): Promise<void> {
  const { creditCards } = dataOf(await query('list-credit-cards', undefined, fresh));
  const card = creditCards.find(({ idString }) => idString === id);
  const isClubs = async () => card?.gatewayId && card.gatewayId === (await findClubCard());
  const neededBy = card?.isInActiveSubscription ? 'subscription' : (await isClubs()) && 'club';
  if (!neededBy) return;
  const { title, subtitle } = Localized.strings.neededCard[neededBy];
  throw new StillNeededError(neededBy, `${title}. ${subtitle}`);
}
