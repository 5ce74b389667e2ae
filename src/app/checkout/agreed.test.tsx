import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BenviraProvider } from '~/app/benefits';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';
import { removeCoupon } from './coupon/checkoutCoupons';
// Loaded here, so that no test waits for the pages' code.
import './page/CheckoutPage';
import './success/CheckoutSuccessPage';
import './delivery/ReceiveAtHomeBottomSheet';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const SKU = 106000;

const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));
const names = () => backend.operations.map(({ name }) => name);
const newestOrder = () => backend.state.orders.find(({ placedAt }) => placedAt > Date.now() - 60_000)?.order;

/** Of two quick taps only the first counts. */
const PAUSE = 2000;

async function finishAgain() {
  await act(() => new Promise(resolve => setTimeout(resolve, PAUSE)));
  await finish();
}
async function finish() {
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
}
async function chooseFreight(name = /^Entrega padrão/) {
  await press('radio', /^Receber em casa/);
  // A cart that comes late has the quotes asked for anew, maybe just as one is pressed.
  do await press('radio', name);
  while (Container.get(CartProvider).state.shippings.length === 0);
}
async function openCheckout(customer: typeof marina, qty = 1) {
  await renderApp({ customer });
  await act(() => Container.get(CartProvider).addItems([{ sku: SKU, skuString: String(SKU), qty }]));
  await act(async () => Navigation.push('CheckoutPage'));
  if (customer !== marina) await press('button', 'Ativar benefício');
  await chooseFreight();
}
/** What another phone does to the same cart. */
const setQuantity = (qty: number) =>
  act(() => mutate('update-cart-products', { products: [{ sku: SKU, skuString: String(SKU), qty }] }));

test('an order has the freight that stood beside "Finalizar", or none goes out', async () => {
  await openCheckout(marina);
  await press('radio', /^Pix/);
  backend.state.settings.freightRise = 8.9;
  await finish();
  expect(await screen.findByText(/^O frete mudou/)).toBeVisible();
  expect(names()).not.toContain('CreateOrder');

  backend.misbehave({ operation: 'list-shipping', kind: 'lost' });
  await finishAgain();
  expect(await screen.findByText(/^Seu pedido não foi enviado/)).toBeVisible();
  expect(names()).not.toContain('CreateOrder');

  const { shippings } = Container.get(CartProvider).state;
  await finishAgain();
  await waitFor(() => expect(newestOrder()?.shipping?.price.value).toBe(shippings[0]?.price.value));
});

test('who has lost a product and pays more for another is told both before anything is ordered', async () => {
  await openCheckout(marina);
  await act(() => Container.get(CartProvider).addItems([{ sku: 101001, skuString: '101001', qty: 1 }]));
  await chooseFreight();
  await press('radio', /^Pix/);
  Object.assign(backend.state.settings, { soldOut: [101001], newPrices: { [SKU]: 99.9 } });
  await finish();
  const both = /^Esgotou e saiu da sua cesta: .+\. O preço de um produto mudou\. Confira o novo total/;
  expect(await screen.findByText(both)).toBeVisible();
  expect(screen.getAllByText(/^Esgotou/)).toHaveLength(1);
  expect(names()).not.toContain('CreateOrder');
});

test('who comes back to the checkout hears at once what has changed, unless they have changed it', async () => {
  await openCheckout(marina);
  const leave = () => act(async () => Navigation.push('AddressListPage'));
  const comeBack = async () => {
    const count = names().filter(name => name === 'Cart').length;
    await act(async () => Navigation.pop());
    await waitFor(() => expect(names().filter(name => name === 'Cart').length).toBeGreaterThan(count));
    await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  };
  await press('radio', /^Pix/);
  await leave();
  backend.misbehave({ operation: 'cart', kind: 'late', delay: 500 });
  await act(() => Container.get(CartProvider).addItems([{ sku: 101001, skuString: '101001', qty: 1 }]));
  await act(async () => Navigation.pop());
  await chooseFreight();
  expect(screen.queryByText(/antes de finalizar/)).toBeNull();

  // Else the next visit would wait for the question of the last one.
  await act(() => Container.get(CartProvider).queryCart());
  await leave();
  backend.state.settings.newPrices = { [SKU]: 99.9 };
  await comeBack();
  expect(await screen.findByText(/^O preço de um produto mudou/)).toBeVisible();
});

