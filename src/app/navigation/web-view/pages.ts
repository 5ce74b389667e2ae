import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

export const WebViewNavigation: PageList = {
  register: () => [
    page({ name: 'WebViewPage', navigation: AppPageNavigationType.Stack, deeplinkingParams: [] }, () =>
      import('./WebViewPage').then(module => module.WebViewPage),
    ),
  ],
};
