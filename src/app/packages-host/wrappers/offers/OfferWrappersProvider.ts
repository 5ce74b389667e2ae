import type { DIContainerImpl } from '@zq-bc/ports';
import { withBrandTokens } from '../../navigation/packageScreens';
import { ScreenFactoryFactory } from '../../navigation/ScreenFactoryFactory';
import { StackNavFactory } from '../../navigation/StackNavFactory';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { decorate } from '../decorate';
import { followHost } from './followHost';
import { OfferControllerImpl } from './OfferControllerImpl';
import { OfferRepositoryDecorator } from './OfferRepositoryDecorator';

export class OfferWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    const navigator = container.inject('Navigator');
    container
      .single('OfferController', () => new OfferControllerImpl(navigator))
      .single('OfferScreenFactoryFactory', () =>
        new ScreenFactoryFactory().register('offer', StackNavFactory),
      );
    decorate(container, 'OfferRepository', own => new OfferRepositoryDecorator(own));
    decorate(container, 'OfferHomeController', home => followHost(home, navigator));
    decorate(container, 'OfferHomeScreenComponentFactory', factory => ({
      create: () => withBrandTokens(factory.create()),
    }));
  }
}
