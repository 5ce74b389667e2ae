import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import { BenviraProvider } from '~/app/benefits';
import { sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, renderApp } from '~/testing';
import { chooseShipping, chooseStore } from '../delivery/deliveryChoice';
import { checkSeenCart, seeCart } from '../gate/checkSeenCart';
import { findObjection, findOpenStep } from '../gate/orderGate';
import { renewCart } from '../gate/renewCart';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
// Loaded here, so that no test waits for the pages' code.
import '../../address/form/AddressUpdatePage';
import '../../address/list/AddressMenuBottomSheet';
import '../../address/list/NewAddressListPage';
import '../page/CheckoutPage';
import '../success/CheckoutSuccessPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const zipCode = '01310-100';
const products = [{ sku: 106000, skuString: '106000', qty: 1 }];
const PARTNERS = 311020;

const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));
const names = () => backend.operations.map(({ name }) => name);
const moved = /^O endereço de entrega mudou\. Confira o endereço e o total antes de finalizar\.$/;

/** The customer's address book as another phone changes it. */
const book = () => backend.state.customers.find(({ user }) => user.id === 1001)?.addresses ?? [];
const change = (name: string, fields: object) =>
  Object.assign(book().find(address => address.name === name) ?? {}, fields);

async function openCheckout(...others: number[]) {
  await renderApp({ customer });
  const items = others.map(sku => ({ sku, skuString: String(sku), qty: 1 }));
  await act(() => Container.get(CartProvider).addItems([...products, ...items]));
  await act(async () => Navigation.push('CheckoutPage'));
  await screen.findAllByRole('radio', { name: /^Receber em casa/ });
}
async function bringHome() {
  const [quote] = dataOf(await query('list-shipping', { products, zipCode })).listShipping;
  await act(async () => quote && chooseShipping(quote));
  await press('radio', /^Pix/);
}
async function holdInStore() {
  const found = dataOf(await query('nearest-stores', { location: { zipCode }, products }));
  const [store] = found.nearestStores.storesWithCompleteStock ?? [];
  await act(async () => store && chooseStore(store));
}
async function pickUp() {
  await holdInStore();
  await press('radio', /^Pix/);
  await press('radio', /^Eu vou retirar/);
}
async function finish() {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
}

test.each([
  ['has another number', () => change('Casa', { number: '900' }), /^Avenida Paulista, 900/],
  [
    'lies in another town',
    () => change('Casa', { street: 'Rua Barão de Jaguara', zipCode: '13015-904', city: 'Campinas' }),
    /Campinas/,
  ],
  ['was deleted', () => book().shift() && Object.assign(book()[0] ?? {}, { isDefault: true }), /, 300/],
])('an order whose address %s by now waits until its customer has seen that', async (_, changeBook, text) => {
  await openCheckout();
  await bringHome();
  changeBook();
  await finish();
  expect(await screen.findByText(moved)).toBeVisible();
  expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText(/^Avenida Paulista, 1578/)).toBeNull();
  expect(names()).not.toContain('CreateOrder');
});

test('it goes out with the next tap, and not while nobody can tell what stands in the address book', async () => {
  await openCheckout();
  await bringHome();
  backend.misbehave({ operation: 'address', kind: 'lost' });
  await finish();
  expect(await screen.findByText(/^Seu pedido não foi enviado/)).toBeVisible();
  expect(names()).not.toContain('CreateOrder');
  // Of two quick taps only the first counts.
  await act(() => new Promise(resolve => setTimeout(resolve, 2000)));
  await finish();
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
});

test.each([
  ['though the address has moved', () => change('Casa', { number: '900' })],
  [
    'though nobody can tell the address',
    () => backend.misbehave({ operation: 'address', kind: 'lost', times: 9 }),
  ],
])('what waits in a store is ordered %s', async (_, changeBook) => {
  await openCheckout();
  await pickUp();
  changeBook();
  await finish();
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
});

test('a subscription whose address has moved holds the order back, also where its first one is picked up', async () => {
  await openCheckout();
  const work = dataOf(await query('address')).addresses.find(({ name }) => name === 'Trabalho');
  const subscribed = Container.get(SubscriptionCartProvider);
  await act(() => subscribed.saveItem({ sku: '106000', quantity: 1, period: 1, frequency: 30 }));
  await act(async () => subscribed.setAddress(work));
  const seen = seeCart();
  change('Trabalho', { number: '900' });
  await act(() => renewCart(seen));
  expect(checkSeenCart({ seen })).toEqual({ message: expect.stringMatching(moved) });
});

test('what a partner brings holds the order back when its address has moved, though a store hands out the rest', async () => {
  await openCheckout(PARTNERS);
  await holdInStore();
  const { simpleProductList } = Container.get(CartProvider).state;
  const quotes = dataOf(await query('list-shipping', { products: simpleProductList, zipCode })).listShipping;
  const quote = quotes.find(({ sellerId }) => !sellerIsZQ(sellerId));
  await act(async () => quote && chooseShipping(quote));
  const seen = seeCart();
  change('Casa', { street: 'Rua Barão de Jaguara', zipCode: '13015-904', city: 'Campinas' });
  await act(() => renewCart(seen));
  expect(checkSeenCart({ seen })).toEqual({ message: expect.stringMatching(moved) });
});

