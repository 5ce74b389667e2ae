import { Button } from '@zq-bc/design-system';
import { useEffect } from 'react';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { onboardingEvents } from '../analytics';
import { OnboardingStep } from './OnboardingStep';

/** Invites the customer into the programme. */
export function OnboardingWelcome() {
  const texts = Localized.strings.adherence.onboarding;
  useEffect(() => {
    const view = { screenName: 'onboarding_adesao_welcome', category: 'adesao' };
    onboardingEvents.initialOnboardingAdherence(view);
  }, []);
  return (
    <OnboardingStep
      topTitle={texts.onboardingTitle}
      image="image.custom.adherence.doctorOnboarding"
      title={texts.onboardingWelcomeTitle}
      description={texts.onboardingWelcomeDescription}
    >
      <Button
        fullWidth
        label={texts.onboardingWelcomeButtonText}
        onPress={() => Navigation.push('OnboardingInfo')}
      />
    </OnboardingStep>
  );
}
