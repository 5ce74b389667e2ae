import type {
  IListSubscriptionProvider,
  ISubscriptionPersonalizationController,
  ISubscriptionRepository,
} from '../../contracts';
import { toResult } from './toResult';

export class SubscriptionPersonalizationController implements ISubscriptionPersonalizationController {
  private minimumLength = 2;
  private name = '';

  constructor(
    private readonly list: IListSubscriptionProvider,
    private readonly repository: ISubscriptionRepository,
  ) {}

  setName(name: string): void {
    this.name = name;
  }

  setMinimumLength(length: number): void {
    this.minimumLength = length;
  }

  async save(subscriptionId: number, subscriptionName: string) {
    const result = await toResult(this.repository.update(subscriptionId, { subscriptionName }));
    if (result === 'SUCCESS') this.list.updateSubscriptionNames(this.name, subscriptionName);
    return result;
  }

  isMinimumLength(text = ''): boolean {
    return !text || text.length < this.minimumLength;
  }

  sameName(text: string): boolean {
    return text === this.name;
  }

  nameAlreadyExists(text: string): boolean {
    return !this.sameName(text) && this.list.getSubscriptionsNames().includes(text);
  }

  validateName(text: string): boolean {
    return !this.nameAlreadyExists(text) && !this.isMinimumLength(text) && !this.sameName(text);
  }
}
