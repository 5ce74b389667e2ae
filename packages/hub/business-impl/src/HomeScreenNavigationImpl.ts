/*
 * Opens the hub's home screen for callers, who thus needn't know its route name.
 */
import type { Navigator } from '@zq-bc/ports';

export class HomeScreenNavigationImpl {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    this.navigator.navigate('hub/home-screen');
  }
}
