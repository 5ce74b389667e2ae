import type { Navigator } from '@zq-bc/ports';
import type { CallbackNavigationStrategy } from '../../contracts';
import { ChoiceStrategyImpl } from '../ChoiceStrategyImpl';

/** The steps to a new address. */
export const formScreens = [
  'account/address/search-by-zip-code-screen',
  'account/address/duplicated-address-screen',
  'account/address/address-creation-screen',
] as const;

export class CallbackNavigationStrategyImpl
  extends ChoiceStrategyImpl<string>
  implements CallbackNavigationStrategy
{
  constructor(navigation: Navigator) {
    super(navigation, 'account/address/addresses-screen');
  }

  override execute(addressId = '', screen?: string): void {
    super.execute(addressId, screen);
  }

  override defaultNavigation(screen = this.navigation.topKey()): void {
    this.navigation.endFlow(screen, formScreens, 'account/address/addresses-screen');
  }
}
