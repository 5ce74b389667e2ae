import { LoginGuard } from '~/app/components/login-guard';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { BenviraModalParams } from './BenviraModal';
import type { BenviraCard } from './state/BenviraState';

declare module '~/app/core/page' {
  interface Pages {
    BenviraCardListPage: undefined;
    BenviraModal: BenviraModalParams;
    /** `benefitButtonClickedCheck`: the page that follows an order leads here. */
    BenviraCardDetailsPage: { card: BenviraCard; benefitButtonClickedCheck?: boolean };
  }
}

const { Overlay, Stack } = AppPageNavigationType;
const topBar = { title: { text: pageTitles.benefits } };

export const BenviraNavigation: PageList = {
  register: () => [
    page(
      { name: 'BenviraCardListPage', navigation: Stack, topBar, showBottomBar: true, deeplinkingAuth: true },
      () => import('./list/BenviraCardListPage'),
      LoginGuard({ popOnUnauthorized: true }),
    ),
    page(
      { name: 'BenviraCardDetailsPage', navigation: Stack, topBar, deeplinkingParams: [] },
      () => import('./detail/BenviraCardDetailsPage'),
    ),
    page({ name: 'BenviraModal', navigation: Overlay }, () =>
      import('./BenviraModal').then(module => module.BenviraModalClass),
    ),
  ],
};
