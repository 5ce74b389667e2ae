import type { DIContainerImpl } from '@zq-bc/ports';
import { resetWithCustomer } from '~/app/core/customerState';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { HostSubscriptionCart } from './HostSubscriptionCart';

export class SubscriptionWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('ISubscriptionCartStorage', () => new HostSubscriptionCart());
    resetWithCustomer(() => {
      container.inject('IListSubscriptionProvider')?.setSubscriptions([]);
      container.inject('ISubscriptionDetailsProvider')?.setSubscription(null);
      container.inject('IEditProductsProvider')?.setProducts([]);
    });
  }
}
