import { CouponType, ECouponVariants } from '../../contracts';

const wholePurchase = [CouponType.CUPOM_TOTAL_PORCENTAGEM, CouponType.CUPOM_TOTAL_VALOR];

/** The kind of a coupon as events name it: of the club, of the house, or of a supplier. */
export function mapEventLabel(variant: ECouponVariants, type: CouponType): 'PM' | 'ZQ' | 'CF' {
  if (variant === ECouponVariants.prime) return 'PM';
  return wholePurchase.includes(type) ? 'ZQ' : 'CF';
}
