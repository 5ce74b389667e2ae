import type { Strings } from '~/app/core/texts';

export interface OnboardStep {
  title: string;
  description: string;
  /** Path of the step's picture. */
  img: string;
}

/** The steps that introduce the app itself. */
export function AppOnboardSteps({ components: { onboarding } }: Strings): OnboardStep[] {
  return [
    { ...onboarding.page1, img: 'image.onboard.appOnboardZivo' },
    { ...onboarding.page2, img: 'image.onboard.appOnboardBuy' },
    { ...onboarding.page3, img: 'image.onboard.appOnboardReminder' },
  ];
}
