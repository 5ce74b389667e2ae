import type { BenefitDiscount } from '~/app/benefits';
import { formatMoney } from '~/app/core/format';
import type { ProductDetail } from '../ProductDetail';

/** What the customer's benefit cards save on the page's product. */
export interface ProductBenefit {
  loading: boolean;
  listDiscounts: readonly BenefitDiscount[];
  selectedItem?: BenefitDiscount;
  /** The customer has a card that counts on this page. */
  isActiveBenefit: boolean;
}

const toMoney = (value: number) => ({ value, label: formatMoney(value) });

/** How the product is sold with the chosen benefit: at whose prices, and whether its card must be activated first. */
export function presentBenefit(product: ProductDetail, benefit: ProductBenefit, hasActiveCard: boolean) {
  const { selectedItem, listDiscounts, isActiveBenefit } = benefit;
  if (!selectedItem || product.pbm?.isApplied) return { product, discount: '', showActivate: false };
  const value = Math.round(selectedItem.discountPercentage || product.savingPercentage?.value || 0);
  return {
    product: {
      ...product,
      oldPrice: toMoney(selectedItem.valueFrom),
      price: toMoney(selectedItem.valueTo),
      savingPercentage: { value, label: `${value}%` },
    },
    discount: value && (isActiveBenefit || listDiscounts.length === 1) ? `-${value}%` : '',
    showActivate: !hasActiveCard,
  };
}
