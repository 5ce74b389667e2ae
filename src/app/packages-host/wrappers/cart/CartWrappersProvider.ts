import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { CartMedicationRepositoryImpl } from './CartMedicationRepositoryImpl';
import { CartRepositoryImpl } from './CartRepositoryImpl';

export class CartWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container
      .single(
        'CartMedicationRepository',
        () => new CartMedicationRepositoryImpl(container.inject('CartRepository')),
      )
      .single('CartRepository', () => new CartRepositoryImpl());
  }
}
