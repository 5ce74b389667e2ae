import { addScreens, type PackageMain } from '@zq-bc/ports';

const main: PackageMain = container => {
  addScreens(
    container,
    () => import('./screens'),
    [
      ['coupon/home-coupon', 'CouponHomeScreen', 'Meus cupons'],
      [
        'coupon/coupon-checkout',
        'CouponCheckoutScreen',
        'Cupom de desconto',
        { flowStart: 'coupon/home-coupon' },
      ],
    ],
    { isForCustomers: true, keepsInput: true },
  );
};

export default main;
