import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { CartQuotesProvider } from './CartQuotesProvider';
import { CepCheck } from './CepCheck';

const field = () => screen.getByTestId('cart-inputCep');
const error = () => screen.queryByText(/Este CEP não existe/);
const asked = (name: string) => backend.operations.filter(operation => operation.name === name);

beforeEach(async () => {
  await startApp();
  await Container.get(CartProvider).addItems([{ sku: 101001, qty: 1 }]);
  await renderComponent(<CepCheck />);
});

test('a complete code is quoted at once, and its address may become the selected one', async () => {
  Container.get(GlobalAddressProvider).setState({ isZipcodeAllowed: true });
  await fireEvent.changeText(field(), '0131010');
  expect(asked('AddressByZipCode')).toEqual([]);
  await fireEvent.changeText(field(), '01310100');
  await waitFor(() => expect(asked('ListShipping')).toMatchObject([{ variables: { zipCode: '01310-100' } }]));
  const selected = () => Container.get(GlobalAddressProvider).getSelectedAddress()?.zipCode;
  await waitFor(() => expect(selected()).toBe('01310-100'));
  expect(error()).toBeNull();
});

test('a code without an address says so, also after the field was left', async () => {
  await fireEvent.changeText(field(), '99999999');
  expect(await screen.findByText(/Este CEP não existe/)).toBeTruthy();
  await fireEvent(field(), 'blur');
  expect(error()).toBeTruthy();
  await fireEvent.changeText(field(), '9999999');
  expect(error()).toBeNull();
  expect(asked('ListShipping')).toEqual([]);
});

test('after a code without an address the one before counts again', async () => {
  await fireEvent.changeText(field(), '01310100');
  await waitFor(() => expect(asked('ListShipping')).toHaveLength(1));
  await fireEvent.changeText(field(), '99999999');
  await screen.findByText(/Este CEP não existe/);
  await fireEvent.changeText(field(), '01310100');
  expect(error()).toBeNull();
  expect(Container.get(CartQuotesProvider).state.isInvalidZipCode).toBe(false);
});

test('an incomplete code can be cleared, also once the field was left, and the place stays until there is a new one', async () => {
  await fireEvent.changeText(field(), '01310100');
  await waitFor(() => expect(asked('ListShipping')).toHaveLength(1));
  await fireEvent(field(), 'focus');
  await fireEvent.changeText(field(), '0131010');
  await fireEvent(field(), 'blur');
  await fireEvent.press(screen.getByLabelText('Limpar CEP'));
  expect(field().props.value).toBe('');
  expect(Container.get(CartProvider).state.zipCode).toBe('01310-100');
  await fireEvent(field(), 'focus');
  await fireEvent(field(), 'blur');
  expect(field().props.value).toBe('01310-100');
});

test('a code that was chosen elsewhere shows, and is not taken for a typed one', async () => {
  await act(async () => Container.get(CartProvider).changeZipcode('20040002'));
  expect(field().props.value).toBe('20040-002');
  expect(asked('AddressByZipCode')).toEqual([]);
});

test('a place where nothing is delivered is told from a code that does not exist', async () => {
  await fireEvent.changeText(field(), '69900000');
  expect(await screen.findByText('Ainda não entregamos neste CEP.')).toBeTruthy();
});

test('a code that could not be asked for is asked for again at a touch', async () => {
  backend.misbehave({ operation: 'address-by-zipcode', kind: 'error' });
  await fireEvent.changeText(field(), '01310100');
  await screen.findByText('Não conseguimos consultar este CEP.');
  await fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  await waitFor(() => expect(asked('ListShipping')).toHaveLength(1));
});
