import { act, cleanup, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, NetworkStatusProvider, query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { backend, renderApp } from '~/testing';
import { chooseShipping } from '../delivery/deliveryChoice';
import { seeCart } from '../gate/checkSeenCart';
import { createOrder } from './createOrder';
import { keepOrderInDoubt, readOrderInDoubt } from './orderInDoubt';
import { PurchaseProvider } from './PurchaseProvider';
import { settleOrderInDoubt } from './settleOrderInDoubt';
// Loaded here, so that no test waits for the page's code.
import '../success/CheckoutSuccessPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const stage = () => Container.get(PurchaseProvider).state.stage;
const sent = () => backend.operations.filter(({ name }) => name === 'CreateOrder');

async function fillCart(): Promise<void> {
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku: 106000, skuString: '106000', qty: 1 }]);
  await cart.queryCart();
  const quotes = dataOf(
    await query('list-shipping', {
      products: cart.state.simpleProductList,
      zipCode: '01310-100',
    }),
  );
  const quote = quotes.listShipping[0];
  if (!quote) throw new Error('Nothing is delivered there');
  chooseShipping(quote);
}

const send = (payment: string) =>
  createOrder({ form: { data: { payment }, other: {}, error: {} }, seen: seeCart() });
const order = (payment: string) => act(() => send(payment));

async function restart(): Promise<void> {
  await cleanup();
  await renderApp({ keepStorage: true });
}

/** The order is made, but neither its answer nor the customer's list comes through. */
async function loseAnswer(): Promise<void> {
  backend.misbehave({ operation: 'create-order', kind: 'cut' });
  // The first list is asked for before the order goes out.
  const { fetch } = backend;
  jest.spyOn(globalThis, 'fetch').mockImplementation((async (url: string, init: RequestInit) => {
    if (sent().length > 0 && String(init.body).includes('ListOrder'))
      throw new TypeError('Network request failed');
    return fetch(url, init);
  }) as typeof globalThis.fetch);
  expect(await order('pix')).toEqual({});
  expect(stage()).toBe('inDoubt');
  // Another try sends nothing and says nothing else.
  expect(await order('pix')).toEqual({});
  expect([stage(), sent().length]).toEqual(['inDoubt', 1]);
  jest.restoreAllMocks();
}

test('an order whose answer got lost is shown with its Pix code when the app starts again', async () => {
  await renderApp({ customer });
  await act(fillCart);
  await loseAnswer();
  await restart();
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Copiar código' })).toBeOnTheScreen();
  expect(Container.get(CartProvider).state.simpleProductList).toEqual([]);
  expect(await readOrderInDoubt()).toBeNull();
});

test('who has to log in again while an order is on its way hears of it all the same', async () => {
  await renderApp({ customer });
  await act(fillCart);
  const session = Container.get(UserProvider);
  backend.misbehave({ operation: 'create-order', kind: 'late', delay: 500 });
  await act(async () => {
    const outcome = send('pix');
    while (sent().length === 0) await new Promise(resolve => setTimeout(resolve, 20));
    await session.expire();
    expect(await outcome).toEqual({});
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session.login(answer.login.user, answer.login, () => true);
    await settleOrderInDoubt();
  });
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
});

test('nobody waits for an order that was refused since its session had ended', async () => {
  await renderApp({ customer });
  await act(fillCart);
  backend.misbehave({ operation: 'create-order', kind: 'expired-token' });
  backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
  await order('pix');
  expect(sent()).toHaveLength(1);
  expect(Container.get(UserProvider).isLogged()).toBe(false);
  expect(await readOrderInDoubt()).toBeNull();
});

test('a cart that is filled after an order in doubt is another purchase', async () => {
  await renderApp({ customer });
  await act(fillCart);
  await loseAnswer();
  await act(fillCart);
  // The first tap brings the order in doubt to light; the customer may want the second one all the same.
  expect(await order('pix')).toEqual({});
  expect(await screen.findByText(/^Seu pedido \d+ foi realizado/)).toBeOnTheScreen();
  expect(sent()).toHaveLength(1);
  expect(await order('pix')).toMatchObject({ order: { payment: { type: 'pix' } } });
  expect(sent()).toHaveLength(2);
});

test('of an order that was never made the customer hears that too, and keeps the cart', async () => {
  await renderApp({ customer });
  await act(fillCart);
  const products = ['106000: 1'];
  const newest = backend.state.orders.find(({ customerId }) => customerId === 1001)?.order.idString ?? null;
  await keepOrderInDoubt({ before: newest, time: Date.now() - 600_000, payment: 'pix', products });
  await restart();
  expect(await screen.findByText(/^Seu último pedido não foi concluído/)).toBeOnTheScreen();
  await waitFor(async () => expect(await readOrderInDoubt()).toBeNull());
  expect(Container.get(CartProvider).state.simpleProductList).toHaveLength(1);
});

test('who waits for an order that is not listed, but took the cart along, is led to the orders', async () => {
  await renderApp({ customer });
  await keepOrderInDoubt({ before: null, time: Date.now() - 600_000, payment: 'pix', products: ['none: 1'] });
  await act(async () => void (await settleOrderInDoubt()));
  expect(await screen.findByText(/ela está em Meus pedidos/)).toBeOnTheScreen();
});

test('without a connection and with a full memory, an order in doubt is looked for again all the same', async () => {
  await renderApp({ customer });
  await act(fillCart);
  jest.spyOn(LocalDataSource.prototype, 'set').mockRejectedValue(new Error('The disk is full'));
  const network = Container.get(NetworkStatusProvider);
  await keepOrderInDoubt({ before: null, time: Date.now() - 600_000, payment: 'pix', products: ['none: 1'] });
  network.setState({ hasInternetConnection: false });
  const timers = jest.spyOn(globalThis, 'setTimeout');
  expect(await settleOrderInDoubt()).toBe(false);
  const lookAgain = timers.mock.calls.findLast(([, delay]) => delay === 5000)?.[0];
  timers.mockRestore();
  network.setState({ hasInternetConnection: true });
  await act(async () => lookAgain?.());
  expect(await screen.findByText(/^Seu último pedido não foi concluído/)).toBeOnTheScreen();
});
