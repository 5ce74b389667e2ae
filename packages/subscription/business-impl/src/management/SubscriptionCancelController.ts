import { captureException, type FeatureFlag } from '@zq-bc/ports';
import type { AddressRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  CancellationFeedback,
  ISubscriptionCancelController,
  ISubscriptionRepository,
} from '../../contracts';
import { SubscriptionFlagKeys } from '../flags';
import { toResult } from './toResult';

export class SubscriptionCancelController implements ISubscriptionCancelController {
  private userCity?: string;
  private userState?: string;

  constructor(
    private readonly repository: ISubscriptionRepository,
    private readonly addresses: AddressRepository,
    private readonly featureFlag: FeatureFlag,
  ) {}

  async onPageInit() {
    try {
      const address = await this.addresses.getDefaultAddress();
      this.userCity = address?.city;
      this.userState = address?.state;
      return 'SUCCESS';
    } catch (error) {
      captureException(error);
      return 'ERROR';
    }
  }

  getUserCity(): string {
    return this.userCity ?? '';
  }

  getUserState(): string {
    return this.userState ?? '';
  }

  cancel({ subscriptionId, ...opinion }: CancellationFeedback & { subscriptionId: number }) {
    const feedback = this.featureFlag.get(SubscriptionFlagKeys.NSS_CANCEL).asBoolean ? opinion : undefined;
    return toResult(this.repository.cancel(subscriptionId, feedback));
  }
}
