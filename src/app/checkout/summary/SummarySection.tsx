import { SectionTitleCell } from '~/app/components/cell';
import { DefinitionList } from '~/app/components/definition-list';
import { VBox, VSeparator } from '~/app/components/layout';
import { CartProvider } from '~/app/core/cart';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { getSummaryRows } from './getSummaryRows';

/** What the order's total is made of, coupon by coupon. */
export function SummarySection({ cart }: { cart?: CartFragment }) {
  const shippings = useContainer(CartProvider, state => state.shippings);
  return (
    <>
      <SectionTitleCell text={Localized.strings.components.summary.title} />
      <VBox bgColor>
        <VSeparator />
        {cart && <DefinitionList items={getSummaryRows(cart, shippings)} />}
        <VSeparator />
      </VBox>
    </>
  );
}
