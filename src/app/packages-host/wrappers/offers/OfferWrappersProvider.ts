import type { DIContainerImpl } from '@zq-bc/ports';
import { ScreenFactoryFactory } from '../../navigation/ScreenFactoryFactory';
import { StackNavFactory } from '../../navigation/StackNavFactory';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { OfferControllerImpl } from './OfferControllerImpl';

export class OfferWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const navigator = container.inject('Navigator');
    container
      .single('OfferController', () => new OfferControllerImpl(navigator))
      .single('OfferScreenFactoryFactory', () =>
        new ScreenFactoryFactory().register('offer', StackNavFactory),
      );
  }
}
