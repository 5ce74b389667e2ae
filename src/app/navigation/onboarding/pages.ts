import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { OnboardParams } from './OnboardPage';

declare module '~/app/core/page' {
  interface Pages {
    OnboardPage: OnboardParams;
  }
}

const { Stack } = AppPageNavigationType;

export const OnboardPageNavigation: PageList = {
  register: () => [page({ name: 'OnboardPage', navigation: Stack }, () => import('./OnboardPage'))],
};
