import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { AccountNavigationImpl } from './AccountNavigationImpl';
import { PrimeControllerImpl } from './PrimeControllerImpl';

export class PrimeWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container
      .single('PrimeController', () => new PrimeControllerImpl())
      .single('AccountNavigation', () => {
        const club = container.inject('OnboardingPrimeController');
        return new AccountNavigationImpl(club, container.inject('PaymentCardSelectionNavigation'));
      });
  }
}
