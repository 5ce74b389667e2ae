import type { GeolocationKit } from '../core/hostKits';
import { createProvider } from './createProvider';
import { useParams } from './ParamsProvider';
import type { ProviderState } from './ProviderState';
import { useProviderState } from './useProviderState';

const initial = {
  latitude: undefined as number | undefined,
  longitude: undefined as number | undefined,
  /** The postal code that the member has typed, eight digits */
  cep: '',
  loading: false,
};

const createOperations = (self: ProviderState<typeof initial, { Geolocation?: GeolocationKit }>) => ({
  /** Gives what went wrong when the device can't be asked at all, as inside a shop. */
  getGeolocation(): unknown {
    self.change({ loading: true });
    try {
      const { Geolocation } = self.inputs;
      if (!Geolocation) throw new Error('Nobody tells where the device is');
      Geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => self.change({ latitude, longitude, loading: false }),
        () => self.change({ loading: false }),
        { timeout: 16_000 },
      );
      return undefined;
    } catch (failure) {
      self.change({ loading: false });
      return failure;
    }
  },
  setCEP: (cep: string) => self.change({ cep }),
});

function useGeolocationValue() {
  const { Geolocation } = useParams();
  return useProviderState(initial, createOperations, { Geolocation });
}

/** Where the member is */
export const [GeolocationProvider, useGeolocation] = createProvider(useGeolocationValue);
