import type { Navigator } from '@zq-bc/ports';
import type { CallbackNavigationStrategy } from '../../contracts';
import { ChoiceStrategyImpl } from '../ChoiceStrategyImpl';

export class CallbackNavigationStrategyImpl
  extends ChoiceStrategyImpl<string>
  implements CallbackNavigationStrategy
{
  constructor(navigation: Navigator) {
    super(navigation, 'account/address/addresses-screen');
  }

  override execute(addressId = ''): void {
    super.execute(addressId);
  }

  /** The way back from the address book doesn't lead into the finished form. */
  override defaultNavigation(): void {
    this.navigation.removeFromStack([
      'account/address/search-by-zip-code-screen',
      'account/address/duplicated-address-screen',
      'account/address/address-creation-screen',
    ]);
    super.defaultNavigation();
  }
}
