import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { ZivoProvider } from '~/app/offers';
import { backend, renderApp } from '~/testing';

// However slow the machine is, what a page waits for comes in time.
jest.mock('~/app/components/stable-place', () => {
  const real = jest.requireActual('~/app/components/stable-place');
  return { ...real, usePageStart: (isKnown: boolean) => real.usePageStart(isKnown, 20_000) };
});

const open = (sku: number) => renderApp({ page: 'ProductDetailPage', params: { sku } });
const checkRegion = async (zipCode: string) => {
  await fireEvent.changeText(await screen.findByLabelText('Insira o CEP'), zipCode);
  await fireEvent.press(screen.getByLabelText('Botão: consultar disponibilidade'));
};
const cart = () => Container.get(CartProvider).state.simpleProductList.map(({ sku, qty }) => [sku, qty]);

test.each([
  ['in stock', 101011],
  ['that only some regions get', 101123],
])('what was tapped goes into the cart, however quickly a product %s is bought', async (_case, sku) => {
  await open(sku);
  if (sku === 101123) await checkRegion('01310-100');
  const buy = await screen.findByText('Comprar');
  backend.misbehave({ operation: 'check-products-availability', kind: 'late', delay: 200, times: 9 });
  await fireEvent.press(screen.getAllByLabelText('Aumentar quantidade')[0] as never);
  await fireEvent.press(screen.getAllByLabelText('Aumentar quantidade')[0] as never);
  await fireEvent.press(buy);
  await waitFor(() => expect(cart()).toEqual([[sku, 3]]));
  expect(await screen.findAllByText('3 produtos adicionados à cesta')).not.toHaveLength(0);
});

test('a regional product has an answer for each postal code, and is sold where it can be had', async () => {
  await open(101123);
  await checkRegion('00999-999');
  expect(await screen.findByText('Este CEP não existe. Confira os números.')).toBeOnTheScreen();
  await checkRegion('69005-010');
  expect(await screen.findByText('Produto indisponível no momento')).toBeOnTheScreen();
  expect(screen.queryByText('Comprar')).toBeNull();
  backend.misbehave({ operation: 'check-products-availability', kind: 'error' });
  await checkRegion('69900-078');
  expect(await screen.findByText(/^Não conseguimos consultar o CEP 69900.078/)).toBeOnTheScreen();
  await checkRegion('69900-078');
  expect(await screen.findByText(/^Este produto não está disponível para o CEP 69900.078/)).toBeOnTheScreen();
  await checkRegion('01310-100');
  expect(await screen.findByText('Comprar')).toBeOnTheScreen();
  expect(await screen.findByText('Receba em casa')).toBeOnTheScreen();
});

test.each([
  ['our own', 101011, true],
  ["a partner's", 311020, false],
  ['a controlled medicine', 112000, true],
  ['sold out', 101300, false],
])('picking up is promised only where it is possible: %s', async (_, sku, isPromised) => {
  await open(sku);
  expect(await screen.findByText('Vendido por')).toBeOnTheScreen();
  expect(screen.queryByText(/retire em uma loja/) !== null).toBe(isPromised);
});

test('the offer that led to a product is there before the ways to buy, which it would push down', async () => {
  await renderApp();
  const offers = Container.get(ZivoProvider);
  await waitFor(() => expect(offers.getByCode('27_1101')).toBeDefined());
  backend.misbehave({ operation: 'list-zivo', kind: 'late', delay: 2000 });
  offers.reset();
  void offers.fetch();
  await act(async () => Navigation.push('ProductDetailPage', { sku: 101011, zivoCode: '27_1101' }));
  await screen.findAllByText('Comprar');
  expect(screen.getByRole('button', { name: /^Ativar/ })).toBeOnTheScreen();
});

test('a lost connection can be tried again', async () => {
  backend.misbehave({ operation: 'product', kind: 'lost', times: 9 });
  await open(101011);
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.getByText('Você está sem internet')).toBeOnTheScreen();
  backend.reset();
  await fireEvent.press(retry);
  expect(await screen.findByText('Comprar')).toBeOnTheScreen();
});

test('a page that is opened again for another product begins anew with that one', async () => {
  await open(101011);
  await fireEvent.press((await screen.findAllByLabelText('Aumentar quantidade'))[0] as never);
  await act(async () => Navigation.navigate('ProductDetailPage', { sku: 101300 }));
  expect(await screen.findByText('Cefalux 10 comprimidos')).toBeOnTheScreen();
  expect(screen.queryByText('Comprar')).toBeNull();
  await act(async () => Navigation.navigate('ProductDetailPage', { sku: 101011 }));
  await fireEvent.press(await screen.findByText('Comprar'));
  await waitFor(() => expect(cart()).toEqual([[101011, 1]]));
});
