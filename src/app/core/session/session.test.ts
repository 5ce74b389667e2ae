import { waitFor } from '@testing-library/react-native';
import { backend, startApp } from '~/testing';
import { GlobalAddressProvider, SelectedAddressType } from '../address';
import { Container } from '../container';
import { dataOf, mutate, query } from '../graphql';
import { FlashMessageService } from '../messages';
import { LocalDataSource } from '../storage';
import { setLastTime, shouldGetUser, UserProvider } from '.';

const customer = { username: '52998224725', password: 'marina123' };
const MINUTE = 60_000;

const store = new LocalDataSource();
const session = () => Container.get(UserProvider);
/** What the last start still does in the background comes to its end first. */
async function restart(): Promise<void> {
  await new Promise(resolve => setTimeout(resolve, 30));
  await startApp({ keepStorage: true });
}
const requests = (name: string) => backend.operations.filter(operation => operation.name === name);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('a login', () => {
  test('survives a restart, with the cart that was begun before it', async () => {
    await startApp();
    await session().setTokenData({ cartToken: 'carrinho' });
    await restart();
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session().login(answer.login.user, answer.login, () => true);
    await restart();
    expect(session().isLogged()).toBe(true);
    expect(session().state).toMatchObject({
      isLoggedOnSessionInit: true,
      notificationTokenSent: true,
      defaultAddress: { zipCode: expect.any(String) },
      tokenData: { token: answer?.login.token, cartToken: 'carrinho' },
    });
  });

  test('lies on the phone in cipher, except for records of earlier versions', async () => {
    await startApp({ customer });
    const { user } = session().state;
    const token = session().getToken() ?? '';
    const stored = JSON.stringify(await store.getMultiple(await store.getAllKeys()));
    for (const secret of [token, user?.cpf, user?.email]) expect(stored).not.toContain(secret);

    await store.set('sessionStore-tokenData', { token: 'antigo', expirationTime: 0 });
    await store.set('sessionStore-userData', user);
    await restart();
    expect(session().getToken()).toBe('antigo');
    expect(session().state.user).toMatchObject({ cpf: user?.cpf });
  });

  test('lasts its full time, and nine tenths from any later change on', async () => {
    const now = 1_800_000_000_000;
    jest.spyOn(Date, 'now').mockReturnValue(now);
    await startApp({ customer });
    expect(session().state.expirationTimestamp).toBe(now + 60 * MINUTE);
    await session().setTokenData({ ...session().getTokenData(), cartToken: 'carrinho' });
    expect(session().state.expirationTimestamp).toBe(now + 54 * MINUTE);
  });

  test('keeps a cart that gets its token meanwhile', async () => {
    await startApp();
    backend.misbehave({ operation: 'default-address', kind: 'late', delay: 20 });
    const answer = await mutate('login', { ...customer, rcToken: '' });
    const login = answer && session().login(answer.login.user, answer.login, () => true);
    await session().setTokenData({ cartToken: 'carrinho' });
    await login;
    await restart();
    expect(session().getTokenData()).toMatchObject({ token: answer?.login.token, cartToken: 'carrinho' });
  });

  test('whose tokens can no longer be read is over', async () => {
    await startApp({ customer });
    await store.set('sessionStore-tokenData', 'U2FsdGVkX1+unlesbar');
    await restart();
    expect(session().state).toMatchObject({ user: null, isLoggedOnSessionInit: false });
  });

  test.each([
    ['has closed the login', (leave: () => void) => leave()],
    ['has logged out', () => session().logout()],
  ])('comes to nothing for whoever %s while it was on its way', async (_, leave) => {
    await startApp();
    backend.misbehave({ operation: 'default-address', kind: 'late', delay: 20 });
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (!answer) throw new Error('Marina could not log in');
    let isOpen = true;
    const login = session().login(answer.login.user, answer.login, () => isOpen);
    await leave(() => {
      isOpen = false;
    });
    expect(await login).toBe(false);
    expect(session().isLogged()).toBe(false);
  });

  test('holds when the default address fails to come, which is asked for again', async () => {
    const show = jest.spyOn(FlashMessageService, 'show');
    await startApp();
    backend.misbehave({ operation: 'default-address', kind: 'http', times: 2 });
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session().login(answer.login.user, answer.login, () => true);
    expect(session().isLogged()).toBe(true);
    expect(session().state.defaultAddress).toBeUndefined();
    expect(show).not.toHaveBeenCalled();
    await restart();
    await waitFor(() => expect(session().state.defaultAddress?.zipCode).toBeTruthy());
  });

  test('lets nobody wait long for the default address, which follows', async () => {
    await startApp();
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (!answer) throw new Error('Marina could not log in');
    jest.useFakeTimers({ advanceTimers: true });
    backend.misbehave({ operation: 'default-address', kind: 'late', delay: 50_000 });
    const login = session().login(answer.login.user, answer.login, () => true);
    await jest.advanceTimersByTimeAsync(3000);
    expect(await login).toBe(true);
    await waitFor(() => expect(session().state.defaultAddress?.zipCode).toBeTruthy());
  }, 20_000);
});

