import type { BenefitDiscount, BenviraProvider } from '~/app/benefits';
import { isOn } from '~/app/core/remote-config';
import type { ProductDetail } from '../ProductDetail';
import type { ProductBenefit } from './presentBenefit';

type ActiveCard = BenviraProvider['state']['activeCard'];

/** How many cards the customer chooses from. */
const CHOICES = 3;

/** The savings that the page shows: that of the active card, or the largest ones. */
export const offersOnShow = (
  discounts: readonly BenefitDiscount[],
  activeCard: ActiveCard,
): readonly BenefitDiscount[] =>
  activeCard
    ? discounts.filter(({ cardCode }) => cardCode === activeCard.cardNumber).slice(0, 1)
    : discounts.slice(0, CHOICES);

/** "BENVIRA Vida Plena": the programme's own cards go by its name too. */
export const nameOf = ({ isBenvira, companyName }: BenefitDiscount): string =>
  `${isBenvira ? 'BENVIRA ' : ''}${companyName}`;

/** Whether the page sells the product with a list of the customer's benefits. */
export function hasBenefitList(product: ProductDetail, { listDiscounts }: ProductBenefit): boolean {
  if (!listDiscounts.length || !isOn('enable_benefitlistpdp_benvira')) return false;
  return !product.pbm || !isOn('disable_benefitlistpdp_benvira_with_pbm');
}
