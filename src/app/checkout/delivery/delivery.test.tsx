import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import { FormStore } from '~/app/components/form/FormStore';
import { GlobalAddressProvider, sellerIsZQ } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, renderApp } from '~/testing';
import { seeCart } from '../gate/checkSeenCart';
import { findObjection } from '../gate/orderGate';
import type { CheckoutParams } from '../page/CheckoutPage';
import { CheckoutPageProvider } from '../page/CheckoutPageProvider';
import { chooseShipping, chooseStore } from './deliveryChoice';
import { pickUpAt } from './openStoreChoice';
// Loaded here, so that no test waits for the pages' code.
import '../page/CheckoutPage';
import '../success/CheckoutSuccessPage';
import './ReceiveAtHomeBottomSheet';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const zipCode = '01310-100';
const OWN = 106000;
const PARTNERS = 311020;
const CONTROLLED = 112000;
/** Only some regions can get it. */
const RARE = 101123;
const COOLED = 111302;

const cart = () => Container.get(CartProvider);
const visit = () => Container.get(CheckoutPageProvider);
const choice = (name: RegExp) => screen.findByRole('radio', { name });
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

async function openCheckout(...skus: number[]) {
  await openCheckoutWith({}, ...skus);
}
async function openCheckoutWith(params: CheckoutParams, ...skus: number[]) {
  await renderApp({ customer });
  await act(() => cart().addItems(skus.map(sku => ({ sku, skuString: String(sku), qty: 1 }))));
  await act(async () => Navigation.push('CheckoutPage', params));
  await waitFor(() => expect(visit().state.isOpening).toBe(false));
}
async function findStore() {
  const products = cart().state.simpleProductList;
  const found = dataOf(await query('nearest-stores', { location: { zipCode }, products }));
  const [store] = found.nearestStores.storesWithCompleteStock ?? [];
  if (!store) throw new Error('No store has it');
  return store;
}
async function findQuote(seller: (id: string) => boolean) {
  const found = dataOf(await query('list-shipping', { products: cart().state.simpleProductList, zipCode }));
  const quote = found.listShipping.find(({ sellerId }) => seller(sellerId));
  if (!quote) throw new Error('Nothing is delivered there');
  return quote;
}

test('a kind of delivery that is only looked at leaves the one before as it was', async () => {
  await openCheckout(OWN);
  const quote = await findQuote(() => true);
  await act(async () => chooseShipping(quote));
  await fireEvent.press(await choice(/^Retirar na loja/));
  // It leads on after a moment, and is marked at once.
  expect(Navigation.isOnTop('CheckoutPage')).toBe(true);
  expect(await choice(/^Retirar na loja/)).toBeChecked();
  expect(await choice(/^Receber em casa/)).not.toBeChecked();
  await waitFor(() => expect(Navigation.ref?.getCurrentRoute()?.name).toBe('BuyAndPickUpPage'));
  await act(async () => Navigation.pop());
  expect(await choice(/^Receber em casa/)).toBeChecked();

  const store = await findStore();
  await act(async () => chooseStore(store));
  await fireEvent.press(await choice(/^Receber em casa/));
  await choice(/^Entrega padrão/);
  await act(async () => void Navigation.dismissOverlay());
  expect(await choice(/^Retirar na loja/)).toBeChecked();
  expect(cart().state.store?.id).toBe(store.id);
});

test('nothing is ordered for a store while another kind of delivery is marked', async () => {
  await openCheckout(OWN);
  const store = await findStore();
  await act(async () => chooseStore(store));
  await fireEvent.press(await choice(/^Pix/));
  await fireEvent.press(await choice(/^Eu vou retirar/));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await fireEvent.press(await choice(/^Receber em casa/));
  await press('Finalizar');
  await choice(/^Entrega padrão/);
  await act(async () => void Navigation.dismissOverlay());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  expect(await choice(/^Retirar na loja/)).toBeChecked();
  expect(backend.operations.map(({ name }) => name)).not.toContain('CreateOrder');
});

test('the quotes rise over no page that was opened while the region was being looked for', async () => {
  await openCheckout(RARE);
  backend.misbehave({ operation: 'check-products-availability', kind: 'late', delay: 500 });
  await fireEvent.press(await choice(/^Receber em casa/));
  const names = () => backend.operations.map(({ name }) => name);
  await waitFor(() => expect(names()).toContain('CheckProductsAvailability'));
  await act(async () => Navigation.push('CreditCardListPage'));
  await act(() => new Promise(resolve => setTimeout(resolve, 1000)));
  expect(Navigation.isOnTop('CreditCardListPage')).toBe(true);
});

