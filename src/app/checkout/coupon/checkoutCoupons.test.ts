import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CouponProvider } from '~/app/offers';
import { startApp } from '~/testing';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { openCouponChoice, removeOwnCoupon } from './checkoutCoupons';

test("the brand's own coupon stays out of the cart until its customer asks for coupons again", async () => {
  await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
  const cart = Container.get(CartProvider);
  const page = Container.get(CheckoutPageProvider);
  const findCoupon = async () => (await cart.queryCart())?.CouponZQ?.cds;
  await Container.get(CouponProvider).activateCoupon({ cds: 'CASA30' });
  await cart.addItems([{ sku: 313001, qty: 2 }]);
  await page.open();
  expect(await findCoupon()).toBe('CASA30');
  await removeOwnCoupon();
  // Back to the cart for another product, and on again.
  await page.open();
  expect(await findCoupon()).toBeUndefined();
  openCouponChoice();
  expect(await findCoupon()).toBe('CASA30');
});
