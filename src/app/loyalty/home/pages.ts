/*
 * Registers the programme's home page as a stack page that can be reached by deep link and is
 * guarded by login. Its code is loaded through a dynamic import.
 */
import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';

/**
 * Adds the page to the app's typed list. `undefined` means that it takes no parameters.
 */
declare module '~/app/core/page' {
  interface Pages {
    HomePageZolt: undefined;
  }
}

const { Stack } = AppPageNavigationType;

export const HomeZoltNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'HomePageZolt',
        navigation: Stack,
        topBar: { showCenterLogo: true },
        showBottomBar: true,
        deeplinkingAuth: true,
      },
      () => import('./HomePageZolt'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};