test('the stores open at once or by a button, as remote config wants it', async () => {
  backend.setRemoteConfig({ show_nearest_branchs_without_stock: false });
  await openCheckout(OWN);
  await fireEvent.press(await choice(/^Retirar na loja/));
  const button = await screen.findByRole('button', { name: 'Escolher a loja' });
  expect(Navigation.isOnTop('CheckoutPage')).toBe(true);
  await fireEvent.press(button);
  expect(Navigation.isOnTop('BuyAndPickUpPage')).toBe(true);
});

const atHome = () => screen.queryAllByRole('radio', { name: /^Receber em casa/ });
const reasons = () => screen.queryAllByText(/^Produtos refrigerados são vendidos só/);

test('what has to stay cool keeps the own products in a store, also when it comes into the cart last', async () => {
  const onChangeCoupons = jest.fn();
  await openCheckoutWith({ onChangeCoupons }, CONTROLLED, PARTNERS);
  expect(await choice(/^Retirar na loja/)).toBeVisible();
  expect(atHome()).toHaveLength(2);
  expect(reasons()).toHaveLength(0);
  expect(onChangeCoupons).toHaveBeenCalled();

  const quotes = [await findQuote(sellerIsZQ), await findQuote(id => !sellerIsZQ(id))];
  await act(async () => quotes.forEach(chooseShipping));
  // On another phone.
  const products = [{ sku: COOLED, skuString: String(COOLED), qty: 1 }];
  await act(() => mutate('add-cart-products', { products }));
  await act(() => visit().reloadCart());
  await waitFor(() => expect(atHome()).toHaveLength(1));
  expect(reasons()).toHaveLength(1);
  expect(cart().state.shippings.map(({ sellerId }) => sellerId)).toEqual([quotes[1]?.sellerId]);
});

test('a customer who can only pick up is asked for no address to deliver to', async () => {
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  await act(() => Container.get(GlobalAddressProvider).setZipCode(zipCode));
  await act(() => cart().addItems([{ sku: COOLED, skuString: String(COOLED), qty: 1 }]));
  await act(async () => Navigation.push('CheckoutPage'));
  expect(await choice(/^Retirar na loja/)).toBeVisible();
  expect(Navigation.isOnTop('CheckoutPage')).toBe(true);
  // But for the one that no order goes without.
  await fireEvent(screen.getByRole('button', { name: 'Finalizar' }), 'touchStart');
  expect(await screen.findByText('É necessário preencher o endereço de cadastro.')).toBeOnTheScreen();
  expect(screen.getByText('Endereço de cadastro')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: 'Cadastrar endereço' })).toHaveLength(1);
});

test('it comes home beside a subscription that no store hands out', async () => {
  backend.setRemoteConfig({ enable_subscription_buy_and_pick: false });
  await renderApp({ customer });
  await act(() => cart().addItems([OWN, COOLED].map(sku => ({ sku, skuString: String(sku), qty: 1 }))));
  const subscribed = Container.get(SubscriptionCartProvider);
  await act(() => subscribed.saveItem({ sku: String(OWN), quantity: 1, period: 1, frequency: 30 }));
  await act(async () => Navigation.push('CheckoutPage'));
  expect(await choice(/^Receber em casa/)).toBeVisible();
  expect(screen.queryByRole('radio', { name: /^Retirar na loja/ })).toBeNull();
  expect(reasons()).toHaveLength(0);
});

test('who has chosen a quote is led on to what comes next', async () => {
  const showField = jest.spyOn(FormStore.prototype, 'showField').mockImplementation();
  await openCheckout(OWN, PARTNERS);
  const partner = cart().state.cart?.products.find(({ sku }) => sku === PARTNERS)?.seller.id;
  const [atHome] = await screen.findAllByRole('radio', { name: /^Receber em casa/ });
  if (atHome) await fireEvent.press(atHome);
  await fireEvent.press(await choice(/^Entrega padrão/));
  await waitFor(() => expect(showField).toHaveBeenCalledWith(`delivery-${partner}`), { timeout: 3000 });
});

test.each([
  [
    'a quote',
    async () => {
      await fireEvent.press(await choice(/^Receber em casa/));
      await fireEvent.press(await choice(/^Entrega padrão/));
    },
  ],
  [
    'a store and who goes there',
    async () => {
      const store = await findStore();
      await act(async () => pickUpAt(store, { 'ThirdParty.name': '', 'ThirdParty.cpf': '' }));
    },
  ],
])('who has chosen %s and said how they pay is led nowhere', async (_, choose) => {
  const showField = jest.spyOn(FormStore.prototype, 'showField');
  await openCheckout(OWN);
  await choose();
  await fireEvent.press(await choice(/^Pix/));
  await waitFor(() => expect(visit().state.hasNewDelivery).toBe(false), { timeout: 3000 });
  expect(showField).not.toHaveBeenCalled();
});

