import { CouponType } from './CouponType';

interface Saving {
  type: number;
  savingPercentage?: { label?: string | null } | null;
  savingPrice?: {
    priceValue?: { label?: string | null } | null;
    minPrice?: { label?: string | null } | null;
  } | null;
}

interface TitleTexts {
  offAllApp(percentage: string): string[];
  allPurchaseUp(amount: string, minimum: string): string[];
  winDiscountValue(amount: string): string;
  winDiscountPercentage(percentage: string): string;
}

/** What a coupon saves, in one or two parts. */
export function couponTitle({ type, savingPercentage, savingPrice }: Saving, texts: TitleTexts): string[] {
  const percentage = savingPercentage?.label ?? '';
  const amount = savingPrice?.priceValue?.label ?? '';
  switch (type) {
    case CouponType.CUPOM_TOTAL_PORCENTAGEM:
      return texts.offAllApp(percentage);
    case CouponType.CUPOM_TOTAL_VALOR:
      return texts.allPurchaseUp(amount, savingPrice?.minPrice?.label ?? '');
    case CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO:
      return [texts.winDiscountValue(amount)];
    default:
      return [texts.winDiscountPercentage(percentage)];
  }
}

/** What is told when the coupons could not be loaded. */
export const LOAD_FAILURE = 'Erro ao buscar cupons';

interface Activatable {
  /** Its code. */
  cds: string;
  isActivated?: boolean | null;
}

/** Those in force. */
export const activatedCoupons = <Held extends Activatable>(coupons: readonly Held[]): Held[] =>
  coupons.filter(({ isActivated }) => isActivated);

/** Whether the coupon with this code, as a customer has typed it, is in force. */
export const isInForce = (coupons: readonly Activatable[], code: string): boolean =>
  activatedCoupons(coupons).some(({ cds }) => cds.toUpperCase() === code.trim().toUpperCase());

const ofPurchase: number[] = [CouponType.CUPOM_TOTAL_PORCENTAGEM, CouponType.CUPOM_TOTAL_VALOR];
const ofProduct: number[] = [
  CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO,
  CouponType.CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO,
];

export const isForWholePurchase = ({ type }: { type: number }): boolean => ofPurchase.includes(type);
export const isForProduct = ({ type }: { type: number }): boolean => ofProduct.includes(type);
