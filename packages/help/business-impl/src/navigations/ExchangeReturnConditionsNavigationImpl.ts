import type { Navigator } from '@zq-bc/ports';

export class ExchangeReturnConditionsNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate('help/exchange-return-conditions');
  }
}
