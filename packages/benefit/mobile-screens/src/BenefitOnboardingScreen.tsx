import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import { useVisit } from './components/useBenefits';

/** One of the six steps that explain the benefit area. */
export function BenefitOnboardingScreen({ route }: ScreenProps<'benefit/onboarding'>) {
  useVisit();
  return useRefInject('BenefitOnboardingContentFactory').create(route.params?.step ?? 1);
}
