import { captureException, isSessionOver, LatestOnly, StateController } from '@zq-bc/ports';
import type {
  BenefitController,
  BenefitListObserver,
  BenefitListState,
  BenefitOnboardingController,
  BenefitsRepository,
  BenefitToggleObserver,
} from '../contracts';

export class BenefitControllerImpl extends StateController<BenefitListState> implements BenefitController {
  private readonly last = new LatestOnly();
  private isSwitching = false;
  private observer?: BenefitListObserver;
  private readonly toggleObservers = new Map<number, BenefitToggleObserver>();

  constructor(
    private readonly benefits: BenefitsRepository,
    private readonly onboarding: BenefitOnboardingController,
  ) {
    super({ hasError: false });
  }

  async getBenefitList(): Promise<boolean> {
    const isLast = this.last.begin();
    try {
      const { cards, activeCard } = await this.benefits.getBenefits();
      const isIntroductionDue = await this.onboarding.redirectToOnboarding(activeCard);
      if (!isLast()) return false;
      if (!isIntroductionDue) this.setState({ cards: cards ?? [], hasError: false });
      this.observer?.onSuccess(cards, isIntroductionDue);
      return isIntroductionDue;
    } catch (error) {
      captureException(error);
      if (isLast()) {
        this.setState({ hasError: true });
        this.observer?.onError('Error BenefitControllerImpl getBenefitList()');
      }
      return false;
    }
  }

  async toggle(clientId: number, isActive: boolean): Promise<boolean | undefined> {
    const isDone = await this.switchCard(clientId, isActive);
    if (isDone !== undefined)
      this.toggleObservers.get(clientId)?.[isDone ? 'onSuccess' : 'onError'](isActive);
    return isDone;
  }

  async switchCard(clientId: number, isActive: boolean): Promise<boolean | undefined> {
    if (this.isSwitching) return undefined;
    this.isSwitching = true;
    this.setState({ switching: clientId });
    try {
      await (isActive ? this.benefits.disable(clientId) : this.benefits.activate(clientId));
      // A list that was asked for before tells the old one.
      this.last.forget();
      const cards = this.getState().cards?.map(card => ({
        ...card,
        cardDefault: !isActive && card.clientId === clientId,
      }));
      this.setState({ cards });
      return true;
    } catch (error) {
      if (isSessionOver(error)) return undefined;
      captureException(error);
      return false;
    } finally {
      this.isSwitching = false;
      this.setState({ switching: undefined });
    }
  }

  startLoading(clientId: number): void {
    this.toggleObservers.get(clientId)?.startLoading();
  }

  /** The first one stays until `unsubscribe`. */
  subscribeHome(observer: BenefitListObserver): void {
    this.observer ??= observer;
  }

  unsubscribe(): void {
    this.observer = undefined;
  }

  subscribeToggle(clientId: number, observer: BenefitToggleObserver): void {
    this.toggleObservers.set(clientId, observer);
  }

  unsubscribeToggle(clientId: number): void {
    this.toggleObservers.delete(clientId);
  }

  protected override beginAnew(): void {
    this.last.forget();
    super.beginAnew();
  }
}
