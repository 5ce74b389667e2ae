import type { Navigator } from '@zq-bc/ports';
import { routes } from '../routes';

export class GlobalAddressNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate(routes.globalAddress);
  }
}
