/*
 * Drives the checkout through the rendered app against a simulated back end. Many tests start with
 * `openCheckout`, then make the back end misbehave or change its data, press what the customer
 * would press, and judge by the text on the screen and by the operations that were sent. That
 * `CreateOrder` is missing from those operations is the proof that nothing was ordered. Settings
 * and failures have to be in place before the step that is to meet them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BenviraProvider } from '~/app/benefits';
import { GlobalAddressProvider, SelectedAddressType } from '~/app/core/address';
import { CartProvider, type ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { DeliveryType } from '~/app/core/enums';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { backend, logInAbove, renderApp } from '~/testing';
import { chooseShipping } from '../delivery/deliveryChoice';
import { pickUpAt } from '../delivery/openStoreChoice';
import { keepOrderInDoubt, readOrderInDoubt } from '../order/orderInDoubt';
import { PurchaseProvider } from '../order/PurchaseProvider';
import { settleOrderInDoubt } from '../order/settleOrderInDoubt';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
/**
 * Waits until the element is there, so callers needn't. It fails when several elements match;
 * where a name occurs twice, the tests take the last of `getAllByRole` instead.
 */
const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

/**
 * Builds a fresh list at each call, so it can be asked repeatedly inside `waitFor`.
 */
const names = () => backend.operations.map(({ name }) => name);

/** Opens the checkout with one article that is delivered at home. */
async function openCheckout(customer: { username: string; password: string }) {
  await renderApp({ customer });
  const cart = Container.get(CartProvider);
  // The cart is filled before the page opens: with an empty one the page shows its empty state,
  // and the button awaited below wouldn't come.
  await act(() => cart.addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(async () => Navigation.push('CheckoutPage'));
  await screen.findByRole('button', { name: 'Adicionar cupom', includeHiddenElements: true });
  const products = cart.state.simpleProductList;
  // Asked for directly, with the products as the cart holds them, because `chooseShipping` takes a
  // whole quote.
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  // Takes the first delivery that costs something: of the prices 0 and 10 it is the second. The
  // payroll tests need this, as they pay the freight separately.
  const quote = quotes.listShipping.find(({ price }) => price.value > 0);
  if (!quote) throw new Error('Nothing is delivered there');
  await act(async () => {
    chooseShipping(quote);
  });
}

test('a coupon is refused at its field, another one counts, and goes again', async () => {
  // Set before the app is rendered. It leads to the coupon field used here; the next test leaves
  // the setting alone and meets other labels.
  backend.setRemoteConfig({ new_apply_coupom_flux_on_checkout: false });
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('button', 'Adicionar cupom');
  const code = await screen.findByLabelText('Código do cupom');
  const add = async (text: string) => {
    await fireEvent.changeText(code, text);
    // The button that opened the field may bear the same name, so the last one is taken as the one
    // that sends the code.
    await fireEvent.press(screen.getAllByRole('button', { name: 'Adicionar cupom' }).at(-1) as never);
  };
  await add('NADA');
  expect(await screen.findByText('Cupom inválido.')).toBeVisible();
  await add('BEMVINDO10');
  // Compares the last positions. With `ListCoupons` at 4 and `AddCartCoupon` at 5 it is false; a
  // further `ListCoupons` at 6 makes it true. The coupon is removed only after that, from the list
  // that was asked for anew.
  const isAskedAgain = () => names().lastIndexOf('ListCoupons') > names().lastIndexOf('AddCartCoupon');
  await waitFor(() => expect(isAskedAgain()).toBe(true));
  await press('button', 'Remover Cupom BEMVINDO10');
  await waitFor(() => expect(screen.queryByText('Cupom BEMVINDO10')).toBeNull());
  // A label that is gone doesn't prove that the cart has let go of the coupon, so the state is
  // checked as well.
  expect(Container.get(CartProvider).state.cart?.appliedCoupons).toEqual([]);
});

test('who adds a coupon is not told that the total has changed', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('button', 'Adicionar cupom');
  await fireEvent.changeText(await screen.findByLabelText('Digite o código'), 'APP15');
  await press('button', 'Adicionar');
  await screen.findByText('Cupom adicionado!');
  await act(async () => Navigation.pop());
  // The cart must carry the coupon before the absence of the notice means anything; checked
  // earlier, the test would pass although the notice was still to come.
  await waitFor(() => expect(Container.get(CartProvider).state.cart?.CouponZQ?.cds).toBe('APP15'));
  expect(screen.queryByText(/^O total da compra mudou/)).toBeNull();
});

