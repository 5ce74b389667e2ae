import type { BenefitCard, CategoryDiscounts } from '@zq-bc-benefit/business-impl/contracts';
import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';

/** Draws the customer's cards, that there are none, or why. `load` asks for them anew. */
export interface BenefitHomeContentFactory {
  create(
    benefits: readonly BenefitCard[] | undefined,
    hasError: boolean,
    load: () => Promise<void>,
  ): ReactElement;
}

/** Draws the parts of one card's screen. */
export interface BenefitDetailContentFactory {
  createBenefitDetailHeader(card: BenefitCard, onToggle: (card: BenefitCard) => void): ReactElement;
  createViewCreditCard(card: BenefitCard): ReactElement;
  createBuyWithBenefit(style: ViewStyle, showBuyWithBenefit: boolean): ReactElement | null;
  createExclusiveDiscounts(discounts?: CategoryDiscounts): ReactElement | null;
}

declare module '@zq-bc/ports' {
  interface Registrations {
    BenefitHomeContentFactory: BenefitHomeContentFactory;
    BenefitDetailContentFactory: BenefitDetailContentFactory;
    BenefitActivateContentFactory: { create(benefit: BenefitCard, hasError?: boolean): ReactElement };
    BenefitDisableContentFactory: {
      create(benefit: BenefitCard, onConfirmation?: boolean, hasError?: boolean): ReactElement;
    };
    BenefitOnboardingContentFactory: { create(step: number): ReactElement | null };
  }
}
