import { sellerIsZQ } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { brandName, sumReais } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { APP_THEME } from '~/app/core/theme';
import { ZivoProvider } from '~/app/offers';
import type { CartProduct } from './CartProduct';

/** Tells the customer when a change of the cart costs it the brand's own coupon, once for every fall. */
export class OwnCouponWatch {
  private showMessageCouponRemove = true;

  /** `cds` is the coupon's code. */
  showMessageNRP(cds: string, products: readonly CartProduct[]): void {
    const { activatedZivo } = Container.get(ZivoProvider).state;
    const minimum = activatedZivo.find(offer => offer.cds === cds)?.savingPriceV2?.minPrice;
    const own = products.filter(({ seller }) => sellerIsZQ(seller.id));
    const isEnough = !minimum || sumReais(own.map(({ totalPrice }) => totalPrice.value)) >= minimum.value;
    if (!isEnough && this.showMessageCouponRemove) {
      const { errorProduct3P, removeItemCart } = Localized.strings.zivo.feedbackCoupon;
      const hasOtherSellers = own.length < products.length;
      const message = hasOtherSellers
        ? errorProduct3P(brandName(Container.get(APP_THEME).theme) ?? '')
        : removeItemCart(minimum.label);
      showError(message);
    }
    this.showMessageCouponRemove = isEnough;
  }
}