test('a coupon that is removed while the newest cart is on its way has not ended by itself', async () => {
  await openCheckout(marina);
  const cart = Container.get(CartProvider);
  await act(() => cart.applyCoupon('BEMVINDO10'));
  await act(() => cart.queryCart());
  await act(async () => Navigation.push('AddressListPage'));
  backend.misbehave({ operation: 'cart', kind: 'late', delay: 500 });
  await act(async () => Navigation.pop());
  await act(() => removeCoupon('BEMVINDO10'));
  await waitFor(() => expect(cart.state.cart?.appliedCoupons).toEqual([]));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).not.toBeBusy());
  expect(screen.queryByText(/^O cupom/)).toBeNull();
});

test.each(['lost', 'error', 'http'] as const)(
  'an open checkout stays when the cart is read anew and one answer fails (%s), and gives way after two',
  async kind => {
    await openCheckout(marina);
    await press('radio', /^Pix/);
    const show = jest.spyOn(FlashMessageService, 'show').mockClear();
    const activateLate = async (times: number) => {
      backend.misbehave({ operation: 'cart', kind, times });
      const { length } = names();
      await act(async () => Container.get(CartProvider).refresh());
      await waitFor(() => expect(Container.get(CartProvider).state.isCartStale).toBe(times > 1));
      await waitFor(() =>
        expect(
          names()
            .slice(length)
            .filter(name => name === 'Cart'),
        ).toHaveLength(2),
      );
    };
    await activateLate(1);
    expect(screen.getByRole('radio', { name: /^Pix/ })).toBeVisible();
    expect(show).not.toHaveBeenCalled();
    await activateLate(2);
    expect(await screen.findByRole('button', { name: 'Tentar novamente' })).toBeVisible();
    expect(show).toHaveBeenCalledTimes(1);
  },
);

test('a freight that was free for a larger cart counts no longer, also while nobody tells the new one', async () => {
  await openCheckout(marina, 20);
  const cart = Container.get(CartProvider);
  expect(cart.state.shippings[0]?.price.value).toBe(0);
  await press('radio', /^Pix/);
  await setQuantity(1);
  backend.misbehave({ operation: 'list-shipping', kind: 'lost', times: 2 });
  await finish();
  await waitFor(() => expect(cart.state.shippings).toEqual([]));
  expect(screen.getByRole('button', { name: 'Finalizar' })).toBeDisabled();
  expect(names()).not.toContain('CreateOrder');
});

test.each([
  ['is cancelled', 0],
  ['holds the order back while it can’t be cancelled', 1],
])('a payroll debit that its customer never heard of %s before a Pix pays all', async (_, failures) => {
  await openCheckout(joaquim);
  const benefits = Container.get(BenviraProvider);
  await act(() => mutate('benvira-debit', { tokenApp: '123456', benviraCartToken: benefits.getTokenCart() }));
  await press('radio', /^Pix/);
  if (failures) backend.misbehave({ operation: 'cancel-debit', kind: 'error', times: 9 });
  await finish();
  if (failures) {
    expect(await screen.findByText(/^O desconto em folha ainda vale/)).toBeVisible();
    expect(names()).not.toContain('CreateOrder');
    backend.state.misbehaviours = [];
    await finishAgain();
  }
  await waitFor(() => expect(newestOrder()?.payment).toMatchObject({ type: 'pix' }));
  expect(names().lastIndexOf('CancelDebit')).toBeLessThan(names().indexOf('CreateOrder'));
});

test('a payroll debit that was refused for its limit is validated anew within what is left of it', async () => {
  await openCheckout(joaquim);
  const benefits = Container.get(BenviraProvider);
  const validate = () => act(() => benefits.benviraDebit('123456'));
  await press('radio', /^Débito em folha/);
  await screen.findByText('Pague o frete');
  await fireEvent.press(screen.getAllByRole('radio', { name: /^Boleto/ }).at(-1) as never);
  await validate();
  for (const account of backend.state.benefits.values()) account.creditLimit = 7;
  backend.misbehave({ operation: 'benefit-balance-check', kind: 'late', delay: 500 });
  // The limit counts whether or not debits can be cancelled.
  backend.misbehave({ operation: 'benvira-debit-cancel-enabled', kind: 'error' });
  await finish();
  // The order's window stays until it is known what the customer has to do.
  await waitFor(() => expect(names().at(-1)).toBe('BenefitBalanceCheck'));
  expect(screen.getByText('Estamos finalizando seu pedido')).toBeVisible();
  expect(await screen.findByText(/^Seu limite do desconto em folha mudou/)).toBeVisible();
  expect(screen.getAllByText('R$ 7,00')).not.toHaveLength(0);
  expect(benefits.hasDebit()).toBe(false);

  await validate();
  await finishAgain();
  await waitFor(() => expect(newestOrder()?.payment.benviraDebit?.limitUsed).toBe(7));
});

