/*
 * Checks that a saving names the company when the benefit card grants it, and leaves the name out
 * once a laboratory's programme is applied.
 */
import { screen } from '@testing-library/react-native';
import { renderComponent } from '~/testing/renderComponent';
import { CartItemDiscountMessageComponent } from './CartItemDiscountMessage';

test.each([
  ['the benefit card', null, true],
  ['a laboratory, though a card is active', { isApplied: true }, false],
])('a saving that comes from %s', async (_, pbm, namesCompany) => {
  // The cast lets the product hold only the fields that the component reads.
  const product = { savingPrice: { value: 4.29, label: 'R$ 4,29' }, qty: 1, isBenvira: true, pbm } as never;
  await renderComponent(<CartItemDiscountMessageComponent product={product} companyName="Aurora" />);
  expect(screen.getByText(/economizou R\$ 4,29/)).toBeOnTheScreen();
  expect(screen.queryByText('Aurora') !== null).toBe(namesCompany);
});
