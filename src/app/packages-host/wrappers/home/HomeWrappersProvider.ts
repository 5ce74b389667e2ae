import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { HomeControllerImpl } from './HomeControllerImpl';
import { MoreMenuNavigationImpl } from './MoreMenuNavigationImpl';

export class HomeWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container
      .single('HomeController', () => new HomeControllerImpl())
      .single('MoreMenuNavigation', () => new MoreMenuNavigationImpl());
  }
}
