import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { OneClickParams } from './OneClickPage';

declare module '~/app/core/page' {
  interface Pages {
    OneClickPage: OneClickParams | undefined;
    HomePageZolt: undefined;
  }
}

export const OneClickNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'OneClickPage',
        navigation: AppPageNavigationType.Stack,
        topBar: { title: { text: 'Programa Zolt' } },
        deeplinkingAuth: true,
        deeplinkingParams: [],
      },
      () => import('./OneClickPage').then(module => module.OneClickPage),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};
