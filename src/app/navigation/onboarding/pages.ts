import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

export const OnboardPageNavigation: PageList = {
  register: () => [
    page({ name: 'OnboardPage', navigation: AppPageNavigationType.Stack }, () =>
      import('./OnboardPage').then(module => module.OnboardPage),
    ),
  ],
};
