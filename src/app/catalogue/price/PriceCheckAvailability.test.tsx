import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GlobalAddressProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { ProductProvider } from '../ProductProvider';
import { PriceCheckAvailability } from './PriceCheckAvailability';

/** Only some regions get it. */
const sku = 101123;
const showModal = jest.spyOn(Navigation, 'showModal').mockImplementation();
const address = () => Container.get(GlobalAddressProvider);

const press = async () => fireEvent.press(await screen.findByRole('button', { name: /^Consultar: / }));
const field = () => screen.getByLabelText('CEP');
const submit = async (text: string) => {
  await press();
  await fireEvent.changeText(field(), text);
  const { value } = field().props;
  await fireEvent(field(), 'submitEditing');
  return value;
};
const open = async () => {
  const [product] = await Container.get(ProductProvider).getProducts([sku]);
  if (!product) throw new Error('The catalogue has no such product');
  await renderComponent(<PriceCheckAvailability product={product} />);
};

beforeEach(async () => {
  showModal.mockClear();
  await startApp();
});

test('a card asks for the postal code, which then holds for the product and the whole app', async () => {
  await open();
  expect(await submit('0131010')).toBe('0131010');
  expect(await submit('013101009')).toBe('01310-100');
  await waitFor(() => expect(showModal).toHaveBeenCalledTimes(1));
  expect(showModal).toHaveBeenCalledWith('ProductDetailPage', expect.objectContaining({ sku }));
  expect(address().state.typedZipCode ?? address().state.selectedAddress?.zipCode).toMatch(/^01310-?100$/);
});

test('whoever has said where to is asked no more', async () => {
  await address().setZipCode('01310100');
  await open();
  await press();
  expect(showModal).toHaveBeenCalledTimes(1);
  expect(backend.operations.map(({ name }) => name)).not.toContain('CheckProductsAvailability');
});
