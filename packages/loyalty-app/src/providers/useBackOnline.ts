import { useEffect, useEffectEvent } from 'react';
import { platform } from '../platform';

/** Runs each time that the device has a network again. */
export function useBackOnline(listener: () => void): void {
  const tell = useEffectEvent(listener);
  useEffect(() => {
    let wasConnected = true;
    return platform().onConnectivityChange(isConnected => {
      if (isConnected && !wasConnected) tell();
      wasConnected = isConnected;
    });
  }, []);
}
