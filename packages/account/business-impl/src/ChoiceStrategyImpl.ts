import type { Navigator } from '@zq-bc/ports';
import type { ChoiceStrategy } from '../contracts';

type ListRoute = 'account/address/addresses-screen' | 'account/card/payment-cards-screen';

/** Serves one completed choice of whoever asked for it. Any other ends on the list at `route`. */
export class ChoiceStrategyImpl<Choice> implements ChoiceStrategy<Choice> {
  private callback?: (choice: Choice) => void;

  constructor(
    protected readonly navigation: Navigator,
    private readonly route: ListRoute,
  ) {}

  add(callback: (choice: Choice) => void): void {
    this.callback = callback;
  }

  execute(choice: Choice): void {
    const { callback } = this;
    // Forgotten first: the callback may ask for another choice.
    this.reset();
    if (callback) callback(choice);
    else this.defaultNavigation();
  }

  reset(): void {
    this.callback = undefined;
  }

  isCustom(): boolean {
    return this.callback !== undefined;
  }

  defaultNavigation(): void {
    this.navigation.navigate(this.route);
  }
}
