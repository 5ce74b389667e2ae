import { type CardEnvironment, getEnv, HTTP_STATUS } from './environment';

/** How the app that shows the card speaks for the member */
export interface Credentials {
  /** "Bearer " and the member's token */
  authorization: string;
  originApp: string;
  subscriptionKey: string;
  appVersion?: string;
}

/** Names are in lower case. */
export type HeaderSet = Record<string, string>;

export const createDefaultHeaders = (): HeaderSet => ({
  'content-type': 'application/json',
  accept: 'application/json',
});

export const withCredentials = (headers: HeaderSet, credentials: Credentials): HeaderSet => ({
  ...headers,
  authorization: credentials.authorization,
  originapp: credentials.originApp,
  'ocp-apim-subscription-key': credentials.subscriptionKey,
  ...(credentials.appVersion && { appversion: credentials.appVersion }),
});

interface CardResponse {
  status: number;
  ok: boolean;
  json(): Promise<unknown>;
}

/** What was answered, or why nothing was */
export type Exchange = [response: CardResponse | undefined, error?: unknown];

interface RequestOptions {
  headers: HeaderSet;
  method?: 'GET' | 'POST';
}

/** Never fails: it gives the failure. */
export async function request(
  url: string,
  body: object | undefined,
  { headers, method = 'POST' }: RequestOptions,
): Promise<Exchange> {
  try {
    // In a browser the app's own server would answer, with a page.
    if (!/^https?:/.test(url)) throw new Error('The programme has no address');
    const { default: axios } = await import('axios');
    const options = { url, method, headers, data: body, timeout: 30_000, validateStatus: () => true };
    const { status, data } = await axios.request(options);
    return [{ status, ok: status >= 200 && status < 300, json: async () => data }];
  } catch (error) {
    // The client's own error would carry the token and the code along.
    return [undefined, new Error((error as Error).message)];
  }
}

export const validateDNA = (
  body: { dna: string; memberNumber: string },
  headers: HeaderSet,
  env: CardEnvironment = getEnv(),
) => request(env.API_BASE_URL + env.API_ENDPOINT_DNA_VALIDATION, body, { headers });

export const validateAuthCode = (
  body: { code: string; memberNumber: string; transactionId: string },
  headers: HeaderSet,
  env: CardEnvironment = getEnv(),
) => request(env.API_BASE_URL + env.API_ENDPOINT_CODE_CONFIRMATION, body, { headers });

export const requestIncidentCreation = (
  body: { memberNumber: string },
  headers: HeaderSet,
  env: CardEnvironment = getEnv(),
) => request(env.API_BASE_URL + env.API_ENDPOINT_CREATE_INCIDENT, body, { headers });

export const getZoltConfigs = (headers: HeaderSet, env: CardEnvironment = getEnv()) =>
  request(env.API_ENDPOINT_ZOLT_CONFIG, undefined, { headers, method: 'GET' });

/** A code has gone out by SMS. */
export interface Challenge {
  transactionId: string;
  /** Seconds until another code may be asked for */
  codeExpirationTime: number;
  maskedPhone: string;
}

export type CardAnswer =
  | { kind: 'pin'; pin: string }
  | { kind: 'challenge'; challenge: Challenge }
  | { kind: 'incident'; lookupname: string }
  | { kind: 'tooManyTries'; retryAfter: number }
  | { kind: 'wrongCode' | 'expiredCode' | 'failed' };

/** What an answer means to the member */
export async function readAnswer([response]: Exchange): Promise<CardAnswer> {
  const body = Object(await response?.json());
  if (response?.ok && body.lookupname) return { kind: 'incident', lookupname: body.lookupname };
  switch (response?.status) {
    case HTTP_STATUS.OK:
      return body.pin ? { kind: 'pin', pin: String(body.pin) } : { kind: 'failed' };
    case HTTP_STATUS.UNAUTHORIZED:
      return body.transactionId ? { kind: 'challenge', challenge: body } : { kind: 'failed' };
    case HTTP_STATUS.TOO_MANY_REQUESTS:
      return { kind: 'tooManyTries', retryAfter: body.retryAfter };
    case HTTP_STATUS.BAD_REQUEST:
      return { kind: 'wrongCode' };
    case HTTP_STATUS.TIMEOUT:
      return { kind: 'expiredCode' };
    default:
      return { kind: 'failed' };
  }
}