test('the default address of the last start gives way when another phone has deleted it', async () => {
  await startApp({ customer });
  const held = session().state.defaultAddress;
  const { addresses = [] } = backend.state.customers.find(({ user }) => user.id === 1001) ?? {};
  addresses.splice(0, addresses.length, ...addresses.filter(({ id }) => id !== held?.id));
  await restart();
  expect(session().state.defaultAddress).toMatchObject({ id: held?.id });
  await session().askForPlace();
  expect(session().state.defaultAddress).toMatchObject({ id: addresses[0]?.id });
});

test('a late answer takes back no default address that the customer has chosen since', async () => {
  await startApp({ customer });
  const other = dataOf(await query('address')).addresses?.find(({ isDefault }) => !isDefault);
  backend.misbehave({ operation: 'default-address', kind: 'late', delay: 50 });
  const late = session().getUserAddress();
  session().setDefaultAddress(other);
  await late;
  expect(session().state.defaultAddress).toMatchObject({ id: other?.id });
});

test('the default address is the one that the customer had last, also after a restart', async () => {
  await startApp({ customer });
  const other = dataOf(await query('address')).addresses?.find(({ isDefault }) => !isDefault);
  session().setDefaultAddress(other);
  await restart();
  expect(session().state.defaultAddress).toMatchObject({ id: other?.id });
  session().setDefaultAddress(null);
  await restart();
  expect(session().state.defaultAddress).toBeUndefined();
});

test.each([
  ['stays', false],
  ['logs out before it is known whether they may choose a place', true],
])('the default address is selected for the customer alone, who %s', async (_, isGone) => {
  await startApp({ customer });
  const places = Container.get(GlobalAddressProvider);
  await places.clearGlobalAddress();
  backend.operations.length = 0;
  backend.misbehave({ operation: 'HasGlobalAddressAllowed', kind: 'late', delay: 50 });
  const selecting = session().setHasAddressDefault();
  await waitFor(() => expect(requests('HasGlobalAddressAllowed')).toHaveLength(1));
  if (isGone) await session().logout();
  await selecting;
  expect(places.getSelectedAddress() === null).toBe(isGone);
});

test.each([
  ['an ordinary log-out', [], 1],
  ['one that tells nobody', [false], 0],
  ['one that always clears and tells', [false, true], 1],
] as [string, [boolean?, boolean?], number][])('%s', async (_, options, calls) => {
  await startApp({ customer });
  const listener = jest.fn();
  session().onLogout(listener);
  // Belongs to a part of the app that hasn't been used.
  await store.set('sessionStore-zipcode', '80010030');
  await session().logout(...options);
  expect(await store.get('sessionStore-zipcode')).toBeNull();
  expect(listener).toHaveBeenCalledTimes(calls);
  expect(session().isLogged()).toBe(false);
  await restart();
  expect(session().state).toMatchObject({
    isLoggedOnSessionInit: false,
    user: null,
    tokenData: undefined,
  });
});

