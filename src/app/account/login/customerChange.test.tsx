import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessAvailabilityProvider } from '~/app/cart/shared';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation, openAppLink } from '~/app/core/navigation';
import { type Address, AuthProvider, openLogin, UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { backend, renderApp, startApp } from '~/testing';

const marina = { username: '52998224725', password: 'marina123' };
const lia = { username: '16180339805', password: 'lia12345' };
const dipirona = { sku: 101001, skuString: '101001', qty: 1 };

const store = new LocalDataSource();
const session = () => Container.get(UserProvider);
const cart = () => Container.get(CartProvider);
const name = () => session().state.user?.name;
const stack = () => Navigation.ref?.getRootState()?.routes.map(route => route.name);
const wait = (time = 30) => new Promise(resolve => setTimeout(resolve, time));

async function logIn(customer: typeof marina) {
  const answer = await mutate('login', { ...customer, rcToken: '' });
  if (answer) await session().login(answer.login.user, answer.login, () => true);
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('a guarded page asks for the login after a log-out in the same run, opened by a tap or by a link', async () => {
  await renderApp({ customer: marina });
  await act(async () => session().logout());
  await act(async () => Navigation.push('AccountEditPage'));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'LoginPage']));
  await act(async () => Navigation.popToRoot());
  await act(async () => openAppLink('calmitov://accountedit'));
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'LoginPage']));
});

test('a page that shows a customer shows the next one who logs in over it', async () => {
  await renderApp({ customer: marina });
  await act(async () => Navigation.push('AccountEditPage'));
  expect(await screen.findByDisplayValue('Marina Teles')).toBeTruthy();
  await act(async () => logIn(lia));
  expect(await screen.findByDisplayValue('Lia Andrade')).toBeTruthy();
  expect(screen.queryByDisplayValue('Marina Teles')).toBeNull();
  expect(stack()).toEqual(['BottomBar', 'AccountEditPage']);
});

describe('when a session has ended', () => {
  const expire = async () => {
    await renderApp({ customer: marina });
    await act(async () => Navigation.push('CheckoutPage'));
    await act(async () => Navigation.push('AddressCreatePage', {}));
    await fireEvent.changeText(await screen.findByLabelText('Nome do endereço'), 'Praia');
    await act(async () => session().expire());
    await waitFor(() => expect(stack()).toEqual([...pages, 'LoginPage']));
  };
  const pages = ['BottomBar', 'CheckoutPage', 'AddressCreatePage'];

  test('what was being typed waits beneath the login', async () => {
    await expire();
    // As the message about it does.
    await act(async () => openLogin());
    expect(stack()).toEqual([...pages, 'LoginPage']);
    await act(async () => logIn(marina));
    await act(async () => Navigation.pop());
    expect(stack()).toEqual(pages);
    expect(screen.getByDisplayValue('Praia')).toBeTruthy();
  });

  test('another customer finds nothing of it', async () => {
    await expire();
    await act(async () => logIn(lia));
    await act(async () => Navigation.pop());
    expect((await screen.findByLabelText('Nome do endereço')).props.value).toBe('');
  });

  test.each([
    [
      'the same customer goes on',
      marina,
      ['BottomBar', 'ProductDetailPage', 'AddressUpdatePage', 'LoginPage'],
    ],
    ['another one keeps the product alone', lia, ['BottomBar', 'ProductDetailPage', 'LoginPage']],
  ])('above a product and an address, %s', async (_, customer, left) => {
    await renderApp({ customer: marina });
    const address = dataOf(await query('address')).addresses?.[0] as Address;
    await act(async () => Navigation.push('ProductDetailPage', { sku: dipirona.sku }));
    await act(async () => Navigation.push('AddressUpdatePage', { address }));
    await fireEvent.changeText(await screen.findByLabelText('Nome do endereço'), 'Praia');
    await act(async () => session().expire());
    await waitFor(() => expect(stack()).toContain('LoginPage'));
    await act(async () => logIn(customer));
    await waitFor(() => expect(stack()).toEqual(left));
    await act(async () => Navigation.pop());
    expect(screen.queryAllByDisplayValue('Praia')).toHaveLength(customer === marina ? 1 : 0);
  });

  test.each([
    ['the same customer sees it after the login', marina, 'AddressUpdatePage'],
    ['another one never does', lia, 'BottomBar'],
  ])('whatever a sheet that was left open leads to, %s', async (_, customer, top) => {
    await renderApp({ customer: marina });
    const address = dataOf(await query('address')).addresses?.[0] as Address;
    const sheet = { address, addressQtdy: 3, handleLoading() {}, handleRefreshAddressList() {} };
    await act(async () => Navigation.push('AddressMenuBottomSheet', sheet));
    await screen.findByText('Editar endereço');
    await act(async () => session().expire());
    await fireEvent.press(screen.getByText('Editar endereço'));
    await waitFor(() => expect(stack()).toEqual(['BottomBar', 'AddressUpdatePage']));
    await act(async () => logIn(customer));
    await waitFor(() => expect(stack()?.at(-1)).toBe(top));
  });

  test('a page that is still opening waits beneath the login, too', async () => {
    await renderApp({ customer: marina });
    await act(async () => Navigation.push('CartPage'));
    await act(async () => {
      Navigation.push('CheckoutPage');
      await session().expire();
    });
    const left = ['BottomBar', 'CartPage', 'CheckoutPage'];
    await waitFor(() => expect(stack()).toEqual([...left, 'LoginPage']));
    await act(async () => logIn(marina));
    await act(async () => Navigation.pop());
    expect(stack()).toEqual(left);
  });

  test('who closes the login leaves the pages', async () => {
    await expire();
    await act(async () => Navigation.pop());
    await waitFor(() => expect(stack()).toEqual(['BottomBar']));
  });
});

