import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, renderApp } from '~/testing';
import { chooseShipping } from './delivery/deliveryChoice';
import { pickUpAt } from './delivery/openStoreChoice';
import { CheckoutPageProvider } from './page/CheckoutPageProvider';
// Loaded here, so that no test waits for the pages' code.
import '../payment/cards/CreditCardListPage';
import './page/CheckoutPage';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const marina = () => backend.state.customers.find(({ user }) => user.id === 1001);
const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

async function chooseFreight() {
  const products = Container.get(CartProvider).state.simpleProductList;
  const [quote] = dataOf(await query('list-shipping', { products, zipCode: '01310-100' })).listShipping;
  await act(async () => quote && chooseShipping(quote));
}
async function openCheckout() {
  await renderApp({ customer });
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => Navigation.push('CheckoutPage'));
  await screen.findByRole('button', { name: 'Adicionar cupom', includeHiddenElements: true });
}

test("a new card's fields keep what was typed while Pix is to pay, and ask for nothing", async () => {
  await openCheckout();
  await chooseFreight();
  await press('radio', /^Cartão/);
  await press('button', 'Usar outro cartão');
  await fireEvent.changeText(await screen.findByLabelText('Número do cartão'), '4111111111111111');
  await press('radio', /^Pix/);
  expect(screen.queryByLabelText('Número do cartão')).toBeNull();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());

  await press('radio', /^Cartão/);
  expect(screen.getByLabelText('Número do cartão')).toHaveProp('value', '4111 1111 1111 1111');
  expect(screen.getByRole('button', { name: 'Finalizar' })).toBeDisabled();
});

test('a card that is picked after a login pays in the checkout, which has begun anew beneath', async () => {
  await openCheckout();
  await chooseFreight();
  await press('radio', /^Cartão/);
  await press('button', 'Escolher cartão salvo');
  await screen.findByRole('button', { name: 'Adicionar cartão' });
  const session = Container.get(UserProvider);
  await act(async () => session.expire());
  await screen.findByLabelText('CPF ou e-mail');
  const answer = await mutate('login', { ...customer, rcToken: '' });
  await act(async () => answer && session.login(answer.login.user, answer.login, () => true));
  await act(async () => Navigation.pop());
  const { lastNumbers = '' } = marina()?.cards.find(({ isDefault }) => !isDefault) ?? {};
  await press('button', new RegExp(`final ${lastNumbers}`));
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Adicionar cartão' })).toBeNull());
  await chooseFreight();
  await press('radio', /^Cartão/);
  expect(await screen.findByText(lastNumbers)).toBeVisible();
});

test('a saved card that was deleted meanwhile gives way to the main one', async () => {
  await openCheckout();
  await chooseFreight();
  await press('radio', /^Cartão/);
  await press('button', 'Escolher cartão salvo');
  const { cards = [] } = marina() ?? {};
  const other = cards.findIndex(({ isDefault }) => !isDefault);
  const { lastNumbers = '' } = cards[other] ?? {};
  await press('button', new RegExp(`final ${lastNumbers}`));
  expect(await screen.findByText(lastNumbers)).toBeVisible();
  await act(async () => Navigation.push('CreditCardListPage'));
  cards.splice(other, 1);
  await act(async () => Navigation.pop());
  expect(await screen.findByText(String(cards[0]?.lastNumbers))).toBeVisible();
  expect(screen.queryByText(lastNumbers)).toBeNull();
});

test('a billing address follows the address book, and gives way to the main one when it has gone', async () => {
  await openCheckout();
  const products = Container.get(CartProvider).state.simpleProductList;
  const found = dataOf(await query('nearest-stores', { location: { zipCode: '01310-100' }, products }));
  const [store] = found.nearestStores.storesWithCompleteStock ?? [];
  await act(async () => store && pickUpAt(store));
  const { addresses = [] } = marina() ?? {};
  const work = addresses.findIndex(({ isDefault }) => !isDefault);
  const billingAddress = dataOf(await query('address')).addresses?.[work];
  await act(async () => Container.get(CheckoutPageProvider).setState({ billingAddress }));
  const comeBack = async () => {
    await act(async () => Navigation.push('CreditCardListPage'));
    await act(async () => Navigation.pop());
  };
  Object.assign(addresses[work] ?? {}, { name: 'Escritório' });
  await comeBack();
  expect(await screen.findByText('Escritório')).toBeVisible();
  addresses.splice(work, 1);
  await comeBack();
  await waitFor(() => expect(screen.queryByText('Escritório')).toBeNull());
});
