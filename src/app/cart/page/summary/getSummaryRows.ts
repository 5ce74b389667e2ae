import type { DefinitionItem } from '~/app/components/definition-list';
import type { ShippingOption } from '~/app/core/cart';
import { formatMoney, getShippingTotalValue } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { CartFragment } from '~/app/data/graphql/operations.generated';

/** "R$10,00" to "R$ 10,00" */
const spaced = (label: string) => (label.includes('R$ ') ? label : label.replace('R$', 'R$ '));

/** What the total is made of. Without a delivery or a pick-up chosen there is no freight yet. */
export function getSummaryRows(
  cart: CartFragment | undefined,
  shippings: ShippingOption[] = [],
  isBuyAndPickUp = false,
): DefinitionItem[] {
  const { subtotal, freight, discounts } = Localized.strings.components.summary;
  const ids = Localized.strings.automationTestId.cartPage.productDetails;
  const rows: DefinitionItem[] = [
    {
      title: subtotal,
      description: cart?.oldSubtotal && spaced(cart.oldSubtotal.label),
      testID: ids.subTotalPrice,
    },
  ];
  if (isBuyAndPickUp || shippings.length) {
    const price = getShippingTotalValue(shippings);
    const description = price > 0 ? formatMoney(price) : Localized.strings.components.delivery.freeFreight;
    rows.push({ title: freight, description, testID: ids.deliveryPrice });
  }
  if (cart?.discount?.value) {
    const description = `- ${spaced(cart.discount.label)}`;
    rows.push({ title: discounts, description, isPositive: true, testID: ids.discountPrice });
  }
  return rows;
}
