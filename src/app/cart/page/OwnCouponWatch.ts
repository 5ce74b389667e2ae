import { sellerIsZQ } from '~/app/core/address';
import type { CartRecord } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { brandName, sumReais } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';
import { APP_THEME } from '~/app/core/theme';
import { CouponProvider, ZivoProvider } from '~/app/offers';

type Products = CartRecord['products'];

/** The smallest purchase that a coupon holds for, by its code. It stands among the offers or the coupons. */
function findMinimum(cds: string) {
  const isIt = (deal: { cds?: string | null }) => deal.cds === cds;
  const offer = Container.get(ZivoProvider).state.activatedZivo.find(isIt);
  const coupon = Container.get(CouponProvider).state.coupons.find(isIt);
  return offer?.savingPriceV2?.minPrice ?? coupon?.savingPrice?.minPrice;
}

const ownOf = (products: Products) => products.filter(({ seller }) => sellerIsZQ(seller.id));

/** What the brand's own products lack, if anything. */
function findMissedMinimum(cds: string, products: Products) {
  const minimum = findMinimum(cds);
  const total = sumReais(ownOf(products).map(({ totalPrice }) => totalPrice.value));
  return minimum && total < minimum.value ? minimum : undefined;
}

/** Tells the customer when a change of the cart costs it the brand's own coupon, once for every fall. */
export class OwnCouponWatch {
  /** The code of the coupon that the last record was worth. */
  private held?: string;

  /** Takes each new record of the cart, with what the back end said with it: that would else be replaced at once. */
  follow({ CouponZQ, products }: CartRecord, said?: string | null): void {
    if (this.held && products.length > 0) this.showMessageNRP(this.held, products, said);
    const isHeld = CouponZQ && !findMissedMinimum(CouponZQ.cds, products);
    this.held = isHeld ? CouponZQ.cds : undefined;
  }

  private showMessageNRP(cds: string, products: Products, said?: string | null): void {
    const minimum = findMissedMinimum(cds, products);
    if (!minimum) return;
    const { errorProduct3P, removeItemCart } = Localized.strings.zivo.feedbackCoupon;
    const hasOtherSellers = ownOf(products).length < products.length;
    const reason = hasOtherSellers
      ? errorProduct3P(brandName(Container.get(APP_THEME).theme) ?? '')
      : removeItemCart(minimum.label);
    showError(said ? `${said} ${reason}` : reason);
  }
}
