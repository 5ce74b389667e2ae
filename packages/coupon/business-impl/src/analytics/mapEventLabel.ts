import { type CouponType, ECouponVariants, isForWholePurchase } from '../../contracts';

/** The kind of a coupon as events name it: of the club, of the house, or of a supplier. */
export function mapEventLabel(variant: ECouponVariants, type: CouponType): 'PM' | 'ZQ' | 'CF' {
  if (variant === ECouponVariants.prime) return 'PM';
  return isForWholePurchase({ type }) ? 'ZQ' : 'CF';
}
