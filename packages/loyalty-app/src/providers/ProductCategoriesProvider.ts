import { apiClient } from '../core/clients';
import type { Refinement, SearchAnswer } from './CatalogProvider';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface ProductCategory {
  repositoryId: string;
  displayName: string;
  active: boolean;
  /** What follows "search" in the path of its rewards */
  searchLink: string;
  /** A path on the site of the programme's pictures */
  ImageUrl: string | null;
}

export interface ProductCategories {
  displayName: string;
  childCategories: ProductCategory[];
}

const initial = {
  productCategories: undefined as ProductCategories | undefined,
  loading: false,
  priceCarousel: [] as Refinement[],
  partnersCarousel: [] as Refinement[],
};

const noCarousels = { priceCarousel: [], partnersCarousel: [] };

const createOperations = (self: ProviderState<typeof initial>) => ({
  /** Is over at once; `loading` tells of the categories. */
  async getProductCategories(rootCategory: string): Promise<void> {
    const root = encodeURIComponent(`${rootCategory.toLowerCase()}-categories`);
    void self.load<ProductCategories>({
      what: 'categories',
      flag: 'loading',
      send: () => apiClient.get(`products/categories?maxLevel=2&rootCategory=${root}`),
      done: ({ data }) => ({
        productCategories: {
          ...data,
          childCategories: data.childCategories.filter(({ active }) => active === true),
        },
      }),
    });
  },

  /** Loads what the explore page leads to: ranges of points, and partners. */
  async getPriceAndPartners(): Promise<void> {
    await self.load<SearchAnswer>({
      what: 'carousels',
      flag: 'loading',
      send: () => apiClient.get('search'),
      done({ status, data: { Navigations = [] } }) {
        if (status !== 200) return noCarousels;
        if (Navigations.length === 0) return {};
        const find = (name: string) =>
          Navigations.find(({ dimensionName }) => dimensionName === name)?.refinements;
        const partnersCarousel = find('sku.zolt_seller');
        const priceCarousel = find('zolt.pointsPriceRange');
        return partnersCarousel && priceCarousel ? { partnersCarousel, priceCarousel } : noCarousels;
      },
      failed: () => noCarousels,
    });
  },

  setProductCategories: (productCategories: ProductCategories | undefined) =>
    self.change({ productCategories }),
});

/** Screens import it as `useProductCategories`: without the capital the compiler takes it for no hook and calls it once. */
export const [ProductCategoriesProvider, useproductCategories] = createProvider(() =>
  useProviderState(initial, createOperations),
);
