import { isForProduct } from '@zq-bc-coupon/business-impl/contracts';
import { Container } from '~/app/core/container';
import { RequestFailure } from '~/app/core/graphql';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { type Coupon, CouponProvider } from './CouponProvider';
import { type CouponPlace, couponEvents } from './couponEvents';

/** What a coupon's button does. */
export class CouponUseCase {
  /** `closePage` closes the page that the coupon stands on. */
  constructor(private readonly closePage?: () => void) {}

  /** Activates a coupon, and tells whether that worked; one in force leads to what it can be used for. */
  async handleCoupon(coupon: Coupon, place: CouponPlace): Promise<boolean> {
    if (!coupon.isActivated) return this.activateCoupon(coupon, place);
    const skuString = isForProduct(coupon) ? coupon.itemLevel?.cdProduto : undefined;
    if (skuString) this.goToProductPage(skuString);
    else this.goToHomePage();
    return false;
  }

  addCouponEvent = couponEvents.added;
  moreMenuEvent = couponEvents.openedFromMenu;

  private async activateCoupon(coupon: Coupon, place: CouponPlace): Promise<boolean> {
    const session = Container.get(UserProvider);
    const customer = session.getCustomerId();
    const activation = Container.get(CouponProvider).activateCoupon(coupon);
    let failure: unknown;
    const isDone = await activation.then(
      () => true,
      error => {
        failure = error;
        return false;
      },
    );
    // Whoever uses the app now didn't ask for it.
    if (customer !== session.getCustomerId()) return false;
    if (isDone) {
      couponEvents.activated(coupon, place);
    } else if (!(failure instanceof RequestFailure && failure.isForNobody)) {
      const message = Localized.strings.zivo.feedbackCoupon.errorActivated;
      showError(message);
    }
    return isDone;
  }

  private goToHomePage(): void {
    couponEvents.productsSearched();
    Navigation.navigate('NewHomePage');
  }

  private goToProductPage(skuString: string): void {
    couponEvents.productSearched();
    this.closePage?.();
    Navigation.showModal('ProductDetailPage', { skuString });
  }
}
