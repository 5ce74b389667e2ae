import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { StoreActionsImpl } from './StoreActionsImpl';

export class StoreWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('StoreActions', () => new StoreActionsImpl());
  }
}
