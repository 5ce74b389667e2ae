import type { DefinitionItem } from '~/app/components/definition-list';
import { formatMoney, sumReais } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { CartFragment } from '~/app/data/graphql/operations.generated';

type Amounts = Pick<CartFragment, 'oldSubtotal' | 'discount' | 'appliedCoupons' | 'CouponZQ'> & {
  products: readonly Pick<CartFragment['products'][number], 'CouponZQ'>[];
};

type Percentage = { value: number; label: string } | null | undefined;

/** What the brand's own coupon takes off, in per cent where it is one of those. */
const labelOf = (percentage: Percentage, saving = '') => (percentage?.value ? percentage.label : saving);

/** The coupons with what each saves. Only one of the brand's own counts: the cart's, or else a product's. */
function getCoupons({ appliedCoupons, CouponZQ: own, products }: Amounts) {
  const ownSaving = own?.savingCartValue.value ?? 0;
  const ownName = Localized.strings.checkout.couponOf(
    labelOf(own?.savingPercentage, own?.savingCartValue.label),
  );
  if (appliedCoupons?.length) {
    return appliedCoupons.map(({ id, savingPrice }, index) =>
      own && index === 0
        ? { name: `${id} + ${ownName}`, saving: sumReais([savingPrice.value, ownSaving]) }
        : { name: id, saving: savingPrice.value },
    );
  }
  if (ownSaving > 0) return [{ name: ownName, saving: ownSaving }];
  const ofProduct = products.find(product => product.CouponZQ)?.CouponZQ;
  if (!ofProduct) return [];
  const price = ofProduct.savingPrice?.priceValue;
  const name = Localized.strings.checkout.couponOf(labelOf(ofProduct.savingPercentage, price?.label));
  return [{ name, saving: price?.value ?? 0 }];
}

/** What the order costs before and after discounts and coupons, and its delivery. */
export function getSummaryRows(
  cart: Amounts,
  shippings: readonly { price?: { value: number } | null }[],
): DefinitionItem[] {
  const { subtotal, discounts, freight, coupon } = Localized.strings.components.summary;
  const ids = Localized.strings.automationTestId.checkoutPage.productDetails;
  const coupons = getCoupons(cart);
  const discount = sumReais([cart.discount?.value ?? 0, ...coupons.map(({ saving }) => -saving)]);
  const freightValue = sumReais(shippings.map(({ price }) => price?.value ?? 0));
  // The total counts the first coupon, which may save the freight instead.
  const savesFreight = freightValue !== 0 && Boolean(cart.appliedCoupons?.[0]?.freeShipping);

  const rows: DefinitionItem[] = [
    { title: subtotal, description: cart.oldSubtotal?.label ?? '', testID: ids.subTotalPrice },
  ];
  if (discount !== 0)
    rows.push({ title: discounts, description: `- ${formatMoney(discount)}`, testID: ids.discountPrice });
  for (const [index, { name, saving }] of coupons.entries()) {
    const saved = savesFreight && index === 0 ? freightValue : saving;
    rows.push({ title: `${coupon.title} (${name})`, description: `- ${formatMoney(saved)}` });
  }
  if (freightValue !== 0)
    rows.push({ title: freight, description: formatMoney(freightValue), testID: ids.deliveryPrice });
  return rows;
}
