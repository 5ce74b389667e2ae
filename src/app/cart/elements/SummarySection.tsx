import { type DefinitionItem, DefinitionList } from '~/app/components/definition-list';
import { LSeparator, VBox, VSeparator } from '~/app/components/layout';
import type { ShippingOption } from '~/app/core/cart';
import { formatMoney, getShippingTotalValue } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { CartFragment } from '~/app/data/graphql/operations.generated';

interface SummarySectionProps {
  cart?: Pick<CartFragment, 'oldSubtotal' | 'discount'>;
  /** The delivery that was chosen for each seller; a seller without one has no entry yet. */
  shippings?: readonly (Pick<ShippingOption, 'price'> | undefined)[];
  isLoading?: boolean;
}

function mapSummary({ cart, shippings = [] }: SummarySectionProps): DefinitionItem[] {
  const { subtotal, discounts, freight } = Localized.strings.components.summary;
  const ids = Localized.strings.automationTestId.cartPage.productDetails;
  const rows = [{ title: subtotal, description: cart?.oldSubtotal?.label, testID: ids.subTotalPrice }];
  if (cart?.discount?.value) {
    rows.push({ title: discounts, description: `- ${cart.discount.label}`, testID: ids.discountPrice });
  }
  const chosen = shippings.filter(shipping => shipping !== undefined);
  if (chosen.length && chosen.length === shippings.length) {
    const description = formatMoney(getShippingTotalValue(chosen));
    rows.push({ title: freight, description, testID: ids.deliveryPrice });
  }
  return rows;
}

/** What the cart costs before and after its discounts, and its delivery. */
export const SummarySection = (props: SummarySectionProps) => (
  <VBox bgColor>
    <LSeparator />
    <VSeparator small />
    <DefinitionList items={mapSummary(props)} isLoading={props.isLoading} />
  </VBox>
);
