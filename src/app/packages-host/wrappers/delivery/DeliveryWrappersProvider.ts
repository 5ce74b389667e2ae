import type { DIContainerImpl } from '@zq-bc/ports';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { DeliveryPlaceImpl } from './DeliveryPlaceImpl';

export class DeliveryWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('DeliveryPlace', () => new DeliveryPlaceImpl());
  }
}
