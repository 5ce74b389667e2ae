import type { AddressRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  CancellationFeedback,
  ISubscriptionCancelController,
  ISubscriptionRepository,
} from '../../contracts';
import { toResult } from './toResult';

export class SubscriptionCancelController implements ISubscriptionCancelController {
  private userCity?: string;
  private userState?: string;

  constructor(
    private readonly repository: ISubscriptionRepository,
    private readonly addresses: AddressRepository,
  ) {}

  async onPageInit() {
    try {
      const address = await this.addresses.getDefaultAddress();
      this.userCity = address?.city;
      this.userState = address?.state;
      return 'SUCCESS';
    } catch {
      return 'ERROR';
    }
  }

  getUserCity(): string {
    return this.userCity ?? '';
  }

  getUserState(): string {
    return this.userState ?? '';
  }

  cancel({ subscriptionId, ...feedback }: CancellationFeedback & { subscriptionId: number }) {
    const answer = this.repository.cancel(subscriptionId, feedback).catch(async cause => {
      // It may be the answer alone that got lost.
      const left = await this.repository.getSubscriptions();
      if (left.some(({ id }) => id === subscriptionId)) throw cause;
      return true;
    });
    return toResult(answer);
  }
}
