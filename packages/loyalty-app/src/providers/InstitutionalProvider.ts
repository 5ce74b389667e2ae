import { apiClient } from '../core/clients';
import { platform } from '../platform';
import { createProvider } from './createProvider';
import type { ProviderState } from './ProviderState';
import { type Fetched, UseFetch } from './UseFetch';
import { useProviderState } from './useProviderState';

export interface ContentPartner {
  id?: string;
  name?: string;
  title: string;
  linkUrl?: string;
  /** A path on the site of the programme's pictures */
  imageLink: string;
  zoltValueTitle?: string;
  zoltValueSubtitle?: string;
}

interface Section {
  title: string;
  /** With markup */
  subTitle: string;
  partner: ContentPartner[];
}

export interface InstitutionalJoin {
  junteZolt: { partners: Section };
}

export interface InstitutionalPDV {
  pagZolt: Section;
}

export interface InstitutionalBusiness {
  zoltParaEmpresas: {
    title: string;
    image: string;
    /** With markup */
    description: string;
    cards: { title: string; description: string; imgUrl: string }[];
    partner: { title: string; imageLink: string }[];
  };
}

export interface OnlineBrand {
  /** As the content service has them; some lists say `name`, `logoUrl` and so on instead. */
  text: string;
  imageUrl: string;
  zolt: string;
  colorBrand: string;
  linkUrl: string;
  commissionGroup: number;
}

export interface AffiliateBrand {
  id: string;
  title: string;
  name: string;
  imageLink: string;
  currency: string;
  predominantColor: string;
  commissionGroup: string;
}

const initial = {
  institutionalJoin: undefined as InstitutionalJoin | undefined,
  institutionalPDV: undefined as InstitutionalPDV | undefined,
  institutionalZolt2business: undefined as InstitutionalBusiness | undefined,
  isLoadingContent: false,
};
type State = typeof initial;

function createOperations(self: ProviderState<State>) {
  /** What was there before a failure stays. */
  const loader = (field: keyof State, page: string) => async (): Promise<void> => {
    await self.load({
      what: page,
      flag: 'isLoadingContent',
      send: () => apiClient.get(`content/${page}`),
      done: ({ data }) => ({ [field]: data }),
    });
  };

  return {
    getInstitutionalJoin: loader('institutionalJoin', 'app-junte-zolt'),
    getInstitutionalPDV: loader('institutionalPDV', 'PagZolt'),
    getInstitutionalZolt2business: loader('institutionalZolt2business', 'app-zolt-para-empresas'),

    /** Fails when the programme doesn't answer. */
    async getAffiliateBrands(hubId = ''): Promise<AffiliateBrand[]> {
      const { data } = await apiClient.get<AffiliateBrand[]>(
        `list-affiliate-brands?hubId=${encodeURIComponent(hubId)}`,
        {
          headers: {
            'Ocp-Apim-Subscription-Key': platform().settings.ZOLT_AFFILIATES_API_KEY,
            'Ocp-Apim-Trace': 'true',
          },
        },
      );
      return data;
    },

    // These two are hooks: take them out under a name that begins with "use", and call them on every rendering.
    getInstitutionalJoinPartner: function useJoinPartner() {
      return UseFetch<{ zoltParceiro: { partner: OnlineBrand[] } }>(client =>
        client.get('content/cat_parceiros'),
      );
    },
    getInstitutionalPartnerDetails: function usePartnerDetails(partnerKey: string): Fetched<object> {
      return UseFetch<object>(client => client.get(`content/joinDetails-${partnerKey}`));
    },
  };
}

/** What the programme's editors write of earning and paying with points */
export const [InstitutionalProvider, useInsitutional] = createProvider(() =>
  useProviderState(initial, createOperations),
);
