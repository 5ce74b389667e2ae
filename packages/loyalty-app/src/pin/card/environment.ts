import { BASE_URL, BASE_URL_PIN, environments } from '../../core/settings';

export interface CardEnvironment {
  API_BASE_URL: string;
  API_ENDPOINT_DNA_VALIDATION: string;
  API_ENDPOINT_CODE_CONFIRMATION: string;
  API_ENDPOINT_CREATE_INCIDENT: string;
  API_ENDPOINT_ZOLT_CONFIG: string;
  /** The help centre answers within so many days. */
  INCIDENT_DAYS_WAIT_TIME: number;
}

/** Where the card asks. Under an unknown name there is no address, and requests fail without being sent. */
export const getEnv = (name: string = environments.STAGING): CardEnvironment => ({
  API_BASE_URL: BASE_URL_PIN[name] ?? '',
  API_ENDPOINT_DNA_VALIDATION: 'pin/v1/device/dna',
  API_ENDPOINT_CODE_CONFIRMATION: 'pin/v1/device/code',
  API_ENDPOINT_CREATE_INCIDENT: 'pin/v1/device/incident',
  API_ENDPOINT_ZOLT_CONFIG: BASE_URL[name] ? `${BASE_URL[name]}config` : '',
  INCIDENT_DAYS_WAIT_TIME: 5,
});

export const HTTP_STATUS = {
  OK: 200,
  CREATED: 201,
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  FORBIDDEN: 403,
  TIMEOUT: 408,
  TOO_MANY_REQUESTS: 429,
} as const;

/** Digits of the code that comes by SMS */
export const TOKEN_SIZE = 6;
export const TOTAL_PIN_NUMBERS = 4;
