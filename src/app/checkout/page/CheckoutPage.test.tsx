import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/cart';
import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { renderApp } from '~/testing';
import { chooseDelivery, chooseShipping } from '../delivery/deliveryChoice';

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/** Opens the checkout with one article that is delivered at home. */
async function openCheckout(customer: { username: string; password: string }) {
  await renderApp({ customer });
  const cart = Container.get(CartProvider);
  await act(() => cart.addProducts()([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => Navigation.push('CheckoutPage'));
  await screen.findByRole('button', { name: 'Adicionar cupom' });
  const products = cart.state.simpleProductList;
  const quotes = await query('list-shipping', { products, zipCode: '01310-100' });
  const quote = quotes?.listShipping.find(({ price }) => price.value > 0);
  if (!quote) throw new Error('Nothing is delivered there');
  await act(async () => {
    chooseDelivery({ type: 'receba_em_casa', title: 'Receber em casa' }, quote.sellerId);
    chooseShipping(quote);
  });
}

test('a coupon is refused at its field, another one counts, and goes again', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('Adicionar cupom');
  const code = await screen.findByLabelText('Código do cupom');
  const add = async (text: string) => {
    await fireEvent.changeText(code, text);
    await fireEvent.press(screen.getAllByRole('button', { name: 'Adicionar cupom' }).at(-1) as never);
  };
  await add('NADA');
  expect(await screen.findByText('Cupom inválido.')).toBeVisible();
  await add('BEMVINDO10');
  await press('Remover Cupom BEMVINDO10');
  await waitFor(() => expect(screen.queryByText('Cupom BEMVINDO10')).toBeNull());
  expect(Container.get(CartProvider).state.cart?.appliedCoupons).toEqual([]);
});
