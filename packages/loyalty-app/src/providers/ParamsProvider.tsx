import { useState } from 'react';
import type { AnalyticsSource } from '../core/Analytics';
import type { Challenge, GeolocationKit, RateKit, RemoteConfigKit } from '../core/hostKits';
import { createProvider } from './createProvider';

/** What whoever shows the programme hands in. */
export interface HostParams extends AnalyticsSource {
  jwtToken: string;
  /** The member's CPF, eleven digits. */
  member: string;
  environment: string;
  onGoBack: () => void;
  onGoPartnerScreen?: () => void;
  onGoPartnerHome?: () => void;
  userLongitude: number;
  userLatitude: number;
  /** The screen that the member is meant to see first. */
  initialRoute: string;
  initialRouteParams: object;
  remoteConfig?: RemoteConfigKit;
  Geolocation?: GeolocationKit;
  Rate?: RateKit;
  AndroidMarket?: { Google: unknown };
  FBSettings?: { initializeSDK(): void };
  PushIOManager?: Record<string, (...values: unknown[]) => unknown>;
  RNPermissionRequest?: (permission: string) => Promise<string>;
  PERMISSIONS?: Record<string, Record<string, string>>;
  Recaptcha?: Challenge;
  fontFamily?: string;
  fontFamilyBold?: string;
  fontFamilySemibold?: string;
}

/** What can be set by itself, by the name of its setter */
const fields = {
  setJwtToken: 'jwtToken',
  setPartner: 'partner',
  setMember: 'member',
  setOnGoBack: 'onGoBack',
  setOnGoPartnerScreen: 'onGoPartnerScreen',
  setOnGoPartnerHome: 'onGoPartnerHome',
  setEnvironment: 'environment',
  setUserLongitude: 'userLongitude',
  setUserLatitude: 'userLatitude',
  setFontFamily: 'fontFamily',
  setFontFamilyBold: 'fontFamilyBold',
  setFontFamilySemibold: 'fontFamilySemibold',
  setInitialRoute: 'initialRoute',
  setInitialRouteParams: 'initialRouteParams',
  setAnalyticsObject: 'analytics',
  setAnalyticsFunction: 'analyticsFunction',
  setAnalyticsZQFunction: 'analyticsZQFunction',
  setUserPropertyZQFunction: 'userPropertyZQFunction',
  setLogPurchaseZQFunction: 'logPurchaseZQFunction',
  setGeolocation: 'Geolocation',
  setRate: 'Rate',
  setAndroidMarket: 'AndroidMarket',
  setRemoteConfig: 'remoteConfig',
  setFBSettings: 'FBSettings',
  setAdjustConfig: 'AdjustConfig',
  setAdjustEvent: 'AdjustEvent',
  setAdjust: 'Adjust',
  setPushIOManager: 'PushIOManager',
  setRNPermissionRequest: 'RNPermissionRequest',
  setPERMISSIONS: 'PERMISSIONS',
  setRecaptcha: 'Recaptcha',
} as const satisfies Record<string, keyof HostParams>;

type Setters = { [Name in keyof typeof fields]: (value: HostParams[(typeof fields)[Name]]) => void };

const initial: HostParams = {
  jwtToken: '',
  partner: '',
  member: '',
  environment: '',
  onGoBack: () => {},
  userLongitude: 0,
  userLatitude: 0,
  initialRoute: 'Home',
  initialRouteParams: {},
};

const friendlyNames: Record<string, string | undefined> = {
  WQ: 'Pomar Doce',
  KX: 'Ultri',
  QU: 'Calmi Quor',
  CT: 'Calmitov',
  ZL: 'Zolt',
};

const supermarkets = ['WQ', 'KX'];

const fontsOf = (partner: string) => ({
  ...(supermarkets.includes(partner)
    ? { fontFamily: 'Montserrat-Regular', fontFamilyBold: 'Montserrat-Bold' }
    : { fontFamily: 'NunitoSans-Regular', fontFamilyBold: 'NunitoSans-Bold' }),
  fontFamilySemibold: 'Montserrat-SemiBold',
});

function useParamsValue() {
  const [params, setParams] = useState(initial);
  const [expiredZoltControl, setExpiredZoltControl] = useState(true);

  /** Takes what is given; what isn't stays as it was. The fonts are the partner's. */
  const storeParams = (given: Partial<HostParams>) =>
    setParams(held => {
      const fonts = fontsOf(given.partner ?? held.partner);
      const changed = Object.entries({ ...given, ...fonts }).filter(
        ([name, value]) => value && value !== held[name as keyof HostParams],
      );
      return changed.length > 0 ? { ...held, ...Object.fromEntries(changed) } : held;
    });

  const [setters] = useState(() => {
    const set = (name: string) => (value: unknown) => setParams(held => ({ ...held, [name]: value }));
    return Object.fromEntries(
      Object.entries(fields).map(([setter, name]) => [setter, set(name)]),
    ) as unknown as Setters;
  });

  return {
    ...params,
    ...setters,
    partnerFriendlyName: friendlyNames[params.partner] ?? '',
    storeParams,
    expiredZoltControl,
    setExpiredZoltControl,
  };
}

export const [ParamsProvider, useParams] = createProvider(useParamsValue);
