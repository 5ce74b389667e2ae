import { platform } from '../platform';

export { version } from '../../package.json';

/** Whether this build is the programme's own app, not the one inside a shop. */
export const isStandAlone = (): boolean => platform().settings.DIST === 'app';

export const environments = {
  ZOLT_DEVELOPMENT: 'zolt_development',
  DEVELOPMENT: 'development',
  STAGING: 'staging',
  PRODUCTION: 'production',
} as const;

export const partnerInitials = {
  POMAR_DOCE: 'WQ',
  ULTRI: 'KX',
  CALMIQUOR: 'QU',
  CALMITOV: 'CT',
  ZOLT: 'ZL',
  VLO: 'VLO',
} as const;

type AddressSetting = 'ZOLT_API_URL' | 'ZOLT_CRYPTO_URL';

/** Under an unknown name there is no address, and requests fail without being sent. */
function addresses(setting: AddressSetting, path: string): Readonly<Record<string, string | undefined>> {
  const address = { get: () => platform().settings[setting] + path, enumerable: true };
  const names = Object.values(environments);
  return Object.defineProperties({}, Object.fromEntries(names.map(name => [name, address])));
}

export const BASE_URL = addresses('ZOLT_API_URL', 'app/v3/zolt/');
export const BASE_URL_NOT_LOGGED = addresses('ZOLT_API_URL', 'public/v3/zolt/');
export const BASE_URL_PIN = addresses('ZOLT_API_URL', 'app/v3/');
export const BASE_URL_KEP_COIN = addresses('ZOLT_CRYPTO_URL', 'crypto/v1/');
export const BASE_URL_KEP_CATALOG = addresses('ZOLT_CRYPTO_URL', '');

export const getBaseURL = (environment: string): string | undefined => BASE_URL[environment];

export const getSubscriptionKey = (): string => platform().settings.ZOLT_API_KEY;
export const getKepCoinOcpApimSubscriptionKey = (): string => platform().settings.ZOLT_CRYPTO_API_KEY;
export const getPINOcpApimSubscriptionKey = (): string => platform().settings.ZOLT_PIN_API_KEY;
/** Cards are turned into tokens with the public key alone; no secret one is in the app. */
export const getPaymentKeyPublic = (): string => platform().settings.ZOLT_CARD_GATEWAY_PUBLIC_KEY;

/** The partner's code as an authorisation value. */
export const toBearer = (token: string): string => (token.includes('Bearer') ? token : `Bearer ${token}`);
