import { useRefInject } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';

export function useBenefits() {
  const { subscribe, getState } = useRefInject('BenefitController');
  return useSyncExternalStore(subscribe, getState, getState);
}

/** The introduction doesn't open on the way back from this screen. */
export function useVisit(): void {
  const onboarding = useRefInject('BenefitOnboardingController');
  useEffect(() => onboarding.setSkippedOnboarding(true), [onboarding]);
}

export interface SwitchMessage {
  type: 'positive' | 'negative';
  message: string;
}

const SHOWN = 3000;
const changed: SwitchMessage = {
  type: 'positive',
  message: 'Seu benefício foi alterado! Os preços dos produtos foram atualizados.',
};
const notChanged: SwitchMessage = {
  type: 'negative',
  message: 'Não conseguimos alterar o seu benefício, tente novamente mais tarde.',
};

/** Switches cards from a screen, and says there what came of it. */
export function useCardSwitch(screenName: string, onSwitchedOff?: () => void) {
  const controller = useRefInject('BenefitController');
  const navigation = useRefInject('BenefitNavigation');
  const flags = useRefInject('BenefitFeatureFlagController');
  const analytics = useRefInject('AnalyticsBenefitController');
  const screen = useRefInject('ScreenNavHook');
  const isInFront = useRef(false);
  const [message, setMessage] = useState<SwitchMessage>();

  screen.useFocusEffect(() => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
    };
  }, []);
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(setMessage, SHOWN, undefined);
    return () => clearTimeout(timer);
  }, [message]);

  const toggle = async (card: BenefitCard) => {
    const { clientId, cardDefault: isActive, companyName } = card;
    if (isActive && flags.enableScreenDisableBenefit()) {
      navigation.navigateToBenefitDisableConfirmation(card);
      return;
    }
    if (controller.getState().switching !== undefined) return;
    analytics.tellToggle(screenName, isActive, companyName);
    const isDone = await controller.toggle(clientId, isActive);
    // A card's own page leaves that to the screen that follows.
    if (screenName === 'benefit/home') {
      analytics.tellView(screenName, isDone ? 'sucesso_ativou_beneficio' : 'erro_ativou_beneficio');
    }
    if (!isInFront.current) return;
    if (!isActive) navigation.navigateToBenefitActivate(card, !isDone);
    else {
      setMessage(isDone ? changed : notChanged);
      if (isDone) onSwitchedOff?.();
    }
  };
  return { message, toggle };
}
