import { captureException } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type {
  IListSubscriptionController,
  IListSubscriptionProvider,
  ISubscriptionRepository,
  ResultCode,
  Subscription,
} from '../../contracts';

export class ListSubscriptionController implements IListSubscriptionController {
  private userName = '';

  constructor(
    private readonly list: IListSubscriptionProvider,
    private readonly repository: ISubscriptionRepository,
    private readonly users: UserRepository,
  ) {}

  async onPageInit(): Promise<ResultCode> {
    try {
      const [subscriptions, { name }] = await Promise.all([
        this.repository.getSubscriptions(),
        this.users.getCurrentUser(),
      ]);
      this.list.setSubscriptions(subscriptions);
      this.userName = name;
      return subscriptions.length ? 'SUCCESS' : 'EMPTY_LIST';
    } catch (error) {
      captureException(error);
      return 'ERROR';
    }
  }

  getSubscriptions(): readonly Subscription[] {
    return this.list.getSubscriptions();
  }

  getUserName(): string {
    return this.userName?.split(' ')[0] ?? '';
  }
}
