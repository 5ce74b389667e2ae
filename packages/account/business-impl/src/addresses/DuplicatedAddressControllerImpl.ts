import type { Navigator } from '@zq-bc/ports';
import type {
  CallbackNavigationStrategy,
  DuplicatedAddressController,
  ZipCodeAddress,
} from '../../contracts';

import { formScreens } from './CallbackNavigationStrategyImpl';

export class DuplicatedAddressControllerImpl implements DuplicatedAddressController {
  constructor(
    private readonly navigator: Navigator,
    private readonly strategy: CallbackNavigationStrategy,
  ) {}

  keepExistingAddress(addressId: string): void {
    this.strategy.execute(addressId);
  }

  exitWithoutSaving(): void {
    this.navigator.endFlow(this.navigator.topKey(), formScreens, 'account/address/addresses-screen');
  }

  continueRegister(address: ZipCodeAddress): void {
    this.navigator.navigate('account/address/address-creation-screen', address);
  }
}
