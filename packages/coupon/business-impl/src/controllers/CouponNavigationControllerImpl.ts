import type { CouponNavigationController, NavigationCallback } from '../../contracts';

export class CouponNavigationControllerImpl implements CouponNavigationController {
  reducer: NavigationCallback = () => {};

  navigationCallback(callback: NavigationCallback): void {
    this.reducer = callback;
  }
}
