import { Navigation } from '~/app/core/navigation';
import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { CollectionParams } from './collections/CollectionPage';
import type { Combo } from './combos/combo';
import type { LoyaltySelectionParams } from './loyalty-selection/LoyaltySelectionParams';
import type { RatingsParams } from './ratings/RatingsPage';
import { lendSearchToHeader } from './search/lendSearchToHeader';
import { SearchNavigation } from './search/pages';

export { CategoryNavigation, categoriesTab } from './categories/pages';

declare module '~/app/core/page' {
  interface Pages {
    RatingsPage: RatingsParams;
    DiscountComboPage: Partial<Combo>;
    CollectionPage: CollectionParams;
    SQAListPage: undefined;
    SearchResultsPageZolt: LoyaltySelectionParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;

lendSearchToHeader();

export const ProductsNavigation: PageList = {
  register: () => [
    ...SearchNavigation.register(),
    page(
      {
        name: 'RatingsPage',
        navigation: Stack,
        isPublic: true,
        topBar: { title: { text: pageTitles.ratings } },
      },
      () => import('./ratings/RatingsPage'),
    ),
    page(
      {
        name: 'DiscountComboPage',
        navigation: Stack,
        isPublic: true,
        topBar: {
          title: { text: pageTitles.discountCombo },
          leftButtons: [{ id: 'closeOrBack', icon: 'icon.atomic.close', onTap: Navigation.close }],
          isVisibleCartButton: true,
        },
      },
      () => import('./combos/DiscountComboPage'),
    ),
    page(
      {
        name: 'CollectionPage',
        navigation: Overlay,
        isWholePage: true,
        isPublic: true,
        showBottomBar: false,
        deeplinkingPath: 'collection',
        deeplinkingParams: ['id', 'sqa'],
        deeplinkingRequiredParams: ['id'],
        deeplinkingParse: { id: Number, sqa: Boolean },
      },
      () => import('./collections/CollectionPage'),
    ),
    page(
      {
        name: 'SQAListPage',
        navigation: Stack,
        showBottomBar: false,
        deeplinkingPath: 'sqa',
        topBar: { title: { text: pageTitles.combos } },
      },
      () => import('./collections/SQAListPage'),
    ),
    page(
      {
        name: 'SearchResultsPageZolt',
        navigation: Stack,
        isPublic: true,
        showBottomBar: true,
        topBar: { title: { text: pageTitles.productSelection }, isVisibleCartButton: true },
      },
      () => import('./loyalty-selection/SearchResultsPageZolt'),
    ),
  ],
};