test('who logs in over a living session gets nothing of the other customer', async () => {
  await startApp({ customer: marina });
  await cart().addItems([dipirona]);
  await Container.get(AccessAvailabilityProvider).setZipcode('80010-030');
  const { token, zoltToken } = session().getTokenData() ?? {};
  const onLogout = jest.fn();
  session().onLogout(onLogout);

  await logIn(lia);
  expect(name()).toBe('Lia Andrade');
  expect(onLogout).toHaveBeenCalledTimes(1);
  expect(cart().state.simpleProductList).toEqual([]);
  expect((await cart().queryCart())?.products).toEqual([]);
  expect(Container.get(AccessAvailabilityProvider).state.zipcode).toBe('');
  expect(Container.get(GlobalAddressProvider).getSelectedAddress()).toBeNull();
  const left = JSON.stringify([session().state, await store.getMultiple(await store.getAllKeys())]);
  for (const trace of ['Marina', 'marina@', '80010', '101001', token, zoltToken]) {
    expect(trace).toBeTruthy();
    expect(left).not.toContain(trace);
  }
});

test('who logs in again keeps the cart, whether the id comes as a number or as text', async () => {
  await startApp({ customer: marina });
  await cart().addItems([dipirona]);
  const answer = await mutate('login', { ...marina, rcToken: '' });
  if (answer)
    await session().login(
      { ...answer.login.user, id: String(answer.login.user.id) },
      answer.login,
      () => true,
    );
  expect(cart().state.productQuantity).toBe(1);
  expect((await cart().queryCart())?.products).toHaveLength(1);
});

describe('while a relogin after an update takes its time', () => {
  /** Gives the start that waits for it. */
  const update = async () => {
    await startApp({ customer: marina });
    await wait();
    await store.set('last-app-version', '1.0.0');
    backend.operations.length = 0;
    backend.misbehave({ operation: 'relogin', kind: 'late', delay: 400 });
    const start = startApp({ keepStorage: true });
    await waitFor(() => expect(backend.operations.map(({ name }) => name)).toContain('Relogin'));
    return { start };
  };

  test('another customer can log in, and stays who they are', async () => {
    const { start } = await update();
    expect(session().state.user).toBeUndefined();
    await logIn(lia);
    await start;
    await wait(500);
    expect(name()).toBe('Lia Andrade');
    await startApp({ keepStorage: true });
    expect(name()).toBe('Lia Andrade');
  });

  test('a cart that is begun stays', async () => {
    const { start } = await update();
    await cart().addItems([dipirona]);
    const { cartToken } = session().getTokenData() ?? {};
    expect(cartToken).toBeTruthy();
    await start;
    expect(name()).toBe('Marina Teles');
    expect(session().getTokenData()?.cartToken).toBe(cartToken);
    await wait();
    await startApp({ keepStorage: true });
    expect(session().getTokenData()).toMatchObject({ cartToken, token: expect.any(String) });
  });
});

test('a guest who taps what needs a customer gets to log in and keeps the cart', async () => {
  await startApp();
  await cart().addItems([dipirona]);
  const openLogin = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockImplementation();
  const show = jest.spyOn(FlashMessageService, 'show');
  await session().removeAccount(jest.fn());
  expect(openLogin).toHaveBeenCalledTimes(1);
  await query('address');
  expect(openLogin).toHaveBeenCalledTimes(1);
  expect(show).not.toHaveBeenCalled();
  expect(cart().state.productQuantity).toBe(1);
  expect((await cart().queryCart())?.products).toHaveLength(1);
});

test.each([
  ['too many requests', 429],
  ['a web page', 200],
  ['a web page that forbids', 403],
])('a renewal that is answered with %s leaves the customer logged in', async (_, status) => {
  await startApp({ customer: marina });
  session().setState({ expirationTimestamp: 1 });
  backend.misbehave({ operation: 'relogin', kind: 'http', status });
  expect((await query('address')).error).toBeDefined();
  expect(session().isLogged()).toBe(true);
  expect((await query('address')).error).toBeUndefined();
});
