import type { Navigator } from '@zq-bc/ports';
import type { CallbackNavigationStrategy } from '../../contracts';
import { ChoiceStrategyImpl } from '../ChoiceStrategyImpl';
import { routes } from '../routes';

export class CallbackNavigationStrategyImpl
  extends ChoiceStrategyImpl<string>
  implements CallbackNavigationStrategy
{
  constructor(navigation: Navigator) {
    super(navigation, routes.addresses);
  }

  override execute(addressId = ''): void {
    super.execute(addressId);
  }

  /** The way back from the address book doesn't lead into the finished form. */
  override defaultNavigation(): void {
    this.navigation.removeFromStack([routes.zipCodeSearch, routes.duplicatedAddress, routes.addressCreation]);
    super.defaultNavigation();
  }
}
