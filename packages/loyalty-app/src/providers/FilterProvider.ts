import { apiClient } from '../core/clients';
import type { NavigationGroup, Refinement, SearchAnswer } from './CatalogProvider';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface Filter {
  label: string;
  url: string;
}

const initial = {
  /** As the member has chosen them, one after the other */
  filters: [] as Filter[],
  filterNavigation: [] as NavigationGroup[],
  /** The search that they refine */
  navigationUrl: '',
  refinementCrumbs: [] as { label: string; removeActionLink: string }[],
  categories: [] as Refinement[],
  prices: [] as Refinement[],
  filterPartners: [] as Refinement[],
  searchTerm: '',
  applyFilter: false,
  filterQuantity: 0,
  loadingFilterSearch: false,
  loadingCategory: false,
};

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Gives the answer, or an empty text. What a failed search held before stays. */
  async search(url: string): Promise<SearchAnswer | ''> {
    const { answer } = await self.load<SearchAnswer>({
      what: 'filters',
      flag: 'loadingFilterSearch',
      send: () => apiClient.get(url || 'search'),
      done: ({ data }, { refinementCrumbs }) => ({
        navigationUrl: url,
        filterNavigation: data.Navigations ?? [],
        refinementCrumbs: data.Breadcrumbs?.refinementCrumbs ?? refinementCrumbs,
      }),
    });
    return answer?.data.Breadcrumbs ? answer.data : '';
  },

  async getCategories(): Promise<void> {
    await self.load<SearchAnswer>({
      what: 'categories',
      flag: 'loadingCategory',
      send: () => apiClient.get('search'),
      done({ data: { Navigations = [] } }, state) {
        const [categories, prices, partners] = Navigations;
        return {
          navigationUrl: 'search',
          filterNavigation: Navigations,
          categories: categories?.refinements ?? state.categories,
          prices: prices?.refinements ?? state.prices,
          filterPartners: partners?.refinements ?? state.filterPartners,
        };
      },
    });
  },

  updateFilter: (label: string, url: string) =>
    self.change({ filters: [...self.read().filters, { label, url }] }),
  eraseFilter: (label: string) =>
    self.change({ filters: self.read().filters.filter(filter => filter.label !== label) }),
  cleanFilter: () => self.change({ filters: [], filterQuantity: 0 }),
  setFilters: (filters: Filter[]) => self.change({ filters }),
  setSearchTerm: (searchTerm: string) => self.change({ searchTerm }),
  setApplyFilter: (applyFilter: boolean) => self.change({ applyFilter }),
});

/** What narrows the search for rewards */
export const [FilterProvider, useFilter] = createProvider(() => useProviderState(initial, createOperations));