test('a payroll debit that is outdated doesn’t hide that the address has changed', async () => {
  await renderApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
  const cart = Container.get(CartProvider);
  const benefits = Container.get(BenviraProvider);
  await act(() => cart.addItems(products));
  await act(async () => Navigation.push('CheckoutPage'));
  await press('button', 'Ativar benefício');
  const [quote] = dataOf(await query('list-shipping', { products, zipCode: '13015-904' })).listShipping;
  await act(async () => quote && chooseShipping(quote));
  await press('radio', /^Débito em folha/);
  await act(() => benefits.benviraDebit('123456'));
  const seen = seeCart();
  const joaquim = backend.state.customers.find(({ user }) => user.name.startsWith('Joaquim'));
  Object.assign(joaquim?.addresses[0] ?? {}, { number: '900' });
  backend.state.settings.newPrices = { 106000: 99.9 };
  await act(() => renewCart(seen));
  const form = { data: { payment: 'quorcalmitov_benvira' }, other: {}, error: {} };
  expect(findOpenStep({ form, seen })?.message).toMatch(/^O valor da compra mudou/);
  expect(findObjection({ form, seen })?.message).toMatch(/^O endereço de entrega mudou/);
  expect(findObjection({ form, seen: seeCart() })?.message).toMatch(/^O valor da compra mudou/);
});

describe('who comes back to the checkout', () => {
  const read = () => names().filter(name => name === 'Address').length;

  test('hears what has become of their address', async () => {
    await openCheckout();
    await act(async () => Navigation.push('CreditCardListPage'));
    change('Casa', { number: '900' });
    backend.state.settings.newPrices = { 106000: 99.9 };
    backend.misbehave({ operation: 'cart', kind: 'late', delay: 500 });
    await act(async () => Navigation.pop());
    // Whoever sees the address could order for it.
    await screen.findByText(/^Avenida Paulista, 900/);
    const both = /^O endereço de entrega mudou\. .+ O preço de um produto mudou\. /;
    expect(screen.getByText(both)).toBeVisible();
  });

  test.each([
    ['the app’s list', {}],
    ['the account package', { enable_micro_account: true, enable_micro_4x_account_address: true }],
  ])('hears nothing of another address that they have chosen in %s', async (_, config) => {
    backend.setRemoteConfig(config);
    await openCheckout();
    const isPackages = 'enable_micro_account' in config;
    if (isPackages) await waitFor(() => expect(packageService('AddressSelectionNavigation')).toBeTruthy());
    await press('button', 'Alterar ou editar endereço');
    // It is answered after the choice.
    const count = read();
    if (isPackages) await press('radio', /^Usar Trabalho/);
    else await fireEvent.press((await screen.findAllByText(/, 300/)).at(-1) as never);
    await waitFor(() => expect(Container.get(CheckoutPageProvider).deliveryAddress?.name).toBe('Trabalho'));
    await waitFor(() => expect(read()).toBeGreaterThan(count));
    await act(() => new Promise(resolve => setTimeout(resolve, 500)));
    expect(screen.queryByText(moved)).toBeNull();
  });

  test('hears nothing of another address that they choose while the cart is on its way, and all else once', async () => {
    await openCheckout();
    await act(async () => Navigation.push('CreditCardListPage'));
    backend.misbehave({ operation: 'cart', kind: 'late', delay: 1500 });
    await act(async () => Navigation.pop());
    await act(() => new Promise(resolve => setTimeout(resolve, 300)));
    const mother = dataOf(await query('address')).addresses.find(({ name }) => name === 'Mãe');
    await act(async () => mother && Container.get(CheckoutPageProvider).handleAddressTap(mother));
    await act(() => new Promise(resolve => setTimeout(resolve, 2500)));
    expect(screen.queryByText(moved)).toBeNull();

    change('Mãe', { number: '900' });
    backend.misbehave({ operation: 'address', kind: 'late', delay: 1000 });
    for (const _ of [1, 2]) {
      await act(async () => Navigation.push('CreditCardListPage'));
      await act(async () => Navigation.pop());
    }
    expect(await screen.findByText(moved)).toBeVisible();
  });

  test('hears nothing of what they have corrected, though the list has yet to show it', async () => {
    await openCheckout();
    await press('button', 'Alterar ou editar endereço');
    await fireEvent.press(await screen.findByLabelText('Editar endereço Casa'));
    await press('button', 'Editar endereço');
    await fireEvent.changeText(await screen.findByLabelText('Número'), '77');
    // Also the look before it is saved.
    backend.misbehave({ operation: 'address', kind: 'late', delay: 500, times: 3 });
    await fireEvent.press(
      (await screen.findAllByRole('button', { name: 'Salvar endereço' })).at(-1) as never,
    );
    await waitFor(() => expect(Navigation.isOnTop('NewAddressListPage')).toBe(true));
    await act(async () => Navigation.pop());
    expect(await screen.findByText(/^Avenida Paulista, 77/)).toBeVisible();
    await act(() => new Promise(resolve => setTimeout(resolve, 1000)));
    expect(screen.queryByText(moved)).toBeNull();
  });
});
