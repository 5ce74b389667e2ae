export { CouponCheckoutScreen } from './CouponCheckoutScreen';
export { CouponHomeScreen } from './CouponHomeScreen';