test('a way of payment that does not suit another delivery is chosen no more', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Boleto/);
  const { simpleProductList: products } = Container.get(CartProvider).state;
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  const express = quotes.listShipping.find(({ type }) => type === 'Expressa');
  await act(async () => chooseShipping(express as ShippingOption));
  await waitFor(() => expect(screen.getByRole('radio', { name: /^Boleto/ })).toBeDisabled());
  // A disabled option could still be the chosen one, so both are checked.
  expect(screen.getByRole('radio', { name: /^Boleto/ })).not.toBeChecked();
});

test('a way of payment pays for another delivery only once it is known to suit it', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Boleto/);
  const finish = screen.getByRole('button', { name: 'Finalizar' });
  // Shows that the billet was a complete choice for the first delivery, so what blocks the order
  // later is the change of delivery.
  await waitFor(() => expect(finish).toBeEnabled());
  const { simpleProductList: products } = Container.get(CartProvider).state;
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  // It is asked for the delivery, and for its price.
  backend.misbehave({ operation: 'list-payment-v3', kind: 'lost', times: 2 });
  await act(async () =>
    chooseShipping(quotes.listShipping.find(({ type }) => type === 'Expressa') as ShippingOption),
  );
  expect(await screen.findByText(Localized.strings.checkout.payment.failed)).toBeVisible();
  // A disabled button ignores the press, but a touch is still noticed, so both are tried before
  // looking for an order.
  await fireEvent(finish, 'touchStart');
  await fireEvent.press(finish);
  expect(names()).not.toContain('CreateOrder');

  await press('button', 'Tentar novamente');
  // The answer now tells that the billet doesn't suit the express delivery, so another way of
  // payment has to be chosen before the button is enabled.
  await press('radio', /^Pix/);
  await waitFor(() => expect(finish).toBeEnabled());
  expect(screen.getByRole('radio', { name: /^Boleto/ })).toBeDisabled();
  expect(screen.queryByText(Localized.strings.checkout.payment.failed)).toBeNull();
});

/** Answers that come, and have nothing in them. */
const leaveOut = (operation: string, list: string) => {
  // The request succeeds with status 200 and an empty list, so only the page's own look at the
  // content can treat it as a failure. Up to 9 questions are answered like this; `askAgain`
  // discards what is left of them.
  const body = { data: { [list]: [] } };
  backend.misbehave({ operation, kind: 'http', status: 200, body, times: 9 });
};
/**
 * Expects the failure `told`, repairs the back end and retries. The misbehaviours have to go
 * before the press, or the retry would get an empty list too. `kind` names an option that only a
 * filled list can bring.
 */
async function askAgain(told: string | RegExp, kind: RegExp) {
  expect(await screen.findByText(told)).toBeVisible();
  backend.state.misbehaviours = [];
  await press('button', 'Tentar novamente');
  expect(await screen.findByRole('radio', { name: kind })).toBeVisible();
  expect(screen.queryByText(told)).toBeNull();
}
test('a list without any kind of delivery, or of payment, is told as one that could not be had', async () => {
  leaveOut('list-payment-v3', 'listPaymentV3');
  await openCheckout(marina);
  await askAgain(Localized.strings.checkout.payment.failed, /^Pix/);
  // The page is closed and opened anew so that the deliveries are asked for again, this time with
  // their list left empty.
  await act(async () => Navigation.pop());
  leaveOut('list-delivery', 'listDelivery');
  await act(async () => Navigation.push('CheckoutPage'));
  await askAgain(/^Algo deu errado/, /^Receber em casa/);
});

