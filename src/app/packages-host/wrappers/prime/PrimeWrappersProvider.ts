import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { AccountNavigationImpl } from './AccountNavigationImpl';
import { PrimeControllerImpl } from './PrimeControllerImpl';
import { PrimeRepositoryDecorator } from './PrimeRepositoryDecorator';

export class PrimeWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const club = container.get('PrimeRepository');
    if (club) container.single('PrimeRepository', () => new PrimeRepositoryDecorator(club.create()));
    container
      .single('PrimeController', () => new PrimeControllerImpl())
      .single('AccountNavigation', () => {
        return new AccountNavigationImpl(
          container.inject('OnboardingPrimeController'),
          container.inject('PaymentCardSelectionNavigation'),
          container.inject('CallbackNavigationStrategyPaymentCard'),
        );
      });
  }
}
