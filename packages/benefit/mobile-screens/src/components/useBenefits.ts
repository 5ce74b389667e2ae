import {
  type Notice,
  useControllerState,
  useInFront,
  useNotice,
  useRefInject,
  useSubmission,
} from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { useEffect } from 'react';

export const useBenefits = () => useControllerState(useRefInject('BenefitController'));

/** The introduction doesn't open on the way back from this screen. */
export function useVisit(): void {
  const onboarding = useRefInject('BenefitOnboardingController');
  useEffect(() => onboarding.setSkippedOnboarding(true), [onboarding]);
}

const changed: Notice = {
  message: 'Seu benefício foi alterado! Os preços dos produtos foram atualizados.',
  isGood: true,
};
const notChanged: Notice = {
  message: 'Não conseguimos alterar o seu benefício, tente novamente mais tarde.',
};

/** Switches cards from a screen, and says there what came of it. */
export function useCardSwitch(screenName: string, onSwitchedOff?: () => void) {
  const controller = useRefInject('BenefitController');
  const navigation = useRefInject('BenefitNavigation');
  const flags = useRefInject('BenefitFeatureFlagController');
  const analytics = useRefInject('AnalyticsBenefitController');
  const isInFront = useInFront();
  const [notice, setNotice] = useNotice();
  const [, submit] = useSubmission();

  const change = async (card: BenefitCard) => {
    const { clientId, cardDefault: isActive, companyName } = card;
    analytics.tellToggle(screenName, isActive, companyName);
    const isDone = await controller.toggle(clientId, isActive);
    // A card's own page leaves that to the screen that follows.
    if (screenName === 'benefit/home') {
      analytics.tellView(screenName, isDone ? 'sucesso_ativou_beneficio' : 'erro_ativou_beneficio');
    }
    if (!isInFront()) return;
    if (!isActive) navigation.navigateToBenefitActivate(card, !isDone);
    else {
      setNotice(isDone ? changed : notChanged);
      if (isDone) onSwitchedOff?.();
    }
  };
  const toggle = (card: BenefitCard) => {
    if (card.cardDefault && flags.enableScreenDisableBenefit()) {
      navigation.navigateToBenefitDisableConfirmation(card);
    } else void submit(() => change(card));
  };
  return { notice, toggle };
}
