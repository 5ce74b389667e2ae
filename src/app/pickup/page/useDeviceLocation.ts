import { useEffect, useEffectEvent, useState } from 'react';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { type DeviceLocation, LocationProvider } from '~/app/core/location';
import { captureException } from '~/app/core/logging';
import { onReturnToApp } from '~/platform/appState';
import { pickUpEvents } from '../choice/pickUpEvents';

const FRACTION_DIGITS = 6;

interface LocationState {
  location?: DeviceLocation['location'];
  isLocating: boolean;
  pageError?: 'network_error' | 'location_error';
}

async function readLocation(mayAsk: boolean): Promise<LocationState> {
  const isLocating = false;
  if (!Container.get(NetworkStatusProvider).state.hasInternetConnection) {
    pickUpEvents.located('empty_state');
    return { isLocating, pageError: 'network_error' };
  }
  const provider = Container.get(LocationProvider);
  const answer = await provider.getLocation(mayAsk, FRACTION_DIGITS).catch(captureException);
  const location = answer?.location;
  pickUpEvents.located(location ? 'solicitar_acesso_ao_gps' : 'erro_de_rede');
  // Who wasn't asked yet has refused nothing.
  const hasFailed = !location && (mayAsk || answer?.hasChosenToActivateLocation !== false);
  return { isLocating, location, pageError: hasFailed ? 'location_error' : undefined };
}

/** Where the device is. At first that is only looked up when the customer has allowed it before. */
export function useDeviceLocation(): LocationState & { locate: (mayAsk: boolean) => void } {
  const [state, setState] = useState<LocationState>({ isLocating: true });
  const locate = (mayAsk: boolean) => {
    setState({ isLocating: true });
    void readLocation(mayAsk).then(setState);
  };
  const start = useEffectEvent(() => locate(false));
  // The permission may have been given in the phone's settings.
  const handleReturn = useEffectEvent(() => {
    if (state.pageError === 'location_error') locate(false);
  });
  useEffect(() => {
    start();
    return onReturnToApp(() => handleReturn());
  }, []);
  return { ...state, locate };
}
