import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { EmbeddedZoltParams } from './EmbeddedZolt';

declare module '~/app/core/page' {
  interface Pages {
    EmbeddedZolt: EmbeddedZoltParams | undefined;
  }
}

const { Stack } = AppPageNavigationType;

export const EmbeddedZoltNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'EmbeddedZolt',
        navigation: Stack,
        showBottomBar: true,
        topBar: { isVisible: false },
        deeplinkingAuth: true,
        deeplinkingParams: [],
        // A swipe would leave the whole programme.
        screenOptions: { gestureEnabled: false },
      },
      () => import('./EmbeddedZolt'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
  ],
};
