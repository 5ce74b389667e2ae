import { navigate } from './navigation';
import { secretStorage, storage } from './storage';

/** How the member last signed in, which a renewal of the tokens repeats. */
export interface AuthConfig {
  clientId: string;
  redirectUrl: string;
  scopes: string[];
  serviceConfiguration: {
    authorizationEndpoint: string;
    tokenEndpoint: string;
    revocationEndpoint: string;
    endSessionEndpoint: string;
  };
  additionalParameters: Record<string, string>;
}

export const memberNumberStorage = storage('@memberNumber');
export const loggedStorage = storage<boolean>('@isLogged');
export const appAuthConfigStorage = storage<AuthConfig>('@appAuthConfig');
export const accessTokenStorage = secretStorage('@accessTokenSec4u');
export const refreshTokenStorage = secretStorage('@refreshTokenSec4u');
export const idTokenStorage = secretStorage('@idTokenSec4u');
export const dnaStorage = storage('@DNA');
export const expiredPointsAlertStorage = storage('@EXPIRED-ZOLT-ALERT');

interface Tokens {
  access_token?: string;
  refresh_token?: string;
}

/** The member number that a token names. Whether it is true is for the programme to say. */
function memberOf(token: string): string {
  const payload = token.split('.')[1] ?? '';
  return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/'))).uid;
}

/** Ends a session that the programme no longer renews, and says so. */
export async function cleanupAndLogout(): Promise<void> {
  try {
    if (!(await memberNumberStorage.getItem())) return;
    await Promise.all([
      memberNumberStorage.remove(),
      loggedStorage.setItem(false),
      accessTokenStorage.remove(),
      refreshTokenStorage.remove(),
      expiredPointsAlertStorage.remove(),
    ]);
  } catch {
    // A session that can't be removed has ended all the same.
  }
  navigate('ExpiredSession');
}

async function requestTokens(): Promise<Tokens> {
  const [config, refreshToken] = await Promise.all([
    appAuthConfigStorage.getItem(),
    refreshTokenStorage.getItem(),
  ]);
  if (!config || !refreshToken) throw new Error('Nobody has signed in on this device');
  const form = { grant_type: 'refresh_token', refresh_token: refreshToken, client_id: config.clientId };
  const fields = Object.entries(form).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const { default: axios } = await import('axios');
  const { data } = await axios.post<Tokens>(config.serviceConfiguration.tokenEndpoint, fields.join('&'), {
    timeout: 30_000,
  });
  return data;
}

let running: Promise<void> | undefined;

/** Renews the member's tokens, once for everybody who asks meanwhile. The programme's own app only. */
export function refreshToken(): Promise<void> {
  running ??= renew().finally(() => {
    running = undefined;
  });
  return running;
}

async function renew(): Promise<void> {
  try {
    const { access_token, refresh_token } = await requestTokens();
    if (!access_token || !refresh_token) return await cleanupAndLogout();
    await Promise.all([
      memberNumberStorage.setItem(memberOf(access_token)),
      loggedStorage.setItem(true),
      accessTokenStorage.setItem(access_token),
      refreshTokenStorage.setItem(refresh_token),
    ]);
  } catch (error) {
    await cleanupAndLogout();
    throw error;
  }
}