test('a benefit is offered again to who had to log in for it, and then counts', async () => {
  const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
  await openCheckout(joaquim);
  // The new login fails along with the benefit, so the session can't be renewed unnoticed and the
  // customer has to log in.
  for (const operation of ['ActiveBenviraCard', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await press('button', 'Ativar benefício');
  await logInAbove(joaquim);
  // Logging in doesn't activate the benefit by itself: it has to be pressed once more, and only
  // this second press counts.
  await press('button', 'Ativar benefício');
  await waitFor(() => expect(Navigation.isOnTop('CheckoutPage')).toBe(true));
  expect(Container.get(BenviraProvider).state.activeCard).toBeTruthy();
});

test('a benefit found at the checkout lets the payroll pay once its token is confirmed, and a billet the freight', async () => {
  await openCheckout({ username: 'joaquim@exemplo.com', password: 'joaquim1' });
  await press('button', 'Ativar benefício');
  await press('radio', /Débito em folha/);
  await screen.findByText('Pague o frete');
  // Both payment sections offer a billet by now. The last one belongs to the secondary section,
  // which pays the freight.
  await fireEvent.press(screen.getAllByRole('radio', { name: /Boleto/ }).at(-1) as never);
  const finish = screen.getByRole('button', { name: 'Finalizar' });
  expect(finish).toBeDisabled();
  // A touch on it tells what is missing.
  await fireEvent(finish, 'touchStart');
  expect(await screen.findByText('Valide o desconto em folha para continuar.')).toBeVisible();
  expect(backend.operations.map(({ name }) => name)).not.toContain('CreateOrder');
  await press('button', 'Validar desconto em folha');
  // The whole token goes into the first input.
  await fireEvent.changeText(await screen.findByTestId('input-test-0'), '123456');
  await press('button', 'Validar');
  // Waits for the token input to close, so that the button is looked for on the checkout again.
  await waitFor(() => expect(screen.queryByTestId('input-test-0')).toBeNull());

  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
  await waitFor(() => expect(backend.operations.map(({ name }) => name)).toContain('CreateOrder'));
  const sent = backend.operations.find(({ name }) => name === 'CreateOrder');
  // The amount depends on the customer's limit in the back end, so only its type is checked. The
  // id shows that the billet pays the rest in the same order.
  expect(sent?.variables).toMatchObject({
    order: { payment: { id: 'mundipagg_boleto', benviraDebit: { limitUsed: expect.any(Number) } } },
  });
});

test('payroll debit that was validated for another sum says so until it is validated anew', async () => {
  await openCheckout({ username: 'joaquim@exemplo.com', password: 'joaquim1' });
  // Validates through the provider and skips the token input, which the test before this one
  // covers.
  const validate = () => act(() => Container.get(BenviraProvider).benviraDebit('123456'));
  await press('button', 'Ativar benefício');
  await press('radio', /Débito em folha/);
  await screen.findByText('Pague o frete');
  await fireEvent.press(screen.getAllByRole('radio', { name: /Boleto/ }).at(-1) as never);
  await validate();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // `mutate` goes straight to the back end and past the cart provider, so the press below still
  // starts from the sum that was validated.
  await act(() => mutate('add-cart-products', { products: [{ sku: 101001, skuString: '101001', qty: 1 }] }));
  await press('button', 'Finalizar');
  const outdated = /^O valor da compra mudou/;
  await waitFor(() => expect(screen.getByText(outdated)).toBeVisible());
  // The message is checked once while the attempt may still be running and once after it has
  // ended, because it has to outlast the return to the open stage.
  await waitFor(() => expect(Container.get(PurchaseProvider).state.stage).toBe('open'));
  expect(screen.getByText(outdated)).toBeVisible();
  await validate();
  await waitFor(() => expect(screen.queryByText(outdated)).toBeNull());
  // Validating anew takes the message away but sends nothing: the customer has to press again.
  expect(names()).not.toContain('CreateOrder');
});

test('what the payroll can pay is what is left of it when the checkout opens', async () => {
  await renderApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
  const benefits = Container.get(BenviraProvider);
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  // The benefit's data must have arrived, since the client id on the next line is taken from it;
  // without it the id would be 0.
  await waitFor(() => expect(benefits.state.customerData?.creditLimit).toBeGreaterThan(0));
  await act(() => benefits.activeBenviraCard({ clientId: benefits.state.cards?.[0]?.clientId ?? 0 }));
  // Changes the limit in the back end only, after the app has read it. The 7 can reach the
  // provider only if the checkout asks again on opening.
  for (const account of backend.state.benefits.values()) account.creditLimit = 7;
  await act(async () => Navigation.push('CheckoutPage'));
  await waitFor(() => expect(benefits.state.customerData?.creditLimit).toBe(7));
});

test('the phone that the customer corrects is theirs from then on', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Pix/);
  await fireEvent.changeText(await screen.findByLabelText('Celular'), '(11) 91234-5678');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
  await waitFor(() => expect(backend.operations.map(({ name }) => name)).toContain('CreateOrder'));
  // Can be looked up as soon as `CreateOrder` is seen, because the update of the phone is started
  // before the order is. The typed "(11) 91234-5678" goes out as its digits alone.
  const sent = backend.operations.find(({ name }) => name === 'UpdateUser');
  expect(sent?.variables).toMatchObject({ user: { phoneMobile: '11912345678' } });
});

