import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

declare module '~/app/core/page' {
  interface Pages {
    HomePageZolt: undefined;
  }
}

export const HomeZoltNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'HomePageZolt',
        navigation: AppPageNavigationType.Stack,
        topBar: { showCenterLogo: true },
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      () => import('./HomePageZolt'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};
