import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
} from 'expo-location';

/** Some devices look for themselves for minutes. */
const PATIENCE = 8000;
/** With the customer's time to answer whether to switch the location on. */
const PATIENCE_WITH_QUESTION = 30_000;

/**
 * Where the device is now. When it is slow to say, or its location is switched off, where it last was. Android offers to
 * switch it on, which mustn't happen where nobody asked.
 */
async function findPosition(mayAsk: boolean): Promise<LocationObject | null | undefined> {
  try {
    const isAsking = mayAsk && !(await hasServicesEnabledAsync());
    const patience = isAsking ? PATIENCE_WITH_QUESTION : PATIENCE;
    const giveUp = new Promise<never>((_, reject) =>
      setTimeout(() => reject(new Error('Too slow')), patience),
    );
    return await Promise.race([getCurrentPositionAsync({ mayShowUserSettingsDialog: mayAsk }), giveUp]);
  } catch {
    return getLastKnownPositionAsync().catch(() => null);
  }
}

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

  /**
   * The customer is asked for anything only when `mayAsk` is true. Without it there is no location, nor when the
   * device doesn't know its own.
   */
  async getLocation(mayAsk = false, fractionDigits?: number): Promise<DeviceLocation> {
    const isAllowed = (await this.checkPermission()) || (mayAsk && (await this.requestPermission()));
    if (!isAllowed) return { hasChosenToActivateLocation: false };
    const position = await findPosition(mayAsk);
    if (!position) return { hasChosenToActivateLocation: true };
    const { coords } = position;
    const toText = (degrees: number) =>
      fractionDigits === undefined ? String(degrees) : degrees.toFixed(fractionDigits);
    return {
      location: { latitude: toText(coords.latitude), longitude: toText(coords.longitude) },
      hasChosenToActivateLocation: true,
    };
  }
}