test.each([
  ['has another price', { newPrices: { 106000: 99.9 } }, /^O preço de um produto mudou/],
  ['has sold out', { soldOut: [106000] }, /^Esgotou e saiu da sua cesta: /],
])('a product that %s is told before anything is ordered', async (_, change, message) => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Pix/);
  // Changed only once the page is open, so the customer has seen the old state. The merge replaces
  // one setting and leaves the others.
  Object.assign(backend.state.settings, change);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
  expect(await screen.findByText(message)).toBeVisible();
  // Leaves out older orders that the back end may hold; one made by this test would be less than
  // 60 seconds old.
  expect(backend.state.orders.filter(({ placedAt }) => placedAt > Date.now() - 60_000)).toEqual([]);
});

test('what another window has put into the cart is shown before anything is ordered', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // The page knows only of article 106000. The second one exists in the back end alone until the
  // press makes the checkout read the cart again.
  await act(() => mutate('add-cart-products', { products: [{ sku: 101001, skuString: '101001', qty: 1 }] }));
  await press('button', 'Finalizar');
  expect(await screen.findByText(/^Sua cesta mudou/)).toBeVisible();
  expect(backend.operations.map(({ name }) => name)).not.toContain('CreateOrder');
});

test('who pays for what another window has already ordered is told where that is', async () => {
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // A quantity of 0 takes the only article out of the cart in the back end. To the open checkout
  // this looks like a cart that went away with an order made elsewhere.
  const products = [{ sku: 106000, skuString: '106000', qty: 0 }];
  await act(() => mutate('update-cart-products', { products }));
  await press('button', 'Finalizar');
  expect(await screen.findByText(/ela está em Meus pedidos/)).toBeVisible();
  expect(names()).not.toContain('CreateOrder');
});

