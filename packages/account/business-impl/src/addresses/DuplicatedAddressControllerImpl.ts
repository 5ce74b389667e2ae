import type { Navigator } from '@zq-bc/ports';
import type {
  CallbackNavigationStrategy,
  DuplicatedAddressController,
  ZipCodeAddress,
} from '../../contracts';
import { routes } from '../routes';

export class DuplicatedAddressControllerImpl implements DuplicatedAddressController {
  constructor(
    private readonly navigator: Navigator,
    private readonly strategy: CallbackNavigationStrategy,
  ) {}

  keepExistingAddress(addressId: string): void {
    this.strategy.execute(addressId);
  }

  exitWithoutSaving(): void {
    this.navigator.navigate(routes.addresses);
  }

  continueRegister(address: ZipCodeAddress): void {
    this.navigator.navigate(routes.addressCreation, address);
  }
}
