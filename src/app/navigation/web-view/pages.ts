import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { WebViewParams } from './WebViewPage';

declare module '~/app/core/page' {
  interface Pages {
    WebViewPage: WebViewParams;
    ExchangeReturnConditions: undefined;
  }
}

const { Stack } = AppPageNavigationType;

export const WebViewNavigation: PageList = {
  register: () => [
    page({ name: 'WebViewPage', navigation: Stack, deeplinkingParams: [] }, () => import('./WebViewPage')),
    page(
      { name: 'ExchangeReturnConditions', navigation: Stack, deeplinkingParams: [] },
      () => import('./WebViewPage'),
    ),
  ],
};
