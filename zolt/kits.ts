import type {
  AnalyticsKit,
  AttributionKit,
  GeolocationKit,
  RateKit,
  RemoteConfigKit,
} from '@zq-bc/loyalty-app/src/core/hostKits';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';
import * as analytics from '~/platform/analytics';
import * as attribution from '~/platform/attribution';
import { setContactKey } from '~/platform/marketingCloud';
import { fetchAndActivate, getRemoteValue, setMinimumFetchInterval } from '~/platform/remoteConfig';
import { askForReview } from '~/platform/storeReview';

// The vendors' services, in the form in which the programme's app calls them.

export const analyticsKit: AnalyticsKit = {
  logEvent: async (name, parameters) => analytics.logEvent(name, parameters),
  logScreenView: async parameters => analytics.logEvent('screen_view', parameters),
  setUserId: async id => analytics.setUserId(id),
  setUserProperty: async (name, value) => analytics.setUserProperty(name, value ?? ''),
};

let defaults: Record<string, string> = {};

export const remoteConfigKit: RemoteConfigKit = {
  async setDefaults(values) {
    defaults = values;
  },
  async fetch(seconds) {
    setMinimumFetchInterval(seconds * 1000);
    await fetchAndActivate();
  },
  activate: async () => true,
  getValue: key => ({ asString: () => String(getRemoteValue(key) ?? defaults[key] ?? '') }),
};

export const Geolocation: GeolocationKit = {
  getCurrentPosition(onPosition, onError) {
    const find = async () => {
      const { location } = await Container.get(LocationProvider).getLocation(true);
      if (!location) throw new Error('Nobody tells where the device is');
      onPosition({
        coords: { latitude: Number(location.latitude), longitude: Number(location.longitude) },
      });
    };
    find().catch(onError);
  },
};

export const Rate: RateKit = {
  rate: (_options, onEnd) =>
    void askForReview().then(
      () => onEnd(true),
      () => onEnd(false),
    ),
};

class AdjustConfig {
  static readonly EnvironmentSandbox = 'sandbox';
  static readonly EnvironmentProduction = 'production';
  deviceId = '';

  constructor(
    readonly token: string,
    readonly environment: string,
  ) {}

  setExternalDeviceId(id: string): void {
    this.deviceId = id;
  }
}

class AdjustEvent {
  constructor(readonly token: string) {}
}

export const attributionKit: AttributionKit = {
  AdjustConfig,
  AdjustEvent,
  Adjust: {
    create: config => void attribution.logEvent('start', config),
    trackEvent: event => void attribution.logEvent('event', event),
    componentWillUnmount: () => {},
  },
};

/** Starts only after the member has agreed. */
export const FBSettings = {
  initializeSDK: () => void attribution.logEvent('social-networks', {}),
};

export const PushIOManager = {
  registerUserId: (id: unknown) => setContactKey(String(id)),
};
