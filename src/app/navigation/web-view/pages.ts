import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { WebViewParams } from './WebViewPage';

declare module '~/app/core/page' {
  interface Pages {
    WebViewPage: WebViewParams;
  }
}

export const WebViewNavigation: PageList = {
  register: () => [
    page({ name: 'WebViewPage', navigation: AppPageNavigationType.Stack, deeplinkingParams: [] }, () =>
      import('./WebViewPage').then(module => module.WebViewPage),
    ),
  ],
};
