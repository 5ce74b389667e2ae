import { keepUnits } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { CouponType } from '../state/offerSections';
import type { Coupon } from './CouponProvider';

const wholePurchase: number[] = [CouponType.CUPOM_TOTAL_VALOR, CouponType.CUPOM_TOTAL_PORCENTAGEM];
const ofProduct: number[] = [
  CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO,
  CouponType.CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO,
];

export const isForWholePurchase = ({ type }: Coupon) => wholePurchase.includes(type);
export const isForProduct = ({ type }: Coupon) => ofProduct.includes(type);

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
