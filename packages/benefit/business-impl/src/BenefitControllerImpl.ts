import type {
  BenefitController,
  BenefitListState,
  BenefitOnboardingController,
  BenefitsRepository,
} from '../contracts';

const nothingYet: BenefitListState = { hasError: false };

export class BenefitControllerImpl implements BenefitController {
  private state = nothingYet;
  private readonly listeners = new Set<() => void>();
  /** The last question for the cards; what an earlier one brings doesn't count. */
  private question = {};

  constructor(
    private readonly benefits: BenefitsRepository,
    private readonly onboarding: BenefitOnboardingController,
  ) {}

  getState = (): BenefitListState => this.state;

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  async getBenefitList(): Promise<boolean> {
    const question = {};
    this.question = question;
    try {
      const { cards, activeCard } = await this.benefits.getBenefits();
      const isIntroductionDue = await this.onboarding.redirectToOnboarding(activeCard);
      if (question !== this.question) return false;
      if (!isIntroductionDue) this.setState({ cards, hasError: false });
      return isIntroductionDue;
    } catch {
      if (question === this.question) this.setState({ hasError: true });
      return false;
    }
  }

  async toggle(clientId: number, isActive: boolean): Promise<boolean | undefined> {
    if (this.state.switching !== undefined) return undefined;
    this.setState({ switching: clientId });
    try {
      await (isActive ? this.benefits.disable(clientId) : this.benefits.activate(clientId));
      // A list that was asked for before tells the old one.
      this.question = {};
      const cards = this.state.cards?.map(card => ({
        ...card,
        cardDefault: !isActive && card.clientId === clientId,
      }));
      this.setState({ cards });
      return true;
    } catch {
      return false;
    } finally {
      this.setState({ switching: undefined });
    }
  }

  forget(): void {
    this.question = {};
    this.setState({ cards: undefined, hasError: false });
  }

  private setState(change: Partial<BenefitListState>): void {
    this.state = { ...this.state, ...change };
    for (const listener of [...this.listeners]) listener();
  }
}
