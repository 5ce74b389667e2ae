import { useEffect, useState } from 'react';
import { onReturnToApp } from '~/platform/appState';
import { Container } from '../container';
import { askForLocation } from './askForLocation';
import { type DeviceLocation, LocationProvider } from './LocationProvider';

/**
 * Where the phone is: `null` when it may not or can't say, and nothing until that is known. It is asked again when the
 * customer comes back to the app, perhaps from the phone's settings.
 */
export function useDevicePosition() {
  const [position, setPosition] = useState<DeviceLocation['location'] | null>();
  useEffect(() => {
    const look = () => void findPosition().then(setPosition);
    look();
    return onReturnToApp(look);
  }, []);
  return { position, ask: () => void askForLocation().then(found => setPosition(found ?? null)) };
}

const findPosition = () =>
  Container.get(LocationProvider)
    .getLocation(false, 6)
    .then(({ location }) => location ?? null)
    .catch(() => null);
