import { apiClient } from '../core/clients';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

export interface StoreLocation {
  locationId: string;
  name: string;
  address1: string;
  address2: string;
  city: string;
  stateAddress: string;
  postalCode: string;
  phoneNumber: string;
  /** In kilometres */
  distance: number;
}

interface LocationsAnswer {
  locations?: StoreLocation[];
  memberAddress: string;
  radius: number;
}

const initial = {
  locations: [] as StoreLocation[],
  /** Around where it was searched, and how far */
  addressLine: '',
  radius: '' as number | string,
  loading: false,
};

const createOperations = (self: ProviderState<typeof initial, { partner: string }>) => ({
  /** Looks for the partner's stores near a postal code or a position, for a SKU that they are to have. */
  async getLocations(
    postalCode?: string,
    latitude?: number,
    longitude?: number,
    partnerCode?: string,
    sku?: string,
  ): Promise<'found' | 'not found' | 'error'> {
    const code = String(postalCode ?? '');
    if (code.replace(/[^\d.\\]/g, '').length !== 8 && !(latitude && longitude)) return 'not found';

    self.change({ locations: [] });
    const place = code ? `postalCode=${encodeURIComponent(code)}` : `lat=${latitude}&lon=${longitude}`;
    const { partner } = self.inputs;
    const wanted = `${place}&partnerCode=${partnerCode || partner}${sku ? `&sku=${sku}` : ''}`;
    const listOf = ({ locations }: LocationsAnswer) => (Array.isArray(locations) ? locations : []);
    const { answer } = await self.load<LocationsAnswer>({
      what: 'stores',
      flag: 'loading',
      send: () => apiClient.get(`locations?${wanted}`),
      done: ({ data }) => ({
        locations: listOf(data),
        addressLine: data.memberAddress,
        radius: data.radius,
      }),
      failed: () => ({ locations: [], addressLine: '', radius: '' }),
    });
    if (!answer) return 'error';
    return listOf(answer.data).length > 0 ? 'found' : 'not found';
  },
  setLocations: (locations: StoreLocation[]) => self.change({ locations }),
});

function useLocationsValue() {
  const { partner } = useParams();
  return useProviderState(initial, createOperations, { partner });
}

/** Where a reward can be fetched */
export const [LocationsProvider, useLocations] = createProvider(useLocationsValue);
