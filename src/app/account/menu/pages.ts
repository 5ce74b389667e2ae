import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { commonTheme } from '~/app/core/theme';

declare module '~/app/core/page' {
  interface Pages {
    BackendPage: undefined;
    MoreMenuPage: undefined;
  }
}

const { Stack, TabBar } = AppPageNavigationType;

export const moreMenuTab = page(
  { name: 'MoreMenuPage', navigation: TabBar, header: { showLogo: true } },
  () => import('./MoreMenuPage'),
);

const closeButton = {
  id: 'close',
  icon: commonTheme.asset.navBar.close,
  color: commonTheme.color.secondary,
  leftAccessibilityLabel: commonStrings.automationTestId.closeModal,
};

export const DevToolsNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'BackendPage',
        navigation: Stack,
        topBar: { leftButtons: [closeButton], backgroundIsInverted: true, backButton: { visible: true } },
      },
      () => import('./BackendPage'),
    ),
  ],
};
