import { CouponType } from '@zq-bc-coupon/business-impl/contracts';
import { keepUnits } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { Coupon } from './CouponProvider';

/** What a coupon saves, in one or two parts. */
export function couponTitle({ type, savingPercentage, savingPrice }: Coupon): string[] {
  const texts = Localized.strings.coupon;
  const percentage = savingPercentage?.label ?? '';
  const value = keepUnits(savingPrice?.priceValue?.label);
  switch (type) {
    case CouponType.CUPOM_TOTAL_PORCENTAGEM:
      return texts.offAllApp(percentage);
    case CouponType.CUPOM_TOTAL_VALOR:
      return texts.allPurchaseUp(value, keepUnits(savingPrice?.minPrice?.label));
    case CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO:
      return [texts.winDiscountValue(value)];
    default:
      return [texts.winDiscountPercentage(percentage)];
  }
}
