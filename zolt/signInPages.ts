import type { SignInPages } from '@zq-bc/loyalty-app/src/platform';
import { AuthRequest } from 'expo-auth-session';
import { maybeCompleteAuthSession } from 'expo-web-browser';
import { Platform } from 'react-native';
import { buildEnvironment } from '~/platform/buildEnvironment';

const PATH = '/oauth2redirect';

/** The identity service's pages, in a browser that lies over the app and keeps its entries from it. */
export const signInPages: SignInPages = {
  redirectUrl: (Platform.OS === 'web' ? window.location.origin : `${buildEnvironment.ZOLT_SCHEME}:`) + PATH,

  async open({ clientId, redirectUrl, scopes, serviceConfiguration, additionalParameters }) {
    const request = new AuthRequest({
      clientId,
      redirectUri: redirectUrl,
      scopes,
      extraParams: { ...additionalParameters, response_mode: 'query' },
    });
    const result = await request.promptAsync(serviceConfiguration);
    if (result.type !== 'success') throw new Error(`The sign-in ended with "${result.type}"`);
    const { codeVerifier = '' } = request;
    return { code: result.params.code ?? '', code_verifier: codeVerifier };
  },
};

/** In a browser the pages have a window of their own. Tells whether this is that one, which has come back and closes. */
export const finishSignIn = (): boolean => maybeCompleteAuthSession().type === 'success';
