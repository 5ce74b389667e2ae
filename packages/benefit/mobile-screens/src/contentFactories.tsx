import type { Registrations } from '@zq-bc/ports';
import type { BenefitNavigation } from '@zq-bc-benefit/business-impl/contracts';
import type { BenefitDetailContentFactory, BenefitHomeContentFactory } from '../contracts';
import { BenefitActivateError, BenefitActiveSuccess } from './content/activation';
import { BenefitDisableConfirm, BenefitDisableError, BenefitDisableSuccess } from './content/deactivation';
import { BenefitDetailHeader, BuyWithBenefit, ExclusiveDiscounts, ViewCreditCard } from './content/detail';
import { BenefitHomeContent, BenefitHomeEmpty, BenefitHomeError, BenefitHomeLoading } from './content/home';
import { BenefitOnboardingStep, steps } from './content/onboarding';

export const homeContent: BenefitHomeContentFactory = {
  create(benefits, hasError, load) {
    if (hasError) return <BenefitHomeError load={load} />;
    if (!benefits) return <BenefitHomeLoading />;
    return benefits.length > 0 ? <BenefitHomeContent cards={benefits} load={load} /> : <BenefitHomeEmpty />;
  },
};

export const detailContent = (navigation: BenefitNavigation): BenefitDetailContentFactory => ({
  createBenefitDetailHeader: (card, onToggle) => <BenefitDetailHeader card={card} onToggle={onToggle} />,
  createViewCreditCard: card => <ViewCreditCard {...card} />,
  createBuyWithBenefit: (style, showBuyWithBenefit) =>
    showBuyWithBenefit ? <BuyWithBenefit style={style} onPress={() => void navigation.goToHome()} /> : null,
  createExclusiveDiscounts: discounts => (discounts ? <ExclusiveDiscounts discounts={discounts} /> : null),
});

export const activateContent: Registrations['BenefitActivateContentFactory'] = {
  create: (benefit, hasError) =>
    hasError ? <BenefitActivateError /> : <BenefitActiveSuccess benefit={benefit} />,
};

export const disableContent: Registrations['BenefitDisableContentFactory'] = {
  create(benefit, onConfirmation, hasError) {
    if (onConfirmation) return <BenefitDisableConfirm benefit={benefit} />;
    return hasError ? <BenefitDisableError /> : <BenefitDisableSuccess benefit={benefit} />;
  },
};

export const onboardingContent = {
  create: (step: number) => (steps[step - 1] ? <BenefitOnboardingStep number={step} /> : null),
};
