import type { IllustrationProps } from '@zq-bc/ports';

/** The pictures of the benefits' screens, by what they show. */
export const pictures = {
  SearchWoman: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-search' },
  YogaWoman: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-warning-circle' },
  SuccessWoman: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-checkmark-circle' },
  DisableWoman: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-question-circle' },
  Trash: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-dismiss-circle-outline' },
  WomanUsingBenefit: { symbol: 'zqicon-tag-percentage', sign: 'zqicon-heart-outline' },
  HandsAgreement: { symbol: 'zqicon-health-plan', sign: 'zqicon-checkmark-circle' },
  HoldingDevice: { symbol: 'zqicon-bag', size: 96 },
  Pharmacy: { symbol: 'zqicon-store-checkmark', size: 96 },
  HandBenefitDiscount: { symbol: 'zqicon-ticket-discount', sign: 'zqicon-info-circle' },
  HandBenefitActivate: { symbol: 'zqicon-credit-card-checkmark' },
  PeopleSprinting: { symbol: 'zqicon-fitness', sign: 'zqicon-tag-percentage' },
} satisfies Record<string, IllustrationProps>;

export type Picture = keyof typeof pictures;
