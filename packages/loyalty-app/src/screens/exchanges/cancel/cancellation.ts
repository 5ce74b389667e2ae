import type { Voucher, VoucherSku } from '../../../providers/MemberVoucherProvider';
import type { Order, OrderItem } from '../../../providers/OrderProvider';

/** What the cancellation is opened with. One reward of an order comes with its order. */
export interface CancelItemParams {
  data: OrderItem | Voucher;
  productDetails: { item: OrderItem | Voucher; order?: Order };
  skuDetails?: Partial<VoucherSku>;
}

/** Why a member may want to cancel, with the programme's code for it. The last one asks for the member's own words. */
export const reasons = [
  ['Fiz a troca por engano.', 'WRONG_EXCHANGE'],
  ['Não encontrei / não tinha o produto na loja.', 'PRODUCT_NOT_FOUND'],
  ['O item não era totalmente gratuito.', 'NOT_FREE'],
  ['Outro motivo. Qual?', 'OTHER'],
] as const;

/** An exchange is known by its order, or by its voucher where it was made alone. */
export const referenceOf = ({ data, productDetails }: CancelItemParams): string =>
  productDetails.order?.OrderNumber ?? data.VoucherNumber;

export function makeCancellationObject(params: CancelItemParams, memberNumber: string, reason: string) {
  const { data, productDetails } = params;
  const { item, order } = productDetails;
  const [, code] = reasons.find(([text]) => text === reason) ?? reasons[3];
  return {
    MemberNumber: memberNumber,
    VoucherNumber: data.VoucherNumber,
    ProductNumber: order ? data.SkuId : item.ProductNumber,
    TransactionPartnerID_c:
      'TransactionPartnerID' in data && order
        ? data.TransactionPartnerID
        : (item as Voucher).TransactionPartnerID_c,
    CancellationReason_c: code,
    CancReasonOtherTxt_c: reason,
    Capability: 'sms',
  };
}
