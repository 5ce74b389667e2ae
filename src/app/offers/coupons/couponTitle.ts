import { couponTitle as titleOf } from '@zq-bc-coupon/business-impl/contracts';
import { keepUnits } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Coupon } from './CouponProvider';

export const couponTitle = (coupon: Coupon): string[] =>
  titleOf(coupon, Localized.strings.coupon).map(keepUnits);
