import { act, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { renderApp } from '~/testing';
import { BenviraProvider } from '..';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
/** With it delivery is free from R$ 60. */
const CARE = 7002;
const partners = { sku: 311020, qty: 1 };
const own = { sku: 101001, qty: 2 };

const cart = () => Container.get(CartProvider);
const meter = () => screen.queryByTestId('progress-bar');

test("a care card's holder sees how far free delivery is, by what the own stores sell", async () => {
  await renderApp({ customer: benedita, page: 'ProductDetailPage', params: { sku: own.sku } });
  await act(() => cart().addItems([own]));
  await act(() => cart().queryCart());
  expect(meter()).toBeNull();

  await act(() => Container.get(BenviraProvider).activeBenviraCard({ clientId: CARE }));
  await act(() => cart().addItems([partners]));
  await act(() => cart().queryCart());
  expect(meter()).toBeNull();

  await act(() => cart().addItems([own]));
  expect(await screen.findByText('4 itens adicionados')).toBeOnTheScreen();
  const { products = [] } = cart().state.cart ?? {};
  const { price } = products.find(({ sku }) => sku === own.sku) ?? {};
  const missing = (60 - 4 * (price?.value ?? 0)).toFixed(2).replace('..', ',');
  expect(screen.getByText(new RegExp(`Com mais .*${missing} ganhe`))).toBeOnTheScreen();

  await act(() => cart().setQuantities([{ ...own, qty: 1 }]));
  await waitFor(() => expect(meter()).toBeNull());
});
