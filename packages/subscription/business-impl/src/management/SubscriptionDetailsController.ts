import { LatestOnly } from '@zq-bc/ports';
import type {
  IEditProductsProvider,
  ISubscriptionDetailsController,
  ISubscriptionDetailsProvider,
  ISubscriptionRepository,
  SubscriptionChange,
  SubscriptionDetails,
} from '../../contracts';
import { toResult } from './toResult';

export class SubscriptionDetailsController implements ISubscriptionDetailsController {
  private readonly last = new LatestOnly();

  constructor(
    private readonly details: ISubscriptionDetailsProvider,
    private readonly editing: IEditProductsProvider,
    private readonly repository: ISubscriptionRepository,
  ) {}

  async onPageInit(subscriptionId: number) {
    const isLast = this.last.begin();
    // biome-ignore lint/plugin: the result says that it failed
    const subscription = await this.repository.getSubscriptionById(subscriptionId).catch(() => null);
    if (isLast()) {
      this.details.setSubscription(subscription);
      this.editing.setProducts(subscription?.products ?? []);
    }
    return subscription ? 'SUCCESS' : 'ERROR';
  }

  getSubscription(): SubscriptionDetails | null {
    return this.details.getSubscription();
  }

  update({ subscriptionId, ...data }: SubscriptionChange & { subscriptionId: number }) {
    return toResult(this.repository.update(subscriptionId, data));
  }

  changeRhythm(subscriptionId: number, changes: Pick<SubscriptionChange, 'period' | 'frequency'>) {
    const change = async () => {
      const { period, frequency } = await this.repository.getSubscriptionById(subscriptionId);
      return this.repository.update(subscriptionId, { period, frequency, ...changes });
    };
    return toResult(change());
  }

  async isGone(subscriptionId: number): Promise<boolean> {
    // biome-ignore lint/plugin: then the change's own failure is told
    const subscriptions = await this.repository.getSubscriptions().catch(() => undefined);
    return subscriptions?.every(({ id }) => id !== subscriptionId) ?? false;
  }
}