test('a store outlives an address that is registered for something else, and the same one chosen again', async () => {
  await openCheckout(OWN);
  // So the place that counts is that of the default address.
  await act(() => Container.get(GlobalAddressProvider).clearGlobalAddress());
  const store = await findStore();
  await act(async () => chooseStore(store));
  const { addresses } = dataOf(await Container.get(UserProvider).getAddresses());
  const byDefault = addresses?.find(({ isDefault }) => isDefault);
  if (!byDefault) throw new Error('The customer has no address');
  await act(() => visit().handleAddressTap(byDefault));
  expect(cart().state.store?.id).toBe(store.id);

  await act(() => Container.get(GlobalAddressProvider).clearGlobalAddress());
  const other = addresses?.find(({ isDefault }) => !isDefault);
  await act(async () => Container.get(UserProvider).setDefaultAddress(other));
  expect(cart().state.zipCode).toBe(other?.zipCode);
  expect(cart().state.store?.id).toBe(store.id);
});

test('a store says where the own part of an order waits, while a partner brings the rest', async () => {
  await openCheckout(OWN, PARTNERS);
  const quote = await findQuote(
    id => id !== cart().state.cart?.products.find(({ sku }) => sku === OWN)?.seller.id,
  );
  const store = await findStore();
  await act(async () => {
    chooseShipping(quote);
    chooseStore(store);
  });
  await fireEvent.press(await choice(/^Eu vou retirar/));
  await fireEvent.press(await choice(/^Boleto/));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('Finalizar');
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
  expect(screen.getByText('Retire na loja')).toBeOnTheScreen();
  expect(screen.getByText(store.name)).toBeOnTheScreen();
});

test('what another window has put into the cart goes to no store that was not asked for it', async () => {
  await openCheckout(OWN);
  const store = await findStore();
  await act(async () => chooseStore(store));
  await fireEvent.press(await choice(/^Pix/));
  await fireEvent.press(await choice(/^Eu vou retirar/));
  await act(() => mutate('add-cart-products', { products: [{ sku: 101001, skuString: '101001', qty: 1 }] }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('Finalizar');
  expect(await screen.findByText(/^Sua cesta mudou/)).toBeVisible();
  expect(await choice(/^Retirar na loja/)).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Finalizar' })).toBeDisabled();
  expect(backend.operations.map(({ name }) => name)).not.toContain('CreateOrder');
});

test('for another postal code the delivery is chosen anew, once there is an address', async () => {
  await openCheckout(OWN);
  const quote = await findQuote(() => true);
  await act(async () => chooseShipping(quote));
  const enter = async (code: string) => {
    await press('Entregar em outro CEP');
    await fireEvent.changeText(await screen.findByLabelText('CEP'), code);
    await press('Calcular');
  };
  await enter('00999-999');
  expect(await screen.findByText('Este CEP não existe. Confira os números.')).toBeVisible();
  await enter('69900-000');
  expect(await screen.findByText('Ainda não entregamos neste CEP.')).toBeVisible();
  expect(cart().state.shippings).toHaveLength(1);

  await enter('20040-002');
  await waitFor(() => expect(cart().state.zipCode).toBe('20040-002'));
  expect(cart().state.shippings).toEqual([]);
  // Even a quote from there brings the purchase to no other address.
  await act(async () => chooseShipping(quote));
  const form = { data: { payment: 'pix' }, other: {}, error: {} };
  const message = 'Escolha o endereço de entrega.';
  await waitFor(() => expect(findObjection({ form, seen: seeCart() })).toEqual({ message }));

  await act(async () => void Navigation.dismissOverlay());
  await enter('04538-132');
  await press('Continuar');
  await waitFor(() => expect(visit().deliveryAddress?.name).toBe('Trabalho'));
});

test('the account package chooses the address, and adds one, while it has that task', async () => {
  backend.setRemoteConfig({ enable_micro_account: true, enable_micro_4x_account_address: true });
  await openCheckout(OWN);
  await waitFor(() => expect(packageService('AddressSelectionNavigation')).toBeTruthy());
  await press('Alterar ou editar endereço');
  await fireEvent.press(await choice(/^Usar Trabalho/));
  await waitFor(() => expect(visit().deliveryAddress?.name).toBe('Trabalho'));
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('CheckoutPage');

  await act(() => visit().handleZipCode('20040-002'));
  await act(async () => void Navigation.dismissOverlay());
  await press('Cadastrar endereço');
  expect(Navigation.ref?.getCurrentRoute()?.name).toBe('account/address/search-by-zip-code-screen');
  const fill = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text);
  await fill('CEP', '20040-002');
  await press('Continuar');
  await fill('Número', '100');
  await fill('Nome do endereço', 'Rio');
  await fill('Telefone para contato', '21987654321');
  await press('Salvar');
  await waitFor(() => expect(visit().deliveryAddress?.name).toBe('Rio'));
  // Nothing is left to complete.
  await screen.findByRole('button', { name: 'Alterar ou editar endereço' });
});