test('who has no limit left for a payroll debit pays in another way', async () => {
  await openCheckout(joaquim);
  await press('radio', /^Débito em folha/);
  await act(() => Container.get(BenviraProvider).benviraDebit('123456'));
  await fireEvent.press((await screen.findAllByRole('radio', { name: /^Boleto/ })).at(-1) as never);
  for (const account of backend.state.benefits.values()) account.creditLimit = 0;
  backend.misbehave({ operation: 'list-payment-v3', kind: 'late', delay: 1500, times: 9 });
  await finish();
  expect(await screen.findByText(/^Seu limite do desconto em folha mudou/)).toBeVisible();
  // Nothing is left of the debit, nor of what was to pay its rest.
  await waitFor(() => expect(screen.queryByRole('radio', { name: /^Débito em folha/ })).toBeNull());
  await waitFor(() => expect(screen.getAllByRole('radio', { name: /^Boleto/ })).toHaveLength(1));
  expect(screen.getByText(/^Seu limite do desconto em folha mudou/)).toBeVisible();
  await press('radio', /^Pix/);
  expect(screen.queryByText(/^Seu limite/)).toBeNull();
  await finishAgain();
  await waitFor(() => expect(newestOrder()?.payment).toMatchObject({ type: 'pix' }));
});

test('who has chosen when the courier comes reads it after the order', async () => {
  await openCheckout(marina);
  await chooseFreight(/^Entrega agendada/);
  const date = Container.get(CartProvider).state.shippings[0]?.scheduleOptions?.availableDates[2];
  const choose = async (label: string, value?: string) =>
    fireEvent(await screen.findByLabelText(label), 'valueChange', value);
  await choose('Data', date);
  await choose('Horário', '12:00 às 18:00');
  await press('radio', /^Pix/);
  await finish();
  expect(await screen.findByText(`Entrega agendada: ${date}, 12:00 às 18:00`)).toBeOnTheScreen();
});

async function lookAtCards() {
  await act(async () => Navigation.push('CreditCardListPage'));
  await act(async () => Navigation.pop());
}
test.each([
  ['at the order', finish],
  ['on the way back from their cards', lookAtCards],
])('who switches their benefit on another phone is told so %s, and pays its price', async (_, goOn) => {
  const [AURORA, CARE] = [7001, 7002];
  await openCheckout(benedita);
  const benefits = Container.get(BenviraProvider);
  const active = benefits.state.activeCard?.clientId;
  await press('radio', /^Pix/);
  await act(() => mutate('active-benvira-card', { clientId: active === CARE ? AURORA : CARE }));
  await goOn();
  expect(await screen.findByText(/^O benefício ativo mudou/)).toBeVisible();
  expect(benefits.state.activeCard?.clientId).toBe(active === CARE ? AURORA : CARE);
  const { cart } = Container.get(CartProvider).state;
  await finishAgain();
  await waitFor(() => expect(newestOrder()?.subtotal.value).toBe(cart?.subtotal.value));
});

test('a payroll debit that was validated stays while its customer has yet to say how they pay', async () => {
  await openCheckout(joaquim);
  const benefits = Container.get(BenviraProvider);
  await act(() => benefits.benviraDebit('123456'));
  await act(async () => Navigation.pop());
  await act(async () => Navigation.push('CheckoutPage'));
  await chooseFreight();
  await fireEvent(await screen.findByRole('button', { name: 'Finalizar' }), 'touchStart');
  expect(await screen.findAllByText('Escolha a forma de pagamento')).not.toHaveLength(0);
  expect(names()).not.toContain('CancelDebit');
  expect(benefits.getBenviraDebitValidated()).toBe(true);
});
