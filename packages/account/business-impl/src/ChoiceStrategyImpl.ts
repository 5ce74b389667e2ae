import type { Navigator } from '@zq-bc/ports';
import type { ChoiceStrategy } from '../contracts';

type ListRoute = 'account/address/addresses-screen' | 'account/card/payment-cards-screen';

/** Serves one completed choice of whoever asked for it. Any other ends on the list at `route`. */
export class ChoiceStrategyImpl<Choice> implements ChoiceStrategy<Choice> {
  private callback?: (choice: Choice, screen?: string) => void;

  constructor(
    protected readonly navigation: Navigator,
    private readonly route: ListRoute,
  ) {}

  add(callback: (choice: Choice, screen?: string) => void): void {
    this.callback = callback;
  }

  execute(choice: Choice, screen = this.navigation.topKey()): void {
    if (!this.navigation.isOpen(screen)) return;
    const { callback } = this;
    // Forgotten first: the callback may ask for another choice.
    this.reset();
    if (callback) callback(choice, screen);
    else this.defaultNavigation(screen);
  }

  reset(): void {
    this.callback = undefined;
  }

  isCustom(): boolean {
    return this.callback !== undefined;
  }

  defaultNavigation(_screen?: string): void {
    this.navigation.navigate(this.route);
  }
}