test('what waits in a store is fetched by whom the customer names', async () => {
  await openCheckout(marina);
  const products = Container.get(CartProvider).state.simpleProductList;
  const found = dataOf(await query('nearest-stores', { location: { zipCode: '01310-100' }, products }));
  // Only a store that has everything in stock will do. Without one `store` is undefined, nothing
  // is chosen, and the test fails further down at the missing pickup options.
  const [store] = found.nearestStores.storesWithCompleteStock ?? [];
  await act(async () => store && pickUpAt(store));
  await press('radio', /^Pix/);
  // The way of payment alone isn't enough for a pickup: it must also be said who comes.
  expect(screen.getByRole('button', { name: 'Finalizar' })).toBeDisabled();
  await press('radio', 'Outra pessoa vai retirar');
  await fireEvent.changeText(await screen.findByLabelText('Nome completo'), 'Caetano Rocha');
  await fireEvent.changeText(screen.getByLabelText('CPF'), '27182818205');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  await press('button', 'Finalizar');
  await waitFor(() => expect(names()).toContain('CreateOrder'));
  // The CPF is typed as 27182818205 and sent with its separators, as 271.828.182-05.
  expect(backend.operations.find(({ name }) => name === 'CreateOrder')?.variables).toMatchObject({
    order: { buyAndPickUp: { thirdPartyName: 'Caetano Rocha', thirdPartyId: '271.828.182-05' } },
  });
});

test('what was typed is there again after the cart could not be had for a while', async () => {
  await openCheckout(marina);
  await press('radio', /^Pix/);
  await fireEvent.changeText(await screen.findByLabelText('Celular'), '(11) 91234-5678');
  backend.misbehave({ operation: 'cart', kind: 'error', times: 2 });
  await act(async () => void (await Container.get(CartProvider).queryCart({ removeCoupon: true })));
  // The form is hidden behind this placeholder and not unmounted. If it were unmounted, the typed
  // number would be gone after the retry.
  await press('button', 'Tentar novamente');
  expect(await screen.findByDisplayValue('(11) 91234-5678')).toBeVisible();
});

test('who pays without a connection hears that nothing was sent, and loses nothing', async () => {
  await openCheckout(marina);
  await press('radio', /^Pix/);
  await fireEvent.changeText(await screen.findByLabelText('Celular'), '(11) 91234-5678');
  // Loses the answer to the read of the cart that comes before the order, so it is certain that no
  // order went out and the customer can be told so.
  backend.misbehave({ operation: 'cart', kind: 'lost' });
  await press('button', 'Finalizar');
  expect(await screen.findByText(/^Seu pedido não foi enviado/)).toBeVisible();
  // The general placeholder would take the place of the form. It must stay away, because this
  // failure doesn't make the products on show invalid.
  expect(screen.queryByText(/^Algo deu errado/)).toBeNull();
  expect(screen.getByDisplayValue('(11) 91234-5678')).toBeVisible();
  expect(names()).not.toContain('CreateOrder');
});

