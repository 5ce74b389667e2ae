import type { Navigator } from '@zq-bc/ports';

export class HelpScreenNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('help/help-home');
  }
}
