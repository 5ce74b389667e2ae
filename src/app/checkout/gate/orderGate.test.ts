import { CartProvider, type ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { startApp } from '~/testing';
import { products } from '../../../../backend/data/products';
import { chooseShipping, followQuotes } from '../delivery/deliveryChoice';
import { renewQuotes } from '../delivery/useShippingQuotes';
import { checkSeenCart, seeCart } from './checkSeenCart';
import { findObjection } from './orderGate';

const error = { name: 'required', message: '' };

test.each([
  [{ schedule: { date: error }, payment: error }, 'payment', 'Escolha a forma de pagamento'],
  [{ card: { code: error } }, undefined, undefined],
])('the message is about the field that the customer is led to (%o)', async (wrong, field, message) => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await Container.get(UserProvider).getUserAddress();
  const data = 'payment' in wrong ? {} : { payment: 'esmart_creditcard' };
  const form = { data, other: {}, error: wrong };
  expect(findObjection({ form, seen: seeCart() })).toEqual({ field, message });
});

test('nothing goes out before each seller knows how', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await Container.get(UserProvider).getUserAddress();
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku: 101001, qty: 1 }]);
  await cart.queryCart();
  const form = { data: {}, other: {}, error: { payment: error } };
  const field = `delivery-${cart.state.cart?.products[0]?.seller.id}`;
  const message = expect.stringContaining('tipo de entrega');
  expect(findObjection({ form, seen: seeCart() })).toEqual({ field, message });
});

async function quote(isWanted: (option: ShippingOption) => boolean, sku = 106000): Promise<ShippingOption> {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  await Container.get(UserProvider).getUserAddress();
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku, qty: 1 }]);
  await cart.queryCart();
  const asked = { products: cart.state.simpleProductList, zipCode: cart.state.zipCode };
  const option = dataOf(await query('list-shipping', asked)).listShipping.find(isWanted);
  if (!option) throw new Error('Nobody delivers so');
  return option;
}

test('who has left the checkout open overnight is asked for another day', async () => {
  const option = await quote(({ scheduleOptions }) => Boolean(scheduleOptions));
  const date = '31/12/2026';
  chooseShipping({ ...option, scheduleOptions: { availableDates: [date], availableHours: [] } });
  const form = { data: { schedule: { date }, payment: 'pix' }, other: {}, error: {} };
  expect(findObjection({ form, seen: seeCart() })).toBeUndefined();
  await renewQuotes();
  expect(findObjection({ form, seen: seeCart() })).toMatchObject({ field: 'schedule.date' });
});

test('an hour counts with the day that it is offered for', async () => {
  const option = await quote(({ scheduleOptions }) => Boolean(scheduleOptions));
  const [date, hour] = ['31/12/2026', '08:00 às 12:00'];
  const offer = (...availableHours: string[]) =>
    chooseShipping({ ...option, scheduleOptions: { availableDates: [date], availableHours } });
  const form = { data: { schedule: { date, hour }, payment: 'pix' }, other: {}, error: {} };
  offer(hour);
  expect(findObjection({ form, seen: seeCart() })).toBeUndefined();
  offer('12:00 às 18:00');
  expect(findObjection({ form, seen: seeCart() })).toMatchObject({ field: 'schedule.hour' });
});

test.each([
  ['later', { deadline: 9, deadlineText: 'Em até 9 dias úteis' }, /^A entrega agora demora mais/],
  ['at another time of the same day', { deadlineText: 'Receba até as 18:40' }, undefined],
])('an order that would come %s', async (_, change, message) => {
  const option = await quote(({ quoteType }) => quoteType === 'GEOLOCATION');
  chooseShipping(option);
  const seen = seeCart();
  chooseShipping({ ...option, ...change });
  expect(checkSeenCart({ seen })?.message ?? '').toMatch(message ?? /^$/);
});

const standard = { type: 'Normal', quoteType: null, title: 'Entrega padrão' };
const express = { ...standard, title: 'Entrega expressa' };

test.each([
  ['by its kind', [{ ...standard, title: 'Padrão' }], 0],
  ['among several by its title', [express, standard], 1],
  ['then by its id', [standard, { ...standard, id: 'first' }], 1],
  ['or not at all', [{ ...standard, type: 'Agendada', id: 'first' }], undefined],
])('a chosen quote is found again %s', async (_, answers, found) => {
  const option = { ...(await quote(() => true)), ...standard, id: 'first' };
  const quotes = answers.map((answer, index) => ({ ...option, id: `new-${index}`, ...answer }));
  chooseShipping(option);
  followQuotes(option.sellerId, quotes);
  const { shippings } = Container.get(CartProvider).state;
  expect(shippings.map(({ id }) => id)).toEqual(found === undefined ? [] : [quotes[found]?.id]);
});

test('a courier on a motorbike is not sent for what has become too heavy elsewhere', async () => {
  const { sku } =
    products.find(
      ({ grams, stocked, sellerId }) => grams > 1000 && stocked === 'everywhere' && sellerId === '1',
    ) ?? {};
  chooseShipping(await quote(({ quoteType }) => quoteType === 'GEOLOCATION', sku));
  await mutate('update-cart-products', { products: [{ sku, skuString: String(sku), qty: 10 }] });
  await Container.get(CartProvider).queryCart();
  expect(await renewQuotes()).toBe(true);
  const form = { data: { payment: 'pix' }, other: {}, error: {} };
  expect(findObjection({ form, seen: seeCart() })?.field).toMatch(/^delivery-/);
});

test('what has to stay cool is sent to nobody', async () => {
  chooseShipping(await quote(() => true, 111302));
  const form = { data: { payment: 'pix' }, other: {}, error: {} };
  expect(findObjection({ form, seen: seeCart() })?.field).toMatch(/^delivery-/);
});
