import { captureException } from '@zq-bc/ports';
import type {
  BenefitController,
  BenefitDetailController,
  BenefitDetailObserver,
  BenefitDiscounts,
  BenefitsRepository,
  BenefitToggleObserver,
} from '../contracts';

/** One card: what it saves, and its switch. */
export class BenefitDetailControllerImpl implements BenefitDetailController {
  private observer?: BenefitDetailObserver;
  private toggleObserver?: BenefitToggleObserver;

  constructor(
    private readonly benefits: BenefitsRepository,
    private readonly list: BenefitController,
  ) {}

  async getBenefitDetail(clientId: number, cardNumber: number): Promise<BenefitDiscounts | undefined> {
    const { observer } = this;
    const isAwaited = () => observer === this.observer;
    try {
      const discounts = await this.benefits.getBenefitDetail(clientId, cardNumber);
      if (isAwaited()) observer?.onSuccess(discounts);
      return discounts;
    } catch (error) {
      captureException(error);
      if (isAwaited()) observer?.onError();
      return undefined;
    }
  }

  async toggle(clientId: number, isActive: boolean): Promise<boolean | undefined> {
    const { toggleObserver: observer } = this;
    const isDone = await this.list.switchCard(clientId, isActive);
    if (isDone === undefined) return undefined;
    if (observer === this.toggleObserver) observer?.[isDone ? 'onSuccess' : 'onError'](isActive);
    if (isDone) this.list.startLoading(clientId);
    return isDone;
  }

  subscribe(observer: BenefitDetailObserver): void {
    this.observer = observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }

  subscribeToggle(observer: BenefitToggleObserver): void {
    this.toggleObserver = observer;
  }

  unsubscribeToggle(): void {
    this.toggleObserver = undefined;
  }
}
