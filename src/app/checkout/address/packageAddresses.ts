import { packageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { toPackage, type Way } from '~/app/core/navigation';
import { isAccountOn } from '~/app/core/remote-config';
import { type Address, UserProvider } from '~/app/core/session';

type Take = (address: Address) => void;

const isInPackage = () => isAccountOn('enable_micro_4x_account_address');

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
  isInPackage()
    ? toPackage('account/address/addresses-selection-screen', 'AddressSelectionNavigation', addresses =>
        addresses.navigate(byId(take), selected ? String(selected.id) : ''),
      )
    : undefined;

/** To its first step of a new one. */
export const toNewAddress = (take: Take): Way =>
  isInPackage()
    ? toPackage('account/address/search-by-zip-code-screen', 'ZipCodeNavigationImpl', addresses =>
        addresses.navigate(byId(take), ''),
      )
    : undefined;
