import type {
  Flags,
  IEditProductsProvider,
  IListSubscriptionProvider,
  ISubscriptionDetailsProvider,
  Subscription,
  SubscriptionDetails,
  SubscriptionProduct,
} from '../../contracts';
import { SubscriptionFlagKeys } from '../flags';

/** The subscriptions as they were last loaded. Their names follow a change at once. */
export class ListSubscriptionProvider implements IListSubscriptionProvider {
  private subscriptions: readonly Subscription[] = [];
  private names: readonly string[] = [];

  setSubscriptions(subscriptions: readonly Subscription[]): void {
    this.subscriptions = subscriptions;
    this.names = subscriptions.map(({ name }) => name);
  }

  getSubscriptions(): readonly Subscription[] {
    return this.subscriptions;
  }

  getSubscriptionsNames(): readonly string[] {
    return this.names;
  }

  updateSubscriptionNames(oldName: string, newName: string): void {
    this.names = [...this.names.filter(name => name !== oldName), newName];
  }
}

export class SubscriptionDetailsProvider implements ISubscriptionDetailsProvider {
  private subscription: SubscriptionDetails | null = null;

  setSubscription(subscription: SubscriptionDetails | null): void {
    this.subscription = subscription;
  }

  getSubscription(): SubscriptionDetails | null {
    return this.subscription;
  }
}

export class EditProductsProvider implements IEditProductsProvider {
  private products: readonly SubscriptionProduct[] = [];
  private flags: Flags = {
    [SubscriptionFlagKeys.VALUE_TOTAL_SUBSCRIPTION]: false,
    [SubscriptionFlagKeys.SEARCH_EDIT_PRODUCT]: false,
  };

  setProducts(products: readonly SubscriptionProduct[]): void {
    this.products = products;
  }

  getProducts(): readonly SubscriptionProduct[] {
    return this.products;
  }

  setFlags(flags: Flags): void {
    this.flags = flags;
  }

  getFlags(): Flags {
    return this.flags;
  }
}
