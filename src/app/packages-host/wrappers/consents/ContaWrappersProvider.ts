import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { LgpdConsentsRepositoryImpl } from './LgpdConsentsRepositoryImpl';

export class ContaWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('LgpdConsentsRepository', () => {
      return new LgpdConsentsRepositoryImpl(container.inject('UserRepository'));
    });
  }
}
