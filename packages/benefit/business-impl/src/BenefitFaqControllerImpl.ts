import type { BenefitFaqController, BenefitFaqItem, BenefitFaqObserver } from '../contracts';

export class BenefitFaqControllerImpl implements BenefitFaqController {
  private observer?: BenefitFaqObserver;

  constructor(private readonly repository: { getFaqList(): readonly BenefitFaqItem[] }) {}

  getBenefitFaq(): readonly BenefitFaqItem[] {
    const items = this.repository.getFaqList();
    this.observer?.onSuccess(items);
    return items;
  }

  subscribe(observer: BenefitFaqObserver): void {
    this.observer = observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }
}
