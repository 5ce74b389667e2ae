import type { Navigator } from '@zq-bc/ports';

export class ExchangeReturnConditionsNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('help/exchange-return-conditions');
  }
}
