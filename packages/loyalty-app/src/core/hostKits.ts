import type { ComponentType, Ref } from 'react';

/** What the programme's own app hands in of the vendors' kits. Inside a shop there are none of them. */

export interface ChallengeProps {
  ref?: Ref<{ open(): void }>;
  siteKey?: string;
  /** The site that the key is made for */
  baseUrl?: string;
  size: 'invisible';
  onVerify(token: string): void;
  onExpire(): void;
  onError(): void;
}

/** Shows that a person is at work, when it is opened. */
export type Challenge = ComponentType<ChallengeProps>;

export interface AnalyticsKit {
  logEvent(name: string, parameters: object): Promise<void>;
  logScreenView(parameters: { screen_name: string; screen_class: string }): Promise<void>;
  /** Null for nobody; the same with a property. */
  setUserId(id: string | null): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
}

export interface RemoteConfigKit {
  setDefaults(values: Record<string, string>): Promise<unknown>;
  /** Takes what it fetched before as good for so many seconds. */
  fetch(seconds: number): Promise<void>;
  activate(): Promise<boolean>;
  getValue(key: string): { asString(): string };
}

export interface GeolocationKit {
  getCurrentPosition(
    onPosition: (position: { coords: { latitude: number; longitude: number } }) => void,
    onError: (error: unknown) => void,
    options?: object,
  ): void;
}

export interface RateKit {
  rate(options: object, onEnd: (hasRated: boolean) => void): void;
}

interface AttributionConfig {
  setExternalDeviceId(id: string): void;
}

export interface AttributionKit {
  AdjustConfig: {
    new (token: string, environment: string): AttributionConfig;
    EnvironmentSandbox: string;
    EnvironmentProduction: string;
  };
  AdjustEvent: new (token: string) => object;
  Adjust: {
    create(config: AttributionConfig): void;
    trackEvent(event: object): void;
    componentWillUnmount(): void;
  };
}
