import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { getCartTotalPrice } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { backend, renderApp } from '~/testing';
// Loaded here, so that nobody waits for the pages' code.
import '~/app/catalogue/shared';
import '../add-to-cart';
import './CartPage';
import { AccessAvailabilityProvider } from '../region';
import { CartPageProvider } from './CartPageProvider';
import { CartLinesProvider } from './products/CartLinesProvider';

const cart = () => Container.get(CartProvider).state;

test('a tap on a card counts in the cart that is opened right after it', async () => {
  await renderApp({ page: 'SearchResultsPage', params: { term: 'dipirona' } });
  await screen.findByText(/resultados$/, {}, { timeout: 15_000 });
  await fireEvent.press((await screen.findAllByLabelText(/^Adicionar à cesta/))[0] as never);
  await waitFor(() => expect(cart()).toMatchObject({ productQuantity: 1, loading: false }));

  await fireEvent.press((await screen.findAllByLabelText('Aumentar quantidade'))[0] as never);
  backend.misbehave({ operation: 'update-cart-products', kind: 'late', delay: 300 });
  await act(async () => Navigation.push('CartPage'));
  expect(await screen.findByText('2 unidades')).toBeOnTheScreen();
  await waitFor(() => expect(cart().isCartStale).toBe(false));
  expect(cart().cart?.products).toMatchObject([{ qty: 2 }]);
  expect(screen.getByTestId('checkout-totalPrice')).toHaveTextContent(
    getCartTotalPrice(cart().cart, [], true).label,
  );
});

test('the cart follows who comes back to the app, and stays for who has no connection there', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  await renderApp();
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => Navigation.push('CartPage'));
  await screen.findByText('1 unidade');
  const comeBack = () =>
    act(async () => {
      for (const [, listener] of listeners.mock.calls) listener('active');
    });
  backend.state.settings.newPrices = { 106000: 99.9 };
  await comeBack();
  await waitFor(() => expect(screen.getByTestId('checkout-totalPrice')).toHaveTextContent('R$ 99,90'));
  backend.misbehave({ operation: 'cart', kind: 'lost', times: 9 });
  await comeBack();
  await waitFor(() => expect(cart().hasCartFailed).toBe(true));
  expect(screen.getByText('1 unidade')).toBeVisible();
});

test('the cart promises a pick-up only where a store nearby hands its products out', async () => {
  await renderApp();
  const selection = Container.get(GlobalAddressProvider);
  await act(() => selection.setZipCode('69900-078'));
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, qty: 1 }]));
  await act(async () => Navigation.push('CartPage'));
  await screen.findByText(Localized.strings.accessAvailability.unavailableForDelivery);
  expect(screen.queryByText('Compre e retire')).toBeNull();
  await act(() => selection.setZipCode('01310-100'));
  expect(await screen.findByText('Compre e retire')).toBeOnTheScreen();
});

test('a refrigerated medicine says why nothing comes home beside it, whether a store is near or not', async () => {
  const one = (sku: number) => ({ sku, skuString: String(sku), qty: 1 });
  const cooled = one(111400);
  const { onlyInStore } = Localized.strings.components.cardFreight.shipping;
  const bringers = () => screen.queryAllByText(/^Entrega por [A-Z]/);
  await renderApp();
  const selection = Container.get(GlobalAddressProvider);
  // Things are delivered there, but no store is near.
  await act(() => selection.setZipCode('77001-000'));
  await act(() => Container.get(CartProvider).addItems([cooled, one(106000), one(311020)]));
  await act(async () => Navigation.push('CartPage'));
  await waitFor(() => expect(bringers()).toHaveLength(1));
  expect(screen.getAllByText(onlyInStore)).toHaveLength(1);
  expect(screen.queryByText(Localized.strings.accessAvailability.unavailableForDelivery)).toBeNull();

  await act(() => selection.setZipCode('01310-100'));
  expect(await screen.findByText('Compre e retire')).toBeOnTheScreen();
  expect(screen.getAllByText(onlyInStore)).toHaveLength(1);
  await act(() => Container.get(CartProvider).setQuantities([{ ...cooled, qty: 0 }]));
  await waitFor(() => expect(bringers()).toHaveLength(2));
  expect(screen.queryByText(onlyInStore)).toBeNull();
});

test('a change of one product leaves the rows of the others as they are', async () => {
  await renderApp();
  await act(() =>
    Container.get(CartProvider).addItems([
      { sku: 101001, qty: 1 },
      { sku: 101011, qty: 1 },
    ]),
  );
  await act(async () => Navigation.push('CartPage'));
  expect(await screen.findAllByText('1 unidade')).toHaveLength(2);
  await waitFor(() => expect(cart().isCartStale).toBe(false));
  const [changed, other] = cart().cart?.products ?? [];
  if (!changed || !other) throw new Error('Both products must be there');

  const isRowOf = (product: typeof other) => screen.queryByText(product.totalPrice.label) !== null;
  backend.misbehave({ operation: 'update-cart-products', kind: 'late', delay: 300 });
  const { handleProductQtyChange } = Container.get(CartPageProvider);
  const change = act(() =>
    Container.get(CartLinesProvider).changeQuantity(changed, 3, handleProductQtyChange),
  );
  await waitFor(() => expect(isRowOf(changed)).toBe(false));
  expect(cart().isCartStale).toBe(true);
  expect(isRowOf(other)).toBe(true);
  // Only one quantity changes at a time.
  await fireEvent.press(screen.getAllByTestId('qty-stepper')[1] as never);
  expect(screen.queryByText('2 unidades')).toBeNull();
  await change;
  expect(await screen.findByText('3 unidades')).toBeOnTheScreen();
  expect(cart().cart?.products[1]).toBe(other);
});

const MEDICINE = 112000;
const REFRIGERATED = 111400;
const { receba_em_casa: AT_HOME, compreretire_compreretire: PICK_UP } = DeliveryType;

test.each<[who: string, isTold: boolean, earlier?: DeliveryType, deliveryAtHome?: boolean, other?: number]>([
  ['has chosen nothing yet', true],
  ['picks up', true, PICK_UP],
  ['had an earlier medicine brought home', false, AT_HOME],
  ['wants the cart brought home', false, undefined, true],
  ['has something that only the stores hand out', true, AT_HOME, false, REFRIGERATED],
])('who %s is told to take the prescription to a store: %p', async (_who, isTold, ...choice) => {
  const [earlier, deliveryAtHome = false, other] = choice;
  await renderApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const provider = Container.get(CartProvider);
  const skus = other ? [MEDICINE, other] : [MEDICINE];
  await act(() => provider.addItems(skus.map(sku => ({ sku, qty: 1 }))));
  if (earlier) provider.setInitialDeliveryType(earlier);
  await act(async () => Navigation.push('CartPage'));
  const goOn = await screen.findByRole('button', { name: 'Continuar' });
  await waitFor(() => expect(goOn).toBeEnabled());
  await act(() => Container.get(AccessAvailabilityProvider).setDeliveryAtHome(deliveryAtHome));
  const push = jest.spyOn(Navigation, 'push').mockReturnValue();
  await fireEvent.press(goOn);
  await waitFor(() => expect(push).toHaveBeenCalledTimes(isTold ? 0 : 1));
  expect(screen.queryAllByText('Ei, não esqueça:')).toHaveLength(isTold ? 1 : 0);
  push.mockRestore();
});
