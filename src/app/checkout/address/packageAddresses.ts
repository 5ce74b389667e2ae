import { packageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { toAddressCreation, toAddressSelection, type Way } from '~/app/core/navigation';
import { type Address, UserProvider } from '~/app/core/session';

type Take = (address: Address) => void;

/** The account package tells the address by its id, and leaves its first screen open. */
const byId = (take: Take) => async (id: string) => {
  packageService('Navigator')?.goBack();
  const answer = await Container.get(UserProvider).getAddresses();
  // The customer has been told, and can choose again.
  if (answer.error) return;
  const address = answer.data.addresses?.find(other => String(other.id) === id);
  if (address) take(address);
};

/** To the account package's choice of an address, while it has that task. */
export const toAddressChoice = (take: Take, selected?: Address): Way =>
  toAddressSelection(byId(take), selected && String(selected.id));

/** To its first step of a new one. */
export const toNewAddress = (take: Take): Way => toAddressCreation(byId(take));
