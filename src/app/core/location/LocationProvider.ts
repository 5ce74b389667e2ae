import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export interface DeviceLocation {
  /** As texts, the form in which the back end takes them. */
  location?: { latitude: string; longitude: string };
  hasChosenToActivateLocation: boolean;
}

/** Where the device is. */
export class LocationProvider {
  async checkPermission(): Promise<boolean> {
    return (await getForegroundPermissionsAsync()).granted;
  }

  async requestPermission(): Promise<boolean> {
    return (await requestForegroundPermissionsAsync()).granted;
  }

  /** As above; "blocked" says that the phone won't ask any more. */
  async requestTypePermissions(): Promise<'granted' | 'denied' | 'blocked'> {
    const { granted, canAskAgain } = await requestForegroundPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  }

  /** The customer is asked for the permission only when `mayAsk` is true. Without it there is no location. */
  async getLocation(mayAsk = false, fractionDigits?: number): Promise<DeviceLocation> {
    const isAllowed = (await this.checkPermission()) || (mayAsk && (await this.requestPermission()));
    if (!isAllowed) return { hasChosenToActivateLocation: false };
    const { coords } = await getCurrentPositionAsync();
    const toText = (degrees: number) =>
      fractionDigits === undefined ? String(degrees) : degrees.toFixed(fractionDigits);
    return {
      location: { latitude: toText(coords.latitude), longitude: toText(coords.longitude) },
      hasChosenToActivateLocation: true,
    };
  }
}
