import type { DefinitionItem } from '~/app/components/definition-list';
import { addTestId, formatMoney, toCents } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { SellerOrder } from './Order';

/** All that was taken off, so that the sums add up: coupons, and what a way to pay saves. */
function discountOf({ subtotal, total, shipping }: SellerOrder): string | undefined {
  const cents = toCents(subtotal.value) + toCents(shipping?.price?.value) - toCents(total.value);
  return cents > 0 ? `- ${formatMoney(cents / 100)}` : undefined;
}

function freightOf({ shipping }: SellerOrder): string {
  const { label, value } = shipping?.price ?? {};
  return !label || (shipping?.clientType && value === 0) ? Localized.strings.orderDetail.sums.free : label;
}

/** What an order or one seller's share of it comes to. */
export function mapOrderSummary(order: SellerOrder): DefinitionItem[] {
  const { subTotalPrice, deliveryPrice, totalPrice, cupomDiscount } =
    Localized.strings.automationTestId.orderDetailPage;
  const { buyAndPickUp, shipping, subtotal, total } = order;
  const texts = Localized.strings.orderDetail.sums;
  const discount = discountOf(order);
  const isPickedUp = buyAndPickUp && !shipping?.price?.value;
  const rows: (DefinitionItem | undefined)[] = [
    { title: texts.subtotal, description: subtotal.label, ...addTestId(subTotalPrice) },
    discount ? { title: texts.coupon, price: discount, ...addTestId(cupomDiscount) } : undefined,
    isPickedUp ? { title: texts.freight, description: texts.free, ...addTestId(deliveryPrice) } : undefined,
    shipping && !isPickedUp
      ? {
          title: texts.freight,
          description: freightOf(order),
          freightByClientType: shipping.clientType ?? undefined,
          ...addTestId(deliveryPrice),
        }
      : undefined,
    { title: texts.total, price: total.label, ...addTestId(totalPrice) },
  ];
  return rows.filter(row => row !== undefined);
}
