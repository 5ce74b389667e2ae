import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import { pageTitles } from '~/app/core/texts';
import type { FilterIds } from './filter/storeFilters';
import type { Position, Store } from './Store';

declare module '~/app/core/page' {
  interface Pages {
    /** With the title of the offers flyers it lists only stores that have one. */
    StoreListPage: { isModal?: boolean; showDisclaimer?: boolean; title?: string };
    StoreDetailPage: { store: Store; userLocation?: Position };
    'Filtro de Lojas': {
      onApplyFilters: (filters: FilterIds) => void;
      activeFilters: FilterIds;
      location: Position;
      query: string;
    };
    TabloidViewerPage: { priceRangeId: number };
  }
}

const { Overlay, Stack } = AppPageNavigationType;

export const StoreNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'StoreListPage',
        navigation: Overlay,
        isWholePage: true,
        isPublic: true,
        showBottomBar: true,
        deeplinkingPath: 'stores',
        deeplinkingParams: [],
      },
      () => import('./list/StoreListPage'),
    ),
    page(
      {
        name: 'StoreDetailPage',
        navigation: Stack,
        isPublic: true,
        topBar: { title: { text: pageTitles.storeDetail } },
        deeplinkingParams: [],
      },
      () => import('./detail/StoreDetailPage'),
    ),
    page(
      { name: 'Filtro de Lojas', navigation: Stack, topBar: { disableShadow: true }, deeplinkingParams: [] },
      () => import('./filter/StoreFilterPage').then(module => module.StoreFilterPage),
    ),
  ],
};

export const TabloidViewerNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'TabloidViewerPage',
        navigation: Stack,
        isPublic: true,
        topBar: { title: { text: pageTitles.flyer } },
        deeplinkingParams: [],
        showBottomBar: true,
      },
      () => import('./flyer/TabloidViewerPage'),
    ),
  ],
};
