import { lazyScreen, type PackageMain, ScreenInfo } from '@zq-bc/ports';

type Screens = typeof import('./screens');

const entries: [route: string, name: keyof Screens, title: string][] = [
  ['coupon/home-coupon', 'CouponHomeScreen', 'Meus cupons'],
  ['coupon/coupon-checkout', 'CouponCheckoutScreen', 'Cupom de desconto'],
];

const main: PackageMain = container => {
  const writer = container.inject('NavigationMapWriter');
  const loginFirst = container.inject('LoginFirst');
  for (const [route, name, title] of entries) {
    const screen = lazyScreen(() => import('./screens').then(module => module[name]));
    writer.addScreen(new ScreenInfo(route, loginFirst(screen), title, 'default', true));
  }
};

export default main;
