import { useControllerState, useInFront, useRefInject, useSubmission } from '@zq-bc/ports';
import type { BenefitCard } from '@zq-bc-benefit/business-impl/contracts';
import { useEffect, useState } from 'react';
import { SnackbarError, SnackbarSuccess } from './snackbars';

export const useBenefits = () => useControllerState(useRefInject('BenefitController'));

/** The introduction doesn't open on the way back from this screen. */
export function useVisit(): void {
  const marks = useRefInject('BenefitCacheStoreController');
  useEffect(() => void marks.setSkippedOnboarding(true), [marks]);
}

const changed = 'Seu benefício foi alterado! Os preços dos produtos foram atualizados.';
const notChanged = 'Não conseguimos alterar o seu benefício, tente novamente mais tarde.';

/** Switches cards from a screen, and says there what came of it. */
export function useCardSwitch(place: 'home' | 'detail', onSwitchedOff?: () => void) {
  const isHome = place === 'home';
  const controller = useRefInject(isHome ? 'BenefitController' : 'BenefitDetailController');
  const navigation = useRefInject('BenefitNavigation');
  const flags = useRefInject('BenefitFeatureFlagController');
  const analytics = useRefInject('AnalyticsBenefitController');
  const isInFront = useInFront();
  const [messageSuccess, setMessageSuccess] = useState('');
  const [messageError, setMessageError] = useState('');
  const [, submit] = useSubmission();

  const tellStart = isHome ? analytics.eventListToggleButton : analytics.eventDetailToggleButton;
  const change = async (card: BenefitCard) => {
    const { clientId, cardDefault: isActive, companyName } = card;
    void tellStart(isActive, companyName);
    const isDone = await controller.toggle(clientId, isActive);
    if (isDone === undefined) return;
    // A card's own page leaves that to the screen that follows.
    if (isHome) void (isDone ? analytics.eventListMessageSuccess() : analytics.eventListMessageError());
    if (!isInFront()) return;
    if (!isActive) navigation.navigateToBenefitActivate(card, !isDone);
    else if (isDone) {
      setMessageSuccess(changed);
      onSwitchedOff?.();
    } else setMessageError(notChanged);
  };
  const toggle = (card: BenefitCard) => {
    if (card.cardDefault && flags.enableScreenDisableBenefit()) {
      navigation.navigateToBenefitDisableConfirmation(card);
    } else void submit(() => change(card));
  };
  const messages = (
    <>
      <SnackbarSuccess
        title={messageSuccess}
        show={messageSuccess !== ''}
        onClose={() => setMessageSuccess('')}
      />
      <SnackbarError title={messageError} show={messageError !== ''} onClose={() => setMessageError('')} />
    </>
  );
  return { messages, toggle };
}
