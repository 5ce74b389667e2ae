import type { DIContainerImpl } from '@zq-bc/ports';
import { resetWithCustomer } from '~/app/core/customerState';
import { onOtherCustomer } from '~/app/core/session';
import { AbstractModuleWrappersProvider } from '../AbstractModuleWrappersProvider';
import { HostSubscriptionCart } from './HostSubscriptionCart';

export class SubscriptionWrappersProvider extends AbstractModuleWrappersProvider {
  provideDependencies(container: DIContainerImpl): void {
    container.single('ISubscriptionCartStorage', () => new HostSubscriptionCart());
    const forget = () => {
      container.inject('IListSubscriptionProvider')?.setSubscriptions([]);
      container.inject('ISubscriptionDetailsProvider')?.setSubscription(null);
      container.inject('IEditProductsProvider')?.setProducts([]);
    };
    // What is being changed waits for its customer when only the session has ended.
    resetWithCustomer(hasExpired => !hasExpired && forget());
    onOtherCustomer(forget);
  }
}
