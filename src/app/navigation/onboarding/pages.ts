import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { OnboardParams } from './OnboardPage';

declare module '~/app/core/page' {
  interface Pages {
    OnboardPage: OnboardParams;
  }
}

export const OnboardPageNavigation: PageList = {
  register: () => [
    page({ name: 'OnboardPage', navigation: AppPageNavigationType.Stack }, () => import('./OnboardPage')),
  ],
};
