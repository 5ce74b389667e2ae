import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Localized } from '~/app/core/texts';

/** What a tag over a product says of the programme behind its price. */
interface Tag {
  label: string;
  labelAux: string;
  value: string;
  accessibilityLabel: string;
  accessibilityLabelAux: string;
  color: string;
}

const createTag = (label: string, accessibilityLabel: string, discount?: number): Tag => ({
  label,
  labelAux: '',
  value: discount ? Localized.strings.productDetail.priceDiscountCardProduct(discount) : '',
  accessibilityLabel,
  accessibilityLabelAux: '',
  color: BRAND_TOKENS.colorContentWhite,
});

const spoken = () => Localized.strings.automationTestId.cardProductAccessibilityTagMechanics;

export const renderTagBenvira = (discount?: number) =>
  createTag(Localized.strings.cardProductVatro.tagBenvira, spoken().tagBenvira, discount);

export const renderTagPbm = (discount?: number) =>
  createTag(Localized.strings.cardProductVatro.tagPbm, spoken().tagPbm, discount);
