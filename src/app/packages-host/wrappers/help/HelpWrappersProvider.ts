import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { ChatNavigationImpl } from './ChatNavigationImpl';

export class HelpWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('ChatNavigation', () => new ChatNavigationImpl());
  }
}
