/*
 * Opens the global address sheet by adding its route to the navigator's stack.
 */
import type { Navigator } from '@zq-bc/ports';

export class GlobalAddressNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('delivery/global-address-bottom-sheet');
  }
}
