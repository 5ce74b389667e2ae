import { parseJson, secretStorage } from '@zq-bc/loyalty-app/src/core/storage';
import type { AuthConfig, SignInPages } from '@zq-bc/loyalty-app/src/platform';
import { AuthRequest } from 'expo-auth-session';
import { maybeCompleteAuthSession, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { buildEnvironment } from '~/platform/buildEnvironment';

const PATH = '/oauth2redirect';
const redirectUrl =
  (Platform.OS === 'web' ? window.location.origin : `${buildEnvironment.ZOLT_SCHEME}:`) + PATH;

/** A sign-in that Android's browser has been opened for, as JSON */
const begunStorage = secretStorage('@signIn');

interface Begun {
  state: string;
  code_verifier: string;
  config: AuthConfig;
}

/** What ends the sign-in that was begun, once. An address that anybody else has made does nothing. */
async function readReturn(address?: string | null) {
  if (!address?.startsWith(redirectUrl)) return undefined;
  const params = new URL(address).searchParams;
  const begun = parseJson(await begunStorage.getItem()) as Begun | undefined;
  if (!begun || params.get('state') !== begun.state) return undefined;
  await begunStorage.remove();
  const { config, code_verifier } = begun;
  return { config, proof: { code: params.get('code') ?? '', code_verifier } };
}

/** The identity service's pages, in a browser that lies over the app and keeps its entries from it. */
export const signInPages: SignInPages = {
  redirectUrl,

  async open(config) {
    const { clientId, scopes, serviceConfiguration, additionalParameters } = config;
    const request = new AuthRequest({
      clientId,
      redirectUri: redirectUrl,
      scopes,
      extraParams: { ...additionalParameters, response_mode: 'query' },
    });
    if (Platform.OS === 'android') {
      // There the browser is an app of its own. Whoever comes back without it is fetching a code, and may be gone for long.
      const address = await request.makeAuthUrlAsync(serviceConfiguration);
      const { state, codeVerifier: code_verifier = '' } = request;
      await begunStorage.setItem(JSON.stringify({ state, code_verifier, config } satisfies Begun));
      await openBrowserAsync(address);
      return undefined;
    }
    const result = await request.promptAsync(serviceConfiguration);
    if (result.type !== 'success') throw new Error(`The sign-in ended with "${result.type}"`);
    return { code: result.params.code ?? '', code_verifier: request.codeVerifier ?? '' };
  },

  onReturn(listener) {
    const receive = async (address?: string | null) => {
      const answer = await readReturn(address);
      if (answer) listener(answer.config, answer.proof);
    };
    const subscription = Linking.addEventListener('url', ({ url }) => void receive(url));
    void Linking.getInitialURL().then(receive);
    return () => subscription.remove();
  },
};

/** In a browser the pages have a window of their own. Tells whether this is that one, which has come back and closes. */
export const finishSignIn = (): boolean => maybeCompleteAuthSession().type === 'success';
