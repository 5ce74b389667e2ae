import type { DefinitionItem } from '~/app/components/definition-list';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { SellerOrder } from './Order';

const isNothing = (money: string) => /^R?\$? ?0[,.]00$/.test(money);

function discountOf({ totalBonusPaymentMethod: bonus, totalCouponItemLevelDiscount: coupon }: SellerOrder) {
  const discount = typeof bonus === 'string' && isNothing(bonus) ? coupon : bonus;
  return discount && !isNothing(discount) ? discount : undefined;
}

function freightOf({ shipping }: SellerOrder): string {
  const { label, value } = shipping?.price ?? {};
  return !label || (shipping?.clientType && value === 0) ? 'Grátis' : label;
}

/** What an order or one seller's share of it comes to. */
export function mapOrderSummary(order: SellerOrder): DefinitionItem[] {
  const { subTotalPrice, deliveryPrice, totalPrice, cupomDiscount } =
    Localized.strings.automationTestId.orderDetailPage;
  const { buyAndPickUp, shipping, subtotal, total } = order;
  const discount = discountOf(order);
  const rows: (DefinitionItem | undefined)[] = [
    { title: 'Subtotal', description: subtotal.label, ...addTestId(subTotalPrice) },
    discount ? { title: 'Cupom', price: discount, ...addTestId(cupomDiscount) } : undefined,
    buyAndPickUp ? { title: 'Frete', description: 'Grátis', ...addTestId(deliveryPrice) } : undefined,
    !buyAndPickUp && shipping
      ? {
          title: 'Frete',
          description: freightOf(order),
          freightByClientType: shipping.clientType ?? undefined,
          ...addTestId(deliveryPrice),
        }
      : undefined,
    { title: 'Total', price: total.label, ...addTestId(totalPrice) },
  ];
  return rows.filter(row => row !== undefined);
}
