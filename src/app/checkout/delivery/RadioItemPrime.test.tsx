import { screen } from '@testing-library/react-native';
import { Form } from '~/app/components/form';
import { PrimeProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { renderComponent } from '~/testing/renderComponent';
import { RadioItemPrime } from './RadioItemPrime';

const CLUB = 'Clube';
const FAST = 'Entrega rápida';
const CARE = 'Benefício care';
const own = { sellerId: '1' };
const fast = { value: FAST, isFastDelivery: true };

test.each([
  ['a member', { ...own, ...fast }, { isPrime: true, unitPrice: 60 }, CLUB, FAST],
  ['a member with little in the cart', { ...own, ...fast }, { isPrime: true, unitPrice: 40 }, FAST, CLUB],
  ['a member at a partner’s', { sellerId: 'x', ...fast }, { isPrime: true, unitPrice: 60 }, FAST, CLUB],
  ['another customer', { ...own, ...fast }, { isPrime: false, unitPrice: 60 }, FAST, CLUB],
  [
    'a member with a benefit card',
    { ...own, value: 'R$ 9,00', showFreeShipping: true },
    { isPrime: true, unitPrice: 40 },
    'R$ 9,00',
    CARE,
  ],
])('%s sees before a quote is chosen who pays', async (_, row, { isPrime, unitPrice }, shown, hidden) => {
  Container.get(PrimeProvider).setState({ isPrime });
  Container.get(CartProvider).setState({ simpleProductList: [{ sku: 1, qty: 1, sellerId: '1', unitPrice }] });
  await renderComponent(
    <Form.Field name="delivery">
      <RadioItemPrime id="home" label="Receber em casa" {...row} />
    </Form.Field>,
  );
  expect(screen.getByText(shown, { includeHiddenElements: true })).toBeTruthy();
  expect(screen.queryByText(hidden, { includeHiddenElements: true })).toBeNull();
});