test('an order that nobody can confirm is waited for in the checkout, which then says how it ended', async () => {
  await openCheckout(marina);
  await press('radio', /^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // A failed answer to the order itself leaves open whether it was made, so the purchase goes into
  // doubt instead of back to the form.
  backend.misbehave({ operation: 'create-order', kind: 'http' });
  await press('button', 'Finalizar');
  expect(await screen.findByText('Estamos confirmando seu pedido')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Finalizar' })).toBeNull();

  const sent = await readOrderInDoubt();
  // Moves the time of sending 150 seconds back. `settleOrderInDoubt` gives an order up only after
  // 120 seconds; without the shift it would go on waiting and look again 5 seconds later.
  if (sent) await keepOrderInDoubt({ ...sent, time: sent.time - 150_000 });
  await act(async () => void (await settleOrderInDoubt()));
  expect(await screen.findByText(/^Seu último pedido não foi concluído/)).toBeVisible();
  // The form was only hidden during the doubt, so the choice made before is still there and the
  // customer can try again at once.
  expect(screen.getByRole('radio', { name: /^Pix/ })).toBeChecked();
  expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled();
});

test.each([
  ['while the order is created', 500],
  ['as soon as it is there', 0],
])('who goes back %s sees it all the same', async (_, delay) => {
  await openCheckout(marina);
  await press('radio', /^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // With 500 ms the page is left before the answer, and `useOrder` finishes the order when it
  // comes. With 0 the pause of 200 ms below lets the answer arrive first, and leaving the page
  // finishes the order.
  if (delay) backend.misbehave({ operation: 'create-order', kind: 'late', delay });
  await press('button', 'Finalizar');
  await waitFor(() => expect(names()).toContain('CreateOrder'));
  if (!delay) await act(async () => new Promise(resolve => setTimeout(resolve, 200)));
  await act(async () => Navigation.pop());
  expect(await screen.findByText('Pedido realizado!')).toBeOnTheScreen();
  expect(Container.get(CartProvider).state.simpleProductList).toEqual([]);
});

test('of two kinds of delivery that are pressed quickly the last one counts', async () => {
  await openCheckout(marina);
  // The spies call through, so navigation happens as usual and is merely recorded.
  const push = jest.spyOn(Navigation, 'push');
  const overlay = jest.spyOn(Navigation, 'showOverlay');
  await press('radio', /^Receber em casa/);
  await press('radio', /^Retirar na loja/);
  await waitFor(() => expect(push).toHaveBeenCalledWith('BuyAndPickUpPage', expect.anything()));
  // Delivery at home would open an overlay. The choice that was replaced must not do so after the
  // store has been chosen.
  expect(overlay).not.toHaveBeenCalled();
});

test('the only address at another place than the default one is confirmed before it counts', async () => {
  await renderApp({ customer: marina });
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  // Moves the place away from the default address before the page opens, so that the checkout asks
  // about the address as soon as it shows.
  await act(() => Container.get(GlobalAddressProvider).setZipCode('04538132'));
  await act(async () => Navigation.push('CheckoutPage'));
  // The dot in the postal code matches any separator, so the test doesn't depend on how the code
  // is formatted.
  await waitFor(() => expect(screen.getByText(/, 300 São Paulo - SP 04538.132$/)).toBeVisible());
  await press('button', 'Continuar');
  await waitFor(() =>
    expect(Container.get(GlobalAddressProvider).getSelectedAddress()).toMatchObject({
      name: 'Trabalho',
      type: SelectedAddressType.USER_ADDRESS,
    }),
  );
  expect(screen.queryByText(/^Confirme o endereço/)).toBeNull();
});

test.each([
  [true, 'Continuar'],
  [false, 'Cadastrar endereço'],
])('an address for the place on show begins with its postal code (global address: %s)', async (isOn, way) => {
  // Has to precede the rendering of the app. The setting decides which button leads on, but both
  // lead to the same address form.
  backend.setRemoteConfig({ global_address_enable: isOn });
  await renderApp({ customer: marina });
  await act(() => Container.get(CartProvider).addItems([{ sku: 106000, skuString: '106000', qty: 1 }]));
  await act(() => Container.get(GlobalAddressProvider).setZipCode('20040002'));
  await act(async () => Navigation.push('CheckoutPage'));
  await screen.findByText(/20040.002/);
  await fireEvent.press(screen.getAllByRole('button', { name: way }).at(-1) as never);
  expect(await screen.findByLabelText('Nome do endereço')).toBeVisible();
  // The city isn't typed by the test: it shows that the postal code 20040002 was carried over into
  // the form and looked up.
  expect(await screen.findByText(/Rio de Janeiro/)).toBeVisible();
});

test.each([
  [DeliveryType.receba_em_casa, 'showOverlay', 'ReceiveAtHomeBottomSheet'],
  [DeliveryType.compreretire_compreretire, 'push', 'BuyAndPickUpPage'],
] as const)('who has chosen %s with a medicine is led on from there', async (type, way, page) => {
  await renderApp({ customer: marina });
  const cart = Container.get(CartProvider);
  // The wish is there before the medicine is added and the page opened, so the checkout has to act
  // on it without a press.
  cart.setInitialDeliveryType(type);
  await act(() => cart.addItems([{ sku: 112000, skuString: '112000', qty: 1 }]));
  const open = jest.spyOn(Navigation, way);
  await act(async () => Navigation.push('CheckoutPage'));
  // Opening the checkout is itself a `push` and is recorded in the second case, so the page is
  // looked for among all the calls and not in the first one.
  await waitFor(() => expect(open.mock.calls.map(([name]) => name)).toContain(page));
});

test('who has wanted a medicine from a store, and then at home, isn’t led to the stores again', async () => {
  await renderApp({ customer: marina });
  const cart = Container.get(CartProvider);
  await act(() => cart.addItems([{ sku: 112000, skuString: '112000', qty: 1 }]));
  // Set after the medicine is in the cart, and followed by a read of the cart, so the wish for a
  // store is in force when the delivery at home is chosen.
  cart.setInitialDeliveryType(DeliveryType.compreretire_compreretire);
  await act(() => cart.queryCart());
  const products = cart.state.simpleProductList;
  const [quote] = dataOf(await query('list-shipping', { products, zipCode: '01310-100' })).listShipping;
  await act(async () => quote && chooseShipping(quote));
  // Choosing the delivery has replaced the earlier wish. If it hadn't, the next checkout would
  // start from the store again.
  expect(await cart.getInitialDeliveryType()).toBe(DeliveryType.receba_em_casa);
});

test('of two products that are too heavy for the courier the first one is cut', async () => {
  await renderApp({ customer: marina });
  const cart = Container.get(CartProvider);
  const skus = [106000, 101001];
  await act(() => cart.addItems(skus.map(sku => ({ sku, skuString: String(sku), qty: 3 }))));
  await act(() => cart.queryCart());
  const callback = jest.fn();
  // Both articles are in the cart 3 times and are allowed once, yet one press cuts only the first:
  // 3 and 3 become 1 and 3.
  const allowed = skus.map(sku => ({ sku, allowedQty: 1 }));
  await act(async () => Navigation.showOverlay('WarningWeightBottomSheet', { allowed, callback }));
  await press('button', 'Reduzir e continuar');
  // The callback is awaited as the sign that the cut is done; the quantities are read only after
  // it.
  await waitFor(() => expect(callback).toHaveBeenCalledTimes(1));
  expect(cart.state.simpleProductList.map(({ sku, qty }) => [sku, qty])).toEqual([
    [106000, 1],
    [101001, 3],
  ]);
});

test('with a subscription in the cart only a card pays', async () => {
  await openCheckout(marina);
  // Sets the state directly instead of going through the subscription pages. The item names the
  // article that is already in the cart, and its quantity of 2 is the number awaited in the text
  // below, while the cart itself holds 1.
  await act(async () => {
    Container.get(SubscriptionFlags).setState({ subscriptionBuyAndPick: true });
    Container.get(SubscriptionCartProvider).setState({
      items: [{ sku: '106000', quantity: 2, period: 1, frequency: 30 }],
    });
  });
  expect(await screen.findByText('2 unidades por entrega')).toBeVisible();
  expect(await screen.findByRole('radio', { name: /^Pix/ })).toBeDisabled();
  expect(screen.getByRole('radio', { name: /^Boleto/ })).toBeDisabled();
  expect(screen.getByRole('radio', { name: /^Cartão/ })).toBeEnabled();
});

test('a session that ends brings the login, and no word of a changed cart', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  await openCheckout({ username: 'marina@exemplo.com', password: 'marina123' });
  await press('radio', /^Pix/);
  await waitFor(() => expect(screen.getByRole('button', { name: 'Finalizar' })).toBeEnabled());
  // The renewal of the session has to fail as well; otherwise the expired token of the cart could
  // be made good without a login.
  backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
  backend.misbehave({ operation: 'cart', kind: 'expired-token' });
  // Drops the messages from opening the checkout, so only those that follow the press are judged.
  show.mockClear();
  await press('button', 'Finalizar');
  await screen.findByLabelText('CPF ou e-mail');
  // Gives a late message 100 ms to turn up, since the absence of a second one can't be awaited.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  // The same message may be shown more than once when several questions fail; the set counts
  // different texts only, and a word about a changed cart would be a second one.
  const messages = new Set(show.mock.calls.map(([{ message }]) => message));
  expect([...messages]).toEqual([Localized.strings.errors.expiredSession.message]);
});
