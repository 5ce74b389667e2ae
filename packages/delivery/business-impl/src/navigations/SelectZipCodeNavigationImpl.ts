/*
 * Opens the sheet that consults freight for a postal code by adding its route to the navigator's
 * stack.
 */
import type { Navigator } from '@zq-bc/ports';

export class SelectZipCodeNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.addToStack('delivery/select-zipcode-bottom-sheet');
  }
}
