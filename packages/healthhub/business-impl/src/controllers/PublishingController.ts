import { type DIContainerImpl, LatestOnly, StateController } from '@zq-bc/ports';
import { orSorry } from './orSorry';

/** Base of the controllers that publish what they are asked for, beside giving it to who asks. */
export abstract class PublishingController<State extends object> extends StateController<State> {
  private readonly questions = new Map<string, LatestOnly>();

  constructor(
    protected readonly container: DIContainerImpl,
    first: State,
  ) {
    super(first);
  }

  /** Of what is asked again under the same name only the last answer is published, to those who asked. */
  protected async publish<Data>(
    name: string,
    asked: Promise<Data>,
    toState: (data: Data) => Partial<State>,
  ): Promise<Data> {
    const question = this.questions.get(name) ?? new LatestOnly();
    this.questions.set(name, question);
    const isLast = question.begin();
    const isAsked = this.watchAskers();
    const isWanted = () => isLast() && isAsked();
    this.tell(true);
    try {
      const data = await orSorry(asked);
      if (isWanted()) this.tell(false, toState(data));
      return data;
    } catch (failure) {
      if (isWanted()) this.tell(false, {}, (failure as Error).message);
      throw failure;
    }
  }

  protected tell(loading: boolean, change: Partial<State> = {}, errorMessage = ''): void {
    const told = { successMessage: '', ...change, loading: this.toLoading(loading), errorMessage };
    this.setState(told as unknown as Partial<State>);
  }

  /** Some tell it in words. */
  protected toLoading(isLoading: boolean): boolean | string {
    return isLoading;
  }

  protected sendEvent(name: string, screenName: string, event: AnalyticsEvent): void {
    const { category, action = 'clicou', label } = event;
    const params = { screenName, eventCategory: category, eventAction: action, eventLabel: label };
    void this.container.inject('Analytics').logEvent(name, params);
  }

  protected normalize(text = ''): string {
    return this.container.inject('Normalizer').analytics(text);
  }
}

export interface AnalyticsEvent {
  category: string;
  action?: 'clicou' | 'selecionou';
  label: string;
}
