import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { commonStrings } from '~/app/core/texts';
import { commonTheme } from '~/app/core/theme';
import { closeLogin, closeLoginToTabBar } from './closeLogin';
import type { LoginParams } from './loginParams';

declare module '~/app/core/page' {
  interface Pages {
    LoginPage: LoginParams;
    AzureAdB2cLoginPage: LoginParams;
    PreLoginPage: LoginParams;
  }
}

const { Stack } = AppPageNavigationType;
const { buttonCloseLogin } = commonStrings.automationTestId.login;

const closeButton = (onTap: () => void) => ({
  id: 'close',
  icon: commonTheme.asset.navBar.close,
  leftAccessibilityLabel: buttonCloseLogin,
  leftTestID: buttonCloseLogin,
  onTap,
});

export const loginPage = page(
  {
    name: 'LoginPage',
    navigation: Stack,
    isPublic: true,
    topBar: { disableShadow: true, leftButtons: [closeButton(closeLogin)] },
  },
  () => import('./LoginPage'),
);

/** The logins that go by the identity service. */
export const AzureAdB2cNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'AzureAdB2cLoginPage',
        navigation: Stack,
        isPublic: true,
        topBar: { leftButtons: [closeButton(closeLoginToTabBar)] },
      },
      () => import('./AzureAdB2cLoginPage'),
    ),
    page(
      {
        name: 'PreLoginPage',
        navigation: Stack,
        isPublic: true,
        topBar: { leftButtons: [closeButton(closeLoginToTabBar)] },
      },
      () => import('./PreLoginPage'),
    ),
  ],
};
