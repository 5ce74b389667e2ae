import {
  type Coupon,
  type CouponMapper,
  couponTitle,
  ECouponVariants,
  type MappedCoupon,
} from '../contracts';
import type { ConstantsTable } from './constants/constantsTable';

export class CouponMapperImpl implements CouponMapper {
  constructor(private readonly factory: { readonly constants: ConstantsTable }) {}

  mapCoupons = (coupons: readonly Coupon[]): MappedCoupon[] => coupons.map(coupon => this.mapCoupon(coupon));

  mapCoupon(coupon: Coupon): MappedCoupon {
    const texts = this.factory.constants;
    const couponVariant = this.mapCouponVariant(coupon);
    return {
      ...coupon,
      validity: texts.validityUntil(coupon.endDate),
      title: this.mapCouponText(coupon, couponVariant),
      buttonActiveLabel: coupon.isActivated ? texts.searchProducts : texts.activate,
      statusFlagLabel: coupon.isActivated ? texts.couponActive : texts.couponAvailable,
      couponVariant,
      exclusiveLabel: this.mapCouponVariantText(couponVariant),
    };
  }

  mapCouponText(coupon: Coupon, variant: ECouponVariants): string {
    const texts = this.factory.constants;
    if (variant !== ECouponVariants.prime) return couponTitle(coupon, texts).join(' ');
    return texts.winDiscountValue(
      coupon.savingPrice?.priceValue?.label || coupon.savingPercentage?.label || '',
    );
  }

  mapCouponVariantText(variant: ECouponVariants): string {
    const { exclusivePrime, justInApp } = this.factory.constants;
    return { prime: exclusivePrime, exclusiveApp: justInApp, default: '' }[variant];
  }

  mapCouponVariant({ dsFator, isOnlyApp }: Coupon): ECouponVariants {
    if (dsFator?.toUpperCase() === 'C') return ECouponVariants.prime;
    return isOnlyApp ? ECouponVariants.exclusiveApp : ECouponVariants.default;
  }
}
