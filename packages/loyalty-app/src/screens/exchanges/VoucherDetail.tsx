/*
 * Sends an exchange to one of two detail screens, depending on whether an order came with the
 * route.
 */
import type { Voucher } from '../../providers/MemberVoucherProvider';
import type { Order, OrderItem } from '../../providers/OrderProvider';
import type { ScreenProps } from '../../routes/family';
import { VoucherDetailMultiItems } from './detail/VoucherDetailMultiItems';
import { VoucherDetailNotCart } from './detail/VoucherDetailNotCart';

interface VoucherDetailParams {
  item: OrderItem | Voucher;
  done: boolean;
  /** Where several rewards are exchanged together */
  order?: Order;
}

/** One exchange. Another one, opened from here, begins anew. */
export function VoucherDetail({ route }: ScreenProps<VoucherDetailParams>) {
  // The casts below rest on the caller: an order must come with an OrderItem, and a Voucher
  // without one.
  const { item, order } = route.params;
  const key = item.VoucherNumber;
  return order ? (
    <VoucherDetailMultiItems key={key} item={item as OrderItem} order={order} />
  ) : (
    <VoucherDetailNotCart key={key} item={item as Voucher} />
  );
}
