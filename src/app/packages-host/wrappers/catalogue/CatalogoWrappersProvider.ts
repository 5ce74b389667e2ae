import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { CatalogNavigationControllerImpl } from './CatalogNavigationControllerImpl';

export class CatalogoWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('CatalogNavigationController', () => new CatalogNavigationControllerImpl());
  }
}
