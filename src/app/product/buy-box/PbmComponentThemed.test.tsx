import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { renderApp } from '~/testing';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const CPF = '52998224725';

const cart = () => Container.get(CartProvider);
const readLine = async () => (await act(() => cart().queryCart()))?.products[0];

beforeEach(() => renderApp({ customer: marina, page: 'ProductDetailPage', params: { sku: 107100 } }));

test('without the discount the cart charges the price that stands beside it', async () => {
  await screen.findByText('Oferta Calmitov');
  const [buy] = screen.getAllByLabelText('Comprar');
  await fireEvent.press(buy as NonNullable<typeof buy>);
  await waitFor(() => expect(cart().state.productQuantity).toBe(1));
  const line = await readLine();
  expect(line?.pbm?.isApplied).toBe(false);
  expect(screen.getAllByText(line?.price.label ?? '')).not.toHaveLength(0);
});

test('with the discount it is bought once, and again after the programme was asked', async () => {
  await fireEvent.press(await screen.findByLabelText('Comprar com desconto'));
  await screen.findByText('Digite um CPF, cartão ou cupom');
  await fireEvent.changeText(screen.getByLabelText('Digite seu CPF, cartão ou cupom'), CPF);
  await fireEvent.press(screen.getByLabelText('Comprar com desconto'));
  await screen.findByLabelText('Remover desconto');
  await waitFor(() => expect(cart().state.productQuantity).toBe(1));
  expect(screen.queryByText('Oferta Calmitov')).toBeNull();

  await waitFor(() => expect(screen.getByLabelText('Comprar com desconto')).toBeEnabled());
  await fireEvent.press(screen.getByLabelText('Comprar com desconto'));
  await waitFor(() => expect(cart().state.productQuantity).toBe(2));
  const line = await readLine();
  expect(line?.price.label).toBe(line?.pbm?.minPrice.label);
});
