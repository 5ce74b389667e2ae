import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CheckoutPageProvider } from '~/app/checkout/shared';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { LocationProvider } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import './adjust/BuyAndPickUpUnavailableProductsModal';
import './adjust/ConfirmationChangeCartPage';
import './page/BuyAndPickUpPage';
import './person/DataWhoPickUpPage';
import './region/BuyAndPickUpSearchPage';
import './person/WhoPickUpPage';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const paulista = { latitude: '-23.561400', longitude: '-46.655900' };
const getLocation = jest.spyOn(LocationProvider.prototype, 'getLocation');

const cart = () => Container.get(CartProvider).state;
const quantities = () => Object.fromEntries(cart().simpleProductList.map(({ sku, qty }) => [sku, qty]));
const topPage = () => Navigation.ref?.getCurrentRoute()?.name;
const updates = () => backend.operations.filter(({ name }) => name === 'UpdateCartProducts');
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/** The page as the checkout opens it, with these quantities in the cart. */
async function openStores(products: Record<number, number>) {
  await renderApp({ customer: marina });
  const items = Object.entries(products).map(([sku, qty]) => ({ sku: Number(sku), skuString: sku, qty }));
  await act(() => Container.get(CartProvider).addItems(items));
  await act(async () => Navigation.push('CheckoutPage', {}));
  await waitFor(() => expect(Container.get(CheckoutPageProvider).state.isOpening).toBe(false));
  await act(async () => Navigation.push('BuyAndPickUpPage'));
}

beforeEach(() => {
  for (const method of ['warn', 'log'] as const) jest.spyOn(console, method).mockImplementation();
  getLocation.mockResolvedValue({ hasChosenToActivateLocation: false });
});

it('adjusts the cart to the store only when it is settled who picks up, and not at a failure', async () => {
  backend.setRemoteConfig({ enable_farmacias_estoque_parcial_feature: true });
  await openStores({ 101001: 1, 101011: 4 });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Buscar farmácia por bairro' }));
  await fireEvent.press(await screen.findByText('Avenida Brasil'));
  expect(await screen.findByText('De 4 para 2 na sua cesta')).toBeOnTheScreen();
  await press('Aceitar e continuar');
  await fireEvent.press(await screen.findByRole('radio', { name: 'Outra pessoa vai retirar' }));
  await press('Continuar');

  const goOn = () => screen.getAllByRole('button', { name: 'Continuar' }).at(-1) as never;
  await fireEvent.changeText(await screen.findByLabelText('Nome completo'), 'João Souza');
  await fireEvent.changeText(screen.getByLabelText('CPF'), '11144477734');
  expect(screen.getByText('CPF inválido')).toBeOnTheScreen();
  await fireEvent.press(goOn());
  await fireEvent.changeText(screen.getByLabelText('CPF'), '11144477735');
  expect(updates()).toHaveLength(0);

  const error = { message: 'Tente de novo' };
  backend.misbehave({ operation: 'update-cart-products', kind: 'error', error, times: 1 });
  await fireEvent.press(goOn());
  await waitFor(() => expect(updates()).toHaveLength(1));
  await waitFor(() => expect(goOn()).toBeEnabled());
  expect(topPage()).toBe('DataWhoPickUpPage');
  expect(cart().store).toBeUndefined();

  await fireEvent.press(goOn());
  await waitFor(() => expect(topPage()).toBe('CheckoutPage'));
  expect(quantities()).toEqual({ 101001: 1, 101011: 2 });
  expect(cart()).toMatchObject({ store: { name: 'Bela Vista' }, isStockPartial: true });
  expect(Container.get(CheckoutPageProvider).state.checkoutForm).toEqual({
    'ThirdParty.name': 'João Souza',
    'ThirdParty.cpf': '111.444.777-35',
  });
  // The checkout leads on from there.
  const isLedOn = () => expect(Container.get(CheckoutPageProvider).state.hasNewDelivery).toBe(false);
  await waitFor(isLedOn, { timeout: 3000 });
});

