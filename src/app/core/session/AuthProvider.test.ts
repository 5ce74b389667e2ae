/*
 * Checks which login page the switches lead to, and which mutation renews the session before and
 * after the remote document changes.
 */
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { Navigation } from '../navigation';
import { AuthProvider, UserProvider } from '.';

const customer = { username: '52998224725', password: 'marina123' };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

// With the pre-login on, a customer who comes from it reaches the identity provider's page only if
// whitelisted as well; with it off, `enabledOauth` decides alone.
test.each([
  [{ enabledPreLogin: true, enabledOauth: true }, {}, 'PreLoginPage'],
  [
    { enabledPreLogin: true, enabledOauth: true },
    { fromPreLogin: true, whitelisted: true },
    'AzureAdB2cLoginPage',
  ],
  [{ enabledPreLogin: true, enabledOauth: true }, { fromPreLogin: true }, 'LoginPage'],
  [{ enabledPreLogin: true }, { fromPreLogin: true, whitelisted: true }, 'LoginPage'],
  [{ enabledOauth: true }, {}, 'AzureAdB2cLoginPage'],
  [{}, {}, 'LoginPage'],
])('with %p, a login asked for with %p opens %s', async (switches, options, page) => {
  await startApp();
  const navigate = jest.spyOn(Navigation, 'navigate').mockImplementation();
  const auth = Container.get(AuthProvider);
  auth.setState(switches);
  auth.navigateToLogin({ ...options, props: { zivo: { code: 'Z1' } } });
  expect(navigate).toHaveBeenLastCalledWith(page, { zivo: { code: 'Z1' }, navigateFromProvider: true });
});

test('the remote document changes the next renewal while the app runs', async () => {
  await startApp({ customer });
  const auth = Container.get(AuthProvider);
  const renewals = () =>
    backend.operations.map(({ name }) => name).filter(name => /relogin|refresh/i.test(name));
  await auth.refreshToken();
  // Subscribes before the document changes, so that the change can't slip by unnoticed; the second
  // renewal must wait until the listener has set `enabledOauth`, or it would still send `Relogin`.
  const isSwitched = new Promise<void>(resolve => {
    auth.subscribe(() => auth.isAuthEnabled() && resolve());
  });
  backend.setDocument('oauth', 'staging', { enable_azure_ad_b2c: true });
  await isSwitched;
  const { token } = await auth.refreshToken();
  expect(renewals()).toEqual(['Relogin', 'RefreshToken']);
  // `refreshToken` hands the new tokens to its caller without storing them, so the user's token is
  // still the old one.
  expect(token).not.toBe(Container.get(UserProvider).getToken());
});
