import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { AcceleratorsNavigationImpl } from './AcceleratorsNavigationImpl';
import { BannerNavigationImpl } from './BannerNavigationImpl';
import { EmbeddedNavigationImpl } from './EmbeddedNavigationImpl';

export class LoyaltyWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container
      .single('AcceleratorsNavigation', () => new AcceleratorsNavigationImpl())
      .single('EmbeddedNavigation', () => new EmbeddedNavigationImpl())
      .single('BannerNavigation', () => new BannerNavigationImpl());
  }
}
