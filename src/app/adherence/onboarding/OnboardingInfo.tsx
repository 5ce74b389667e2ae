import { Localized } from '~/app/core/texts';
import { onboardingEvents } from '../analytics';
import { AdherencePage } from '../components/AdherencePage';
import { TopNavigator } from '../components/TopNavigator';
import { OnboardingComponent } from './OnboardingComponent';

/** Tells what the programme offers. */
export const OnboardingInfo = () => (
  <AdherencePage>
    <TopNavigator
      title={Localized.strings.adherence.onboarding.onboardingTitle}
      closeButton
      closeAnalytics={() => onboardingEvents.closeOnboardingAdherence()}
    />
    <OnboardingComponent />
  </AdherencePage>
);
