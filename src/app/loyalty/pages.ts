import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { EmbeddedZoltNavigation } from './embedded/pages';
import { InformationZoltNavigation } from './information/pages';
import type { OneClickParams } from './OneClickPage';

declare module '~/app/core/page' {
  interface Pages {
    OneClickPage: OneClickParams | undefined;
    HomePageZolt: undefined;
  }
}

/** All pages of the programme in the shop. */
export const LoyaltyNavigation: PageList = {
  register: () => [
    ...EmbeddedZoltNavigation.register(),
    ...InformationZoltNavigation.register(),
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