it('removes once what the store lacks, and takes a complete store as it is', async () => {
  getLocation.mockResolvedValue({ location: paulista, hasChosenToActivateLocation: true });
  await openStores({ 101001: 1, 106000: 1 });
  // This one has no 101001.
  await fireEvent.press(await screen.findByText('Rua São João'));
  const remove = await screen.findByRole('button', { name: 'Remover 1 produto' });
  expect(screen.queryByText(/disponíve(l|is)$/)).toBeNull();
  await fireEvent.press(remove);
  await fireEvent.press(remove);
  await waitFor(() => expect(topPage()).toBe('CheckoutPage'));
  expect(updates().map(({ variables }) => variables.products)).toEqual([
    [{ sku: 101001, skuString: '101001', qty: 0 }],
  ]);
  expect(cart()).toMatchObject({ store: { name: 'Centro' }, isStockPartial: true });

  await act(async () => Navigation.push('BuyAndPickUpPage'));
  await fireEvent.press(await screen.findByText('Avenida Brasil'));
  await press('Escolher esta loja');
  expect(topPage()).toBe('CheckoutPage');
  expect(cart()).toMatchObject({ store: { name: 'Bela Vista' }, isStockPartial: false });
  expect(updates()).toHaveLength(1);
});

it('offers another store where this one is short of all that it would hand out', async () => {
  getLocation.mockResolvedValue({ location: paulista, hasChosenToActivateLocation: true });
  await openStores({ 101011: 3, 311020: 1 });
  await fireEvent.press(await screen.findByText('Avenida Brasil'));
  // The customer may take fewer.
  expect(await screen.findByText('2 unidades disponíveis')).toBeOnTheScreen();
  await press('Escolher outra loja');
  expect(screen.queryByRole('button', { name: /^Remover/ })).toBeNull();
  expect(topPage()).toBe('BuyAndPickUpPage');
  expect(quantities()).toEqual({ 101011: 3, 311020: 1 });
});

it('lets go of a store once the customer wants the order at home after all', async () => {
  backend.setRemoteConfig({ enable_farmacias_estoque_parcial_feature: true });
  await openStores({ 106000: 1 });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Buscar farmácia por bairro' }));
  await fireEvent.press(await screen.findByText('Avenida Brasil'));
  await press('Continuar');
  await waitFor(() => expect(cart().store).toBeDefined());
  const choose = async (name: RegExp) => fireEvent.press(await screen.findByRole('radio', { name }));
  await choose(/^Receber em casa/);
  await choose(/^Entrega padrão/);
  await choose(/^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('Finalizar');
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
  const order = backend.operations.find(({ name }) => name === 'CreateOrder')?.variables.order;
  expect(order).toMatchObject({ deliveryTypes: ['receba_em_casa'] });
  expect(order).not.toHaveProperty('buyAndPickUp');
});

it('finds stores in another district, which the customer types', async () => {
  backend.setRemoteConfig({ enable_farmacias_estoque_parcial_feature: true });
  await openStores({ 101001: 1 });
  await fireEvent.press(await screen.findByRole('tab', { name: 'Buscar farmácia por bairro' }));
  await press('Alterar bairro');
  const choose = async (field: string, typed: string, option: string) => {
    await fireEvent.press(await screen.findByText(field));
    await fireEvent.changeText(await screen.findByLabelText(field), typed);
    await fireEvent.press(await screen.findByText(option));
  };
  await choose('Estado', 'rio de', 'Rio de Janeiro');
  await choose('Cidade', 'rio', 'Rio De Janeiro');
  await choose('Bairro', 'cen', 'Centro');
  await press('Buscar lojas');
  await waitFor(() =>
    expect(backend.operations.at(-1)?.variables).toMatchObject({ state: 'RJ', neighborhood: 'Centro' }),
  );
});
