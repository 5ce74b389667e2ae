import { calmiquorStrings, Localized } from '~/app/core/texts';
import type { OnboardingView } from '../analytics';

export interface OnboardingPage {
  id: string;
  title: string;
  description: string;
  image: string;
  sendEvent: OnboardingView;
}

const view = (name: string): OnboardingView => ({
  screenName: `onboarding_adesao_${name}`,
  category: 'adesao',
});

let pages: OnboardingPage[] | undefined;

/** What the programme offers, page by page. The first title is the same in both brands. */
export function OnboardingData(): OnboardingPage[] {
  const texts = Localized.strings.adherence.onboarding;
  pages ??= [
    {
      id: '1',
      title: calmiquorStrings.adherence.onboarding.onboardingCareTitle,
      description: texts.onboardingCareDescription,
      image: 'image.custom.adherence.womanDoctor',
      sendEvent: view('care'),
    },
    {
      id: '2',
      title: texts.onboardingRememberTitle,
      description: texts.onboardingRememberDescription,
      image: 'image.custom.adherence.smartphoneNotifyAdherence',
      sendEvent: view('remember'),
    },
    {
      id: '3',
      title: texts.onboardingIncentiveTitle,
      description: texts.onboardingIncentiveDescription,
      image: 'image.custom.adherence.pointsPack',
      sendEvent: view('incentive'),
    },
  ];
  return pages;
}
