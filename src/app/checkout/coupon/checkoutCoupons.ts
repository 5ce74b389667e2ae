import { CartProvider, type CartQuestion } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation, toCouponChoice } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { type Address, UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { CouponProvider } from '~/app/offers';
import { showPaymentError } from '~/app/payment/shared';
import { CheckoutProvider } from '../CheckoutProvider';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { couponEvents } from './couponEvents';

const reloadCart = (question?: CartQuestion) => Container.get(CheckoutPageProvider).reloadCart(question);

/** A coupon that is used is offered no more. */
export function reloadCoupons(): void {
  Container.get(CouponProvider).fetchCoupons().catch(captureException);
}

/** After a code has been typed. */
export async function takeNewCoupon(): Promise<void> {
  await reloadCart();
  reloadCoupons();
}

/** The place for which coupons are checked. */
export function getZipcode(): string {
  const address = Container.get(CheckoutPageProvider).deliveryAddress;
  return (address ?? Container.get(UserProvider).state.defaultAddress)?.zipCode ?? '';
}

/** Leads to the customer's coupons; false where their code is to be typed right here. */
export function openCouponChoice(): boolean {
  if (Container.get(CheckoutPageProvider).enableRemoveCoupon) void reloadCart({ removeCoupon: false });
  const choose = toCouponChoice();
  if (choose) {
    choose();
    return true;
  }
  if (!Container.get(CheckoutProvider).state.isNewApplyCoupomFluxOnCheckout) return false;
  Navigation.push('Meus Cupons', { cart: true, zipCode: getZipcode(), onSuccessCouponMage: takeNewCoupon });
  return true;
}

const tell = (message: string) =>
  FlashMessageService.show({ type: FlashMessageType.Success, message, hasPaddingBottom: true });

const tellRemoved = () => tell(Localized.strings.zivo.feedbackCoupon.removeCoupon);

/** Whoever has put a coupon into the cart hears that it holds here too. */
export function tellApplied(): void {
  const { appliedCoupons } = Container.get(CartProvider).state;
  if (appliedCoupons.length > 0) tell(Localized.strings.coupon.couponActivated);
}

export async function removeCoupon(id: string): Promise<void> {
  couponEvents.removed();
  const answer = await Container.get(CartProvider).withdrawCoupon(id);
  if (answer.error?.isForNobody) return;
  if (answer.error) showPaymentError(answer.error.message);
  else if (answer.data?.removeCartCoupon) tellRemoved();
  else showPaymentError(Localized.strings.checkout.coupon.notRemoved);
  await reloadCart();
}

/** The brand's own coupon applies by itself, so the cart is asked for without it. */
export async function removeOwnCoupon(): Promise<void> {
  couponEvents.ownRemoved();
  if (await reloadCart({ removeCoupon: true })) tellRemoved();
}

/** A coupon may hold for some places only: it has to pass again for this one, or it goes. */
export async function handleRevalidateCoupon(zipCode = getZipcode()): Promise<void> {
  const cart = Container.get(CartProvider);
  const id = cart.state.appliedCoupons[0]?.id;
  if (!id || !zipCode) return;
  const { error } = await cart.applyCoupon(id, zipCode);
  if (!error?.isRefusal || error.isForNobody) return;
  await cart.withdrawCoupon(id);
  showPaymentError(error.message);
  await reloadCart();
}

/** After the delivery has moved to another address. */
export async function followAddress({ zipCode }: Pick<Address, 'zipCode'>): Promise<void> {
  const id = Container.get(CartProvider).state.appliedCoupons[0]?.id;
  if (!id) return;
  const isChecked = isOn('enable_change_address_revalidate_coupon');
  await (isChecked ? handleRevalidateCoupon(zipCode ?? '') : removeCoupon(id));
}
