import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { CarrinhoRepositoryImpl } from './CarrinhoRepositoryImpl';
import { CartButtonControllerImpl } from './CartButtonControllerImpl';
import { CartControllerImpl } from './CartControllerImpl';
import { CartNavigationImpl } from './CartNavigationImpl';

export class CarrinhoWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container
      .single('CarrinhoRepository', () => new CarrinhoRepositoryImpl())
      .single('CartButtonController', () => new CartButtonControllerImpl())
      .single('CartController', () => new CartControllerImpl())
      .single('CartNavigation', () => new CartNavigationImpl());
  }
}
