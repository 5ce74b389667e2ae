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
}
