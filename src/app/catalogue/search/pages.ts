import { AppPageNavigationType, type PageList, page } from '~/app/core/page';
import type { SortSheetParams } from './filters/applySort';
import type { SortFilterSelectorParams } from './filters/SortFilterSelectorPage';
import type { SearchResultsParams } from './results/SearchResultsParams';

declare module '~/app/core/page' {
  interface Pages {
    SearchResultsPage: SearchResultsParams;
    SortFilterSelectorPage: SortFilterSelectorParams;
    SortFilterBottomSheet: SortSheetParams;
  }
}

const { Overlay, Stack } = AppPageNavigationType;

export const SearchNavigation: PageList = {
  register: () => [
    page(
      {
        name: 'SearchResultsPage',
        navigation: Stack,
        isPublic: true,
        topBar: { isVisible: false },
        deeplinkingParams: ['term', 'campaignId', 'programId', 'zivoCode', 'facets', 'order'],
        deeplinkingParse: { categoryId: Number },
      },
      () => import('./results/SearchResultsPage'),
    ),
    page(
      { name: 'SortFilterSelectorPage', navigation: Overlay },
      () => import('./filters/SortFilterSelectorPage'),
    ),
    page(
      { name: 'SortFilterBottomSheet', navigation: Overlay, topBar: { statusBarWithOverlay: true } },
      () => import('./filters/SortFilterBottomSheet'),
    ),
  ],
};
