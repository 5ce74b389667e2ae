import { apiClient } from '../core/clients';
import { answerOf } from '../core/failures';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { type CatalogInputs, toSearchPath } from './searchPath';
import { useUser } from './UserProvider';
import { useProviderState } from './useProviderState';

type Price = number | string | null;

/** The stamp on a reward's card, for as long as its promotion runs */
export interface PromotionalStamp {
  zolt_initialDatePromotional?: string;
  zolt_effectiveDatePromotional?: string;
  zolt_promotionalStampText?: string;
  zolt_hexadecimalBackgroundColorPromotionalStamp?: string;
  zolt_hexadecimalTextColorPromotionalStamp?: string;
}

export interface CatalogProduct extends PromotionalStamp {
  repositoryId: string;
  displayName: string;
  brand: string;
  category: string;
  availabilityStatus: boolean;
  primaryMediumImageURL: string | null;
  minActivePrice: Price;
  maxActivePrice: Price;
  childSkus?: { repositoryId: string; displayName: string; listPrice: Price; salePrice: Price }[];
}

export interface Refinement {
  label: string;
  /** What follows "search" in the path of the refined search */
  link: string;
  partnerImgUrl?: string;
}

export interface NavigationGroup {
  displayName: string;
  dimensionName: string;
  multiSelect: boolean;
  refinements: Refinement[];
}

export interface SearchAnswer {
  Products?: CatalogProduct[];
  Navigations?: NavigationGroup[];
  Breadcrumbs?: { refinementCrumbs: { label: string; removeActionLink: string }[] };
  lastRecNum?: number;
  totalNumRecs?: number;
  firstRecNum?: number;
  recsPerPage?: number;
}

const counters = { lastRecNum: 0, totalNumRecs: 0, firstRecNum: 0, recsPerPage: 0 };

const initial = {
  ...counters,
  catalogData: [] as CatalogProduct[],
  catalogNavigation: [] as NavigationGroup[],
  isLoadingCatalog: false,
  /** The last answer's status; 0 before the first one, anything else but 200 for a failure */
  apiCatalogStatus: 0 as number | string,
  searchUrl: 'search?',
  /** The search that these rewards answer, and their order; `searchUrl` and the order chosen may have gone on since. */
  catalogUrl: '',
  catalogOrder: '',
  offset: 0,
  orderBy: '',
  filterCount: 0,
};

const isPriced = ({ minActivePrice, maxActivePrice }: CatalogProduct) =>
  (minActivePrice ?? maxActivePrice ?? null) !== null;

const createOperations = (self: ProviderState<typeof initial, CatalogInputs>) => ({
  /** Searches the rewards. A later search counts, whichever answer comes last. */
  async getCatalog(
    url: string,
    offset = 0,
    limit = 12,
    orderBy?: string,
    searchTerm?: string,
  ): Promise<void> {
    const held = offset === 0 ? [] : self.read().catalogData;
    self.change(offset === 0 ? { offset, catalogUrl: url, catalogOrder: orderBy ?? '' } : { offset });
    await self.load<SearchAnswer>({
      what: 'rewards',
      flag: 'isLoadingCatalog',
      send: () => apiClient.get(toSearchPath(url, offset, limit, orderBy, searchTerm, self.inputs)),
      done({ status, data }, state) {
        if (status !== 200) return { apiCatalogStatus: status, catalogData: [] };
        const { Products, Navigations } = data;
        const counted = Object.keys(counters) as (keyof typeof counters)[];
        return {
          apiCatalogStatus: status,
          ...(Products && { catalogData: [...held, ...Products.filter(isPriced)] }),
          ...(Navigations && { catalogNavigation: Navigations }),
          ...Object.fromEntries(counted.map(name => [name, data[name] || state[name]])),
        };
      },
      failed: failure => ({
        catalogData: [],
        apiCatalogStatus: answerOf(failure)?.status ?? Object(failure).code ?? '',
      }),
    });
  },
  setCatalogData: (catalogData: CatalogProduct[]) => self.change({ catalogData }),
  setIsLoadingCatalog: (isLoadingCatalog: boolean) => self.change({ isLoadingCatalog }),
  setApiCatalogStatus: (apiCatalogStatus: number | string) => self.change({ apiCatalogStatus }),
  setSearchUrl: (searchUrl: string) => self.change({ searchUrl }),
  setOffset: (offset: number) => self.change({ offset }),
});

function useCatalogValue() {
  const { partner } = useParams();
  const { PartnerTier_c: tier } = useUser().user;
  return useProviderState(initial, createOperations, { partner, tier });
}

/** The rewards that a search found */
export const [CatalogProvider, useCatalog, CatalogContext] = createProvider(useCatalogValue);
