import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { CouponProvider } from '~/app/offers';
import { backend, startApp } from '~/testing';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { openCouponChoice, removeOwnCoupon } from './checkoutCoupons';

const activate = (cds: string) => Container.get(CouponProvider).activateCoupon({ cds });

test.each([
  ['asks for coupons again', openCouponChoice],
  ['activates another one', () => activate('APP15')],
  ['adds one by its code', () => Container.get(CouponProvider).associateCoupon('APP15')],
])("the brand's own coupon stays out of the cart until its customer %s", async (_which, wantCoupons) => {
  await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
  const cart = Container.get(CartProvider);
  const page = Container.get(CheckoutPageProvider);
  const hasCoupon = () => Boolean(cart.state.cart?.CouponZQ?.cds);
  await activate('CASA30');
  await cart.addItems([{ sku: 313001, qty: 2 }]);
  await page.open();
  expect(hasCoupon()).toBe(true);
  await removeOwnCoupon();
  // Back to the cart for another product, and on again.
  await page.open();
  expect(hasCoupon()).toBe(false);
  await wantCoupons();
  await page.reloadCart();
  expect([hasCoupon(), page.enableRemoveCoupon]).toEqual([true, false]);
});

test("the brand's own coupon stays out of the cart when another one, asked for before, comes afterwards", async () => {
  await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
  const cart = Container.get(CartProvider);
  await activate('CASA30');
  await cart.addItems([{ sku: 313001, qty: 2 }]);
  await Container.get(CheckoutPageProvider).open();
  backend.misbehave({ operation: 'new-activate-coupon', kind: 'late', delay: 300 });
  const activation = activate('APP15');
  await removeOwnCoupon();
  await activation;
  expect((await cart.queryCart())?.CouponZQ?.cds).toBeUndefined();
});
