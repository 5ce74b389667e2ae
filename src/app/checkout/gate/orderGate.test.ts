import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { startApp } from '~/testing';
import { seeCart } from './checkSeenCart';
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
