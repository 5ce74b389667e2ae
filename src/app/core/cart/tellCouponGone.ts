import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Localized } from '~/app/core/texts';

/** Offers to use it again. Whether it still holds for the cart, and why not, only the back end knows. */
export function tellCouponGone(coupon: string, useAgain: () => void): void {
  const { gone, useAgain: link } = Localized.strings.checkout.coupon;
  const message = gone(coupon);
  const notice = { type: FlashMessageType.Info, message, link, onLinkTap: useAgain };
  // After what the page says of the change.
  FlashMessageService.show(notice, true);
}
