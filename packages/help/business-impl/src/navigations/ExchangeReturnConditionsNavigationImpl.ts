import type { Navigator } from '@zq-bc/ports';
import { routes } from '../routes';

export class ExchangeReturnConditionsNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate(routes.exchangeReturnConditions);
  }
}
