import { replaceSpecial } from '~/app/core/format';

interface BenefitText {
  icon: string;
  description: string;
  accessibilityLabel: string;
  /** The texts of all places but the product page. */
  altDescription: string;
  altAccessibilityLabel: string;
  /** What the benefit depends on. */
  discount?: boolean;
  freeShipping?: boolean;
  pbm?: boolean;
  benvira?: boolean;
  default?: boolean;
}

interface Offer {
  texts: Readonly<Record<string, BenefitText>>;
  isPbm: boolean;
  isBenvira: boolean;
  hasDiscount: boolean;
  /** "PDP" is the product page, which has a banner of its own for the discount. */
  origin: string;
  discount?: { percentage: number; date: string };
}

/** What speaks for a subscription of a product, as the rows of a list. */
export function handleBenefitsDescription({ texts, origin, discount, ...offer }: Offer) {
  const isProductPage = origin === 'PDP';
  const fill = (text: string) =>
    offer.hasDiscount && discount ? replaceSpecial(text, discount.percentage, discount.date) : text;
  return Object.values(texts)
    .filter(
      text =>
        text.default ||
        text.discount === offer.hasDiscount ||
        text.benvira === offer.isBenvira ||
        text.pbm === offer.isPbm,
    )
    .filter(text => !(isProductPage && offer.hasDiscount && (text.freeShipping || text.discount)))
    .map(text => ({
      icon: text.icon,
      description: fill(isProductPage ? text.description : text.altDescription),
      accessibilityLabel: fill(isProductPage ? text.accessibilityLabel : text.altAccessibilityLabel),
    }));
}
