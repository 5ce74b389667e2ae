import type { Navigator } from '@zq-bc/ports';
import { routes } from '../routes';

export class StoreScreenNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate(routes.stores);
  }
}
