import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { BenviraProvider } from '~/app/benefits';
import { AnalyticsService } from '~/app/core/analytics';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
/** Sold in kits of two, and cheaper with two of Benedita's benefits. */
const sku = 101202;

const cart = () => act(() => Container.get(CartProvider).queryCart());
const prices = (text: string) => text.replaceAll('\u00a0', ' ');

test('a kit comes whole into the cart, at the price that the page tells', async () => {
  await renderApp({ page: 'ProductDetailPage', params: { sku } });
  await fireEvent.press(await screen.findByRole('button', { name: 'Comprar kit' }));
  expect(await screen.findAllByText('2 produtos adicionados à cesta')).not.toHaveLength(0);
  const [line] = (await cart())?.products ?? [];
  expect(line).toMatchObject({ sku, qty: 2 });
  expect(screen.getAllByText(prices(line?.price?.label ?? ''))).not.toHaveLength(0);
});

test('a kit of a controlled medicine is asked about before it is bought', async () => {
  await renderApp({ page: 'ProductDetailPage', params: { sku: 112000 } });
  await fireEvent.press(await screen.findByRole('button', { name: 'Comprar kit' }));
  expect(Container.get(CartProvider).state.productQuantity).toBe(0);
  await fireEvent.press(await screen.findByRole('button', { name: /^Retirar na loja/ }));
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(2));
});

test('as many of a controlled medicine as were chosen go into the cart, and are told of', async () => {
  await renderApp({ page: 'ProductDetailPage', params: { sku: 112000 } });
  const send = jest.spyOn(Container.get(AnalyticsService), 'sendEvent');
  await fireEvent.press((await screen.findAllByLabelText('Aumentar quantidade'))[0] as never);
  await fireEvent.press(screen.getAllByText('Comprar')[0] as never);
  await fireEvent.press(await screen.findByRole('button', { name: /^Retirar na loja/ }));
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(2));
  const items = [expect.objectContaining({ item_id: '112000', quantity: 2 })];
  expect(send).toHaveBeenCalledWith('add_to_cart', expect.objectContaining({ items }), undefined);
});

test('the chosen benefit is activated, and its price is the one that the cart charges', async () => {
  await renderApp({ customer: benedita, page: 'ProductDetailPage', params: { sku } });
  const list = await screen.findByTestId('list-id');
  const [first, second] = within(list).getAllByRole('radio');
  expect(first).toBeChecked();
  await fireEvent.press(second as never);
  expect(second).toBeChecked();
  const promised = within(list).getAllByTestId('priceLabel')[1]?.props.children;

  await fireEvent.press(screen.getAllByText('Ativar benefício')[0] as never);
  await fireEvent.press((await screen.findAllByText('Comprar'))[0] as never);
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(1));
  const [line] = (await cart())?.products ?? [];
  expect(prices(line?.price?.label ?? '')).toBe(prices(promised));
});

test('benefits that nobody could be asked for show once the customer is online again', async () => {
  backend.misbehave({ operation: 'GetBenviraListDiscount', kind: 'lost', times: 1 });
  await renderApp({ customer: benedita, page: 'ProductDetailPage', params: { sku } });
  await screen.findAllByText('Comprar');
  expect(screen.queryByTestId('list-id')).toBeNull();
  const network = Container.get(NetworkStatusProvider);
  await act(async () => {
    network.setState({ hasInternetConnection: false });
    network.setState({ hasInternetConnection: true });
  });
  expect(await screen.findByTestId('list-id')).toBeOnTheScreen();
});

test('the only benefit is activated and used in one go', async () => {
  await renderApp({
    customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' },
    page: 'ProductDetailPage',
    params: { sku },
  });
  await fireEvent.press((await screen.findAllByText('Ativar benefício'))[0] as never);
  await waitFor(() => expect(Container.get(CartProvider).state.productQuantity).toBe(1));
  const [line] = (await cart())?.products ?? [];
  expect(Container.get(BenviraProvider).hasActiveCard()).toBe(true);
  expect(await screen.findAllByText(prices(line?.price?.label ?? ''))).not.toHaveLength(0);
});

test('an active card’s price stands once on a laboratory’s product, under the card’s name', async () => {
  await renderApp({ customer: benedita });
  await act(() => Container.get(BenviraProvider).activeBenviraCard({ clientId: 7001 }));
  await act(async () => Navigation.push('ProductDetailPage', { sku: 109000 }));
  expect(await screen.findByText('Tecelagem Aurora do Vale')).toBeOnTheScreen();
  expect(screen.getByLabelText('Comprar com desconto')).toBeOnTheScreen();
  expect(screen.queryByText('Oferta Calmitov')).toBeNull();
  expect(screen.getAllByLabelText('Comprar')).toHaveLength(1);
});

test.each([
  [109000, 'Tecelagem Aurora do Vale'],
  // The card doesn't lower its price.
  [106300, 'Oferta Calmitov'],
])(
  'without a list of benefits, the price beside a laboratory’s goes by whose it is: %i',
  async (medicine, name) => {
    backend.setRemoteConfig({ disable_benefitlistpdp_benvira_with_pbm: true });
    await renderApp({ customer: benedita });
    await act(() => Container.get(BenviraProvider).activeBenviraCard({ clientId: 7001 }));
    await act(async () => Navigation.push('ProductDetailPage', { sku: medicine }));
    expect(await screen.findByText(name)).toBeOnTheScreen();
  },
);
