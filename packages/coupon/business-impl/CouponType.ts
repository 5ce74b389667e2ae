/** The back end's kinds of coupons: for the whole purchase, or for a supplier's product. */
export enum CouponType {
  CUPOM_TOTAL_VALOR = 0,
  CUPOM_TOTAL_PORCENTAGEM = 1,
  CUPOM_FORNECEDOR_VALOR_PRODUTO = 2,
  CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO = 3,
}