describe('an upgrade', () => {
  const upgradeFrom = async (version: string) => {
    await startApp({ customer });
    await store.set('last-app-version', version);
    await store.set('execution-counter', 7);
    backend.operations.length = 0;
  };

  test.each([
    ['4.9.3', null],
    ['4.20', 7],
    ['5.0.0', 7],
  ])('from %s leaves %p of the store', async (version, left) => {
    await upgradeFrom(version);
    await restart();
    expect(await store.get('execution-counter')).toBe(left);
    expect(requests('Relogin')).toHaveLength(left ? 0 : 1);
    expect(session().isLogged()).toBe(true);
  });

  test('lets nobody wait long for the default address', async () => {
    await upgradeFrom('4.9.3');
    jest.useFakeTimers({ advanceTimers: true });
    backend.misbehave({ operation: 'default-address', kind: 'late', delay: 50_000 });
    const start = restart();
    await waitFor(() => expect(requests('DefaultAddress')).toHaveLength(1));
    await jest.advanceTimersByTimeAsync(3000);
    await start;
    expect(session().isLogged()).toBe(true);
  }, 20_000);

  test('without a connection logs the customer in at the next start', async () => {
    await upgradeFrom('4.9.3');
    backend.misbehave({ operation: 'relogin', kind: 'lost' });
    await restart();
    expect(session().state.isLoggedOnSessionInit).toBe(false);
    await restart();
    expect(session().isLogged()).toBe(true);
  });
});

test('a relogin that remote config orders happens once', async () => {
  backend.setRemoteConfig({ force_logout_v4_20_x: true });
  await startApp({ customer });
  await store.remove('sessionStore-alreadyForcedLogoutVersion4_20_x');
  backend.operations.length = 0;
  await restart();
  await restart();
  expect(requests('Relogin')).toHaveLength(1);
  expect(session().isLogged()).toBe(true);
});

test('requests that begin together share one session id', async () => {
  await startApp();
  session().cleanState();
  const read = jest.spyOn(LocalDataSource.prototype, 'get');
  await Promise.all(['01310100', '80010030'].map(zipCode => query('address-by-zipcode', { zipCode })));
  expect(read.mock.calls.filter(([key]) => key === 'sessionStore-sessionId')).toHaveLength(1);
  const ids = requests('AddressByZipCode').map(({ headers }) => headers['x-session-id']);
  expect(ids).toEqual(Array(2).fill(session().state.sessionId));
});

test('the next address is selected only when the selected one was removed', async () => {
  await startApp({ customer });
  const selected = Container.get(GlobalAddressProvider);
  const [first, second] = dataOf(await query('address')).addresses ?? [];
  if (!first || !second) throw new Error('The customer needs two addresses');
  await selected.setSelectedAddress({ ...first, type: SelectedAddressType.USER_ADDRESS });
  const remove = (id: string) => session().deleteAddress(undefined, undefined, undefined, id);

  await remove(second.id);
  backend.misbehave({ operation: 'remove-address', kind: 'error' });
  await remove(first.id);
  expect(selected.getSelectedAddress()?.id).toBe(first.id);
  await remove(first.id);
  expect(selected.getSelectedAddress()?.id).toBe(second.id);
});

test('the customer is due to be fetched again after a day, or when the clock was ahead', async () => {
  await startApp();
  const now = Date.now();
  await setLastTime();
  const clock = jest.spyOn(Date, 'now');
  clock.mockReturnValue(now + 23 * 60 * MINUTE);
  expect(await shouldGetUser()).toBe(false);
  clock.mockReturnValue(now + 25 * 60 * MINUTE);
  expect(await shouldGetUser()).toBe(true);
  // The phone's clock was wrong by days, and was set right.
  clock.mockReturnValue(now - 48 * 60 * MINUTE);
  expect(await shouldGetUser()).toBe(true);
});
