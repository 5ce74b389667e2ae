import { CouponType } from './CouponType';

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
  activatedCoupons(coupons).some(({ cds }) => cds === code.trim().toUpperCase());

const ofPurchase: number[] = [CouponType.CUPOM_TOTAL_PORCENTAGEM, CouponType.CUPOM_TOTAL_VALOR];
const ofProduct: number[] = [
  CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO,
  CouponType.CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO,
];

export const isForWholePurchase = ({ type }: { type: number }): boolean => ofPurchase.includes(type);
export const isForProduct = ({ type }: { type: number }): boolean => ofProduct.includes(type);
