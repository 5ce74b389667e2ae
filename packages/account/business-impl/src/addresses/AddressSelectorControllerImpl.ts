import type { Navigator } from '@zq-bc/ports';
import type {
  AddressRepository,
  AddressSelectorController,
  CallbackNavigationStrategy,
} from '../../contracts';
import { AddressListController } from './AddressListController';

export class AddressSelectorControllerImpl
  extends AddressListController
  implements AddressSelectorController
{
  constructor(
    addresses: AddressRepository,
    navigator: Navigator,
    private readonly strategy: CallbackNavigationStrategy,
  ) {
    super(addresses, navigator);
  }

  selectAddress(addressId: string): void {
    this.strategy.execute(addressId);
  }
}
