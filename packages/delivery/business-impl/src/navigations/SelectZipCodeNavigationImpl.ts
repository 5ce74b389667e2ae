import type { Navigator } from '@zq-bc/ports';
import { routes } from '../routes';

export class SelectZipCodeNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate(routes.selectZipCode);
  }
}
