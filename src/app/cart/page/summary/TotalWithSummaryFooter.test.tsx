import { fireEvent, screen } from '@testing-library/react-native';
import type { CartFragment } from '~/app/data/graphql/operations.generated';
import { renderComponent } from '~/testing/renderComponent';
import { TotalWithSummaryFooter } from './TotalWithSummaryFooter';

const cart = {
  products: [],
  subtotal: { value: 90, label: 'R$ 90,00' },
  oldSubtotal: { value: 100, label: 'R$100,00' },
  discount: { value: 10, label: 'R$ 10,00' },
} as unknown as CartFragment;
const free = { price: { value: 0 } };
const rest = {
  benviraDebitPaymentTypeExceeding: 'billet',
  benviraDebitPaymentExceedingValue: 30,
} as const;

test.each([
  ['a cart', {}, ['R$ 100,00', '- R$ 10,00'], ['Frete', 'Desconto em folha']],
  ['free deliveries', { shippings: [free] }, ['Frete', 'Grátis'], [/com frete/]],
  ['a paid delivery', { shippings: [free, { price: { value: 8.9 } }] }, ['R$ 8,90', /com frete/], []],
  [
    'a payroll with a limit',
    { ...rest, benviraDebitPayrollValue: 60 },
    ['R$ 60,00', 'Boleto', 'R$ 30,00'],
    [],
  ],
  ['a payroll that could pay more', { ...rest, benviraDebitPayrollValue: 500 }, ['R$ 90,00'], []],
  ['an empty payroll', { ...rest, benviraDebitPayrollValue: 0 }, [], ['Boleto']],
])('%s', async (_, props, shown, hidden) => {
  await renderComponent(
    <TotalWithSummaryFooter
      cart={cart}
      total="total"
      buttonText="Continuar"
      onTap={jest.fn()}
      {...(props as object)}
    />,
  );
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a touch on the disabled button counts where its owner wants to explain', async () => {
  const onTap = jest.fn();
  const footer = (enableSubmitWhenDisable: boolean) => (
    <TotalWithSummaryFooter disabled buttonText="Continuar" {...{ cart, onTap, enableSubmitWhenDisable }} />
  );
  const { rerender } = await renderComponent(footer(false));
  await fireEvent(screen.getByText('Continuar'), 'touchStart');
  expect(onTap).not.toHaveBeenCalled();
  await rerender(footer(true));
  await fireEvent(screen.getByText('Continuar'), 'touchStart');
  expect(onTap).toHaveBeenCalledTimes(1);
});
