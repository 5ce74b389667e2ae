import type { AuthConfig, SignInProof } from '../platform';
import { isJson, isNo, isStrange, NotAskedError } from './failures';
import { navigate } from './navigation';
import { type Answer, TransportError } from './RestClient';
import { secretStorage, storage } from './storage';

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
  id_token?: string;
}

/** The member number that a token names. Whether it is true is for the programme to say. */
export function memberOf(token: string): string {
  const payload = token.split('.')[1] ?? '';
  return JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/'))).uid;
}

/** Nobody is signed in on this device any more. */
export async function forgetSession(): Promise<void> {
  await Promise.all([
    memberNumberStorage.remove(),
    loggedStorage.setItem(false),
    accessTokenStorage.remove(),
    refreshTokenStorage.remove(),
    expiredPointsAlertStorage.remove(),
  ]);
}

/** Ends a session that the programme no longer renews, and says so. */
export async function cleanupAndLogout(): Promise<void> {
  try {
    if (!(await memberNumberStorage.getItem())) return;
    await forgetSession();
  } catch {
    // A session that can't be removed has ended all the same.
  }
  navigate('ExpiredSession');
}

/** Asks the identity service. What went wrong comes without the form, which holds tokens. */
async function askIdentity<Data>(url: string, form: Record<string, string>): Promise<Answer<Data>> {
  const fields = Object.entries(form).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const { default: axios } = await import('axios');
  const request = { method: 'POST', url, headers: {} } as const;
  const { status, data, headers } = await axios
    .post<Data>(url, fields.join('&'), { timeout: 30_000, validateStatus: () => true })
    .catch((error: Error) => {
      throw new TransportError(error.message, request);
    });
  const answer = { status, data, headers: { ...headers } };
  if (isStrange(answer)) throw new TransportError('Somebody else has answered', request);
  if (status >= 400) throw new TransportError(`The identity service answered ${status}`, request, answer);
  return answer;
}

async function askForTokens(url: string, form: Record<string, string>): Promise<Tokens> {
  const answer = await askIdentity<Tokens>(url, form);
  if (!isJson(answer)) throw new TransportError('The answer is empty', { method: 'POST', url, headers: {} });
  return answer.data;
}

/** Has the tokens for what the sign-in pages gave. */
export const requestTokens = (
  { serviceConfiguration, clientId, redirectUrl }: AuthConfig,
  proof: SignInProof,
) =>
  askForTokens(serviceConfiguration.tokenEndpoint, {
    grant_type: 'authorization_code',
    client_id: clientId,
    redirect_uri: redirectUrl,
    ...proof,
  });

async function renewTokens(): Promise<Tokens> {
  const [config, refresh_token] = await Promise.all([
    appAuthConfigStorage.getItem(),
    refreshTokenStorage.getItem(),
  ]);
  if (!config || !refresh_token) throw new Error('Nobody has signed in on this device');
  const { serviceConfiguration, clientId } = config;
  return askForTokens(serviceConfiguration.tokenEndpoint, {
    grant_type: 'refresh_token',
    client_id: clientId,
    refresh_token,
  });
}

/** Tells the identity service that the stored tokens no longer count. */
export async function revokeTokens(): Promise<void> {
  const [config, ...tokens] = await Promise.all([
    appAuthConfigStorage.getItem(),
    refreshTokenStorage.getItem(),
    accessTokenStorage.getItem(),
  ]);
  if (!config) return;
  const { serviceConfiguration, clientId: client_id } = config;
  const stored = tokens.filter(token => token !== undefined);
  await Promise.all(
    stored.map(token => askIdentity(serviceConfiguration.revocationEndpoint, { token, client_id })),
  );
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
    const { access_token, refresh_token } = await renewTokens();
    if (!access_token || !refresh_token) return await cleanupAndLogout();
    await Promise.all([
      memberNumberStorage.setItem(memberOf(access_token)),
      loggedStorage.setItem(true),
      accessTokenStorage.setItem(access_token),
      refreshTokenStorage.setItem(refresh_token),
    ]);
  } catch (error) {
    // Who has lost the connection is still signed in.
    const isUnanswered = error instanceof TransportError && !isNo(error.response);
    if (!isUnanswered) await cleanupAndLogout();
    throw new NotAskedError(isUnanswered ? 'unreachable' : 'signedOut', error);
  }
}
