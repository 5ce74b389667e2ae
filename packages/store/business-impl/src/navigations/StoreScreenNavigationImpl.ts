/*
 * Opens the store list by adding its screen to the stack.
 */
import type { Navigator } from '@zq-bc/ports';

export class StoreScreenNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('store/store-screen');
  }
}
