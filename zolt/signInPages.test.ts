import { lendTestPlatform } from '@zq-bc/loyalty-app/src/testing/programme';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { signInPages } from './signInPages';

jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

test('on Android only the address that the sign-in was begun for ends it, once', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  lendTestPlatform();
  const config = {
    clientId: 'mobile-zolt',
    redirectUrl: signInPages.redirectUrl,
    scopes: ['openid'],
    serviceConfiguration: {
      authorizationEndpoint: 'https://identity.example/authorize',
      tokenEndpoint: 'https://identity.example/token',
      revocationEndpoint: 'https://identity.example/revoke',
      endSessionEndpoint: 'https://identity.example/end',
    },
    additionalParameters: {},
  };
  expect(await signInPages.open(config)).toBeUndefined();
  const state = new URL(String(jest.mocked(openBrowserAsync).mock.calls[0]?.[0])).searchParams.get('state');

  const ended = jest.fn();
  /** The app is started by an address. */
  const startBy = async (query: string) => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${signInPages.redirectUrl}?${query}`);
    const stop = signInPages.onReturn?.(ended);
    await new Promise(resolve => setTimeout(resolve, 0));
    stop?.();
  };
  await startBy('code=stolen');
  await startBy('code=stolen&state=guessed');
  expect(ended).not.toHaveBeenCalled();
  await startBy(`code=true&state=${state}`);
  await startBy(`code=true&state=${state}`);
  const code_verifier = expect.stringMatching(/^.{43,}$/);
  expect(ended.mock.calls).toEqual([[config, { code: 'true', code_verifier }]]);
});
