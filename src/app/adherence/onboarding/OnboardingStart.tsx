import { Button } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { useEffect } from 'react';
import { Body, Link } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { onboardingEvents } from '../analytics';
import { AdherenceProvider } from '../state/AdherenceProvider';
import { OnboardingStep } from './OnboardingStep';

/** Where the customer joins the programme. */
export function OnboardingStart() {
  const texts = Localized.strings.adherence.onboarding;
  const customer = useCustomer();
  const [loading, submit] = useSubmission();
  useEffect(() => {
    const view = { screenName: 'onboarding_adesao_start', category: 'adesao' };
    onboardingEvents.initialOnboardingAdherence(view);
  }, []);
  const start = () => void submit(() => Container.get(AdherenceProvider).StartedAdherence());
  return (
    <OnboardingStep
      goBack
      topTitle={texts.onboardingTitle}
      image="image.custom.adherence.startAdherence"
      title={texts.onboardingStartTitle}
    >
      <Body center testID="Terms-Of-User">
        {`${texts.onboardingStartTermsOfUseOne.trim()} `}
        <Link role="link" onPress={() => Navigation.push('RegulationAdherence')}>
          {texts.onoboardingStartTermsOfUseTwo}
        </Link>
      </Body>
      <Button
        fullWidth
        styleType="conversion"
        label={texts.onboardingStartButton}
        loading={loading}
        onPress={customer ? start : () => openLogin()}
      />
    </OnboardingStep>
  );
}
