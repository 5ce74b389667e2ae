import { useEffect, useEffectEvent } from 'react';
import { apiClient } from '../core/clients';
import type { Answer } from '../core/RestClient';
import { useApiConfig } from './ApiConfigProvider';
import type { CatalogProduct, PromotionalStamp } from './CatalogProvider';
import { createProvider } from './createProvider';
import type { OnlineBrand } from './InstitutionalProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

/** A part of a page that the programme's editors have put together; its name says of which kind. */
export interface ContentComponent {
  name: string;
  configuration?: {
    /** With markup */
    webContent?: string;
    displayCollectionName?: string;
    products?: Record<string, unknown>[];
  };
}

export interface ContentPage {
  displayName: string;
  regions?: { components?: ContentComponent[] }[];
}

export interface CommerceBanner {
  id: string;
  title: string;
  image?: string;
  /** Where it leads, such as "ProductDetail::123" */
  searchlink?: string;
}

export interface RecommendedProduct
  extends PromotionalStamp,
    Pick<CatalogProduct, 'displayName' | 'brand' | 'minActivePrice' | 'maxActivePrice'> {
  id: string;
  /** One whole address */
  thumbImageURLs: string;
}

export interface ProductRecommendations {
  configuration?: { displayCollectionName: string; textButton: string };
  products?: RecommendedProduct[];
}

export interface BrandCategory {
  id: string;
  name: string;
  icon: string;
}

const initial = {
  productOptions: [] as ContentComponent[],
  productOptionsHeader: [] as ContentComponent[],
  productOptionsFooter: [] as ContentComponent[],
  displayName: '',
  loading: false,
  /** Some page shows what the partner recommends. */
  wantsCommerceContent: false,
  brandOptions: undefined as { zoltParceiro: { partner: OnlineBrand[] } } | undefined,
  loadingBrand: false,
  brandCategories: undefined as BrandCategory[] | undefined,
  categoryLoading: false,
  commerceBanners: { slides: [], baseBanner: {} } as {
    slides: CommerceBanner[];
    baseBanner: Partial<CommerceBanner>;
  },
  productRecommendations: {} as ProductRecommendations,
};
type State = typeof initial;

interface Inputs {
  partner: string;
  bannersUrl: string;
}

const partnersWithFiles = ['KX', 'QU', 'CT', 'WQ', 'ZL'];

/** The files stand on a site of their own, which is told nothing of the member. */
async function readFile<Data extends object>(url: string): Promise<Data> {
  const { default: axios } = await import('axios');
  const { data } = await axios.get<Data | string>(url, { timeout: 30_000 });
  // A site may answer with a page of its own.
  if (typeof data !== 'object') throw new Error(`${url} is no file`);
  return data;
}

async function readCommerceFiles({ partner, bannersUrl }: Inputs) {
  if (!partnersWithFiles.includes(partner)) throw new Error(`${partner} has no files`);
  const start = `${bannersUrl}/${partner.toLowerCase()}`;
  const [commerceBanners, productRecommendations] = await Promise.all([
    readFile<State['commerceBanners']>(`${start}-banner-config.json`),
    readFile<ProductRecommendations>(`${start}-vitrine.json`),
  ]);
  return { status: 200, headers: {}, data: { commerceBanners, productRecommendations } };
}

/** The regions that are more than a line between others */
const regionsOf = ({ regions = [] }: ContentPage): ContentComponent[][] =>
  regions.flatMap(({ components }) =>
    Array.isArray(components) && components[0]?.name !== '_ZoltSeparator' ? [components] : [],
  );

function createOperations(self: ProviderState<State, Inputs>) {
  /** A page without regions changes its name alone. */
  const pageLoader =
    (
      field: 'productOptions' | 'productOptionsHeader' | 'productOptionsFooter',
      pick: (regions: ContentComponent[][]) => ContentComponent[] | undefined,
    ) =>
    async (name: string): Promise<void> => {
      await self.load({
        what: field,
        flag: 'loading',
        send: () => apiClient.get(`content/${name}`),
        done({ status, data }: Answer<ContentPage>) {
          if (status !== 200) return {};
          const { displayName, regions } = data;
          return { displayName, ...(regions && { [field]: pick(regionsOf(data)) ?? [] }) };
        },
      });
    };

  return {
    getProductOptions: pageLoader('productOptions', regions => regions.flat()),
    getProductOptionsHeader: pageLoader('productOptionsHeader', regions =>
      regions.find(([first]) => first?.name === '_ZoltManualProductRecommendation'),
    ),
    getProductoptionsFooter: pageLoader('productOptionsFooter', ([, second]) => second),
    setProductOptions: (productOptions: ContentComponent[]) => self.change({ productOptions }),

    /** Loads the shops on the web where purchases bring points. */
    async getBrandOptions(): Promise<void> {
      await self.load<NonNullable<State['brandOptions']>>({
        what: 'brands',
        flag: 'loadingBrand',
        send: () => apiClient.get('content/cat_parceiros'),
        done: ({ data }) => ({ brandOptions: data }),
        failed: () => ({ brandOptions: undefined }),
      });
    },

    async getBrandCategories(): Promise<void> {
      await self.load<{ zoltParceiroCategorias: BrandCategory[] }>({
        what: 'brand categories',
        flag: 'categoryLoading',
        send: () => apiClient.get('content/cat_categorias'),
        done: ({ data }) => ({ brandCategories: data.zoltParceiroCategorias }),
        failed: () => ({ brandCategories: undefined }),
      });
    },

    /** Loads the partner's banners and recommended rewards. */
    async getCommerceContent(): Promise<void> {
      self.change({ wantsCommerceContent: true });
      // It is asked for again once the programme has told where the files are.
      if (!self.inputs.bannersUrl) return;
      await self.load({
        what: 'commerce',
        flag: 'loading',
        send: () => readCommerceFiles(self.inputs),
        done({ data: { commerceBanners, productRecommendations } }) {
          const slides = Array.isArray(commerceBanners.slides) ? commerceBanners.slides : [];
          return { commerceBanners: { ...commerceBanners, slides }, productRecommendations };
        },
      });
    },
  };
}

function useProductOptionsValue() {
  const { partner } = useParams();
  const { bannersUrl } = useApiConfig().config;
  const value = useProviderState(initial, createOperations, { partner, bannersUrl });
  const { wantsCommerceContent, getCommerceContent } = value;

  const loadLate = useEffectEvent(() => wantsCommerceContent && void getCommerceContent());
  useEffect(() => {
    if (bannersUrl) loadLate();
  }, [bannersUrl]);
  return value;
}

/** What the programme's editors show around the rewards */
export const [ProductOptionsProvider, useProductOptions] = createProvider(useProductOptionsValue);
