import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { SubscriptionCartProvider } from '..';

const dipirona = { sku: '101002', quantity: 1, period: 1, frequency: 30 };
const paracetamol = { sku: '101101', quantity: 2, period: 3, frequency: 60 };
const marina = { username: 'marina@exemplo.com', password: 'marina123' };

const subscribed = () => Container.get(SubscriptionCartProvider);
const saved = () => backend.operations.filter(({ name }) => name === 'SaveSubscriptionCart');
const putIntoCart = ({ sku, quantity: qty }: typeof dipirona) =>
  Container.get(CartProvider).addItems([{ sku: Number(sku), skuString: sku, qty }]);
const setUnits = (sku: string, qty: number) =>
  Container.get(CartProvider).setQuantities([{ sku: Number(sku), skuString: sku, qty }]);

test('products share one cart, and one that comes again replaces itself', async () => {
  await startApp();
  await Promise.all([
    subscribed().createSubscriptionCart(dipirona),
    subscribed().createSubscriptionCart(paracetamol),
  ]);
  const token = subscribed().state.subscriptionCartToken;
  expect(token).toBeTruthy();
  const later = { ...dipirona, quantity: 3, frequency: 90 };
  await subscribed().updateSubscriptionCart(later);
  expect(subscribed().state).toEqual({ items: [later, paracetamol], subscriptionCartToken: token });

  await subscribed().deleteItemSubscriptionCart(dipirona.sku);
  expect(subscribed().wasProductRemoved(dipirona.sku)).toBe(true);
  await subscribed().deleteItemSubscriptionCart('7');
  expect(saved()).toHaveLength(4);
});

test('a change that failed leaves what was held', async () => {
  await startApp();
  await subscribed().createSubscriptionCart(dipirona);
  backend.misbehave({ operation: 'save-subscription-cart', kind: 'error', times: 2 });
  const [onSuccess, onError] = [jest.fn(), jest.fn()];
  await subscribed().updateSubscriptionCart(paracetamol, onSuccess, onError);
  expect([onSuccess, onError].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await subscribed().deleteItemSubscriptionCart(dipirona.sku);
  expect(subscribed().wasProductRemoved(dipirona.sku)).toBe(false);
});

test('survives a restart, but not its customer', async () => {
  await startApp({ customer: marina });
  await subscribed().createSubscriptionCart(dipirona);
  const { state } = subscribed();
  await startApp({ keepStorage: true });
  await subscribed().deleteItemSubscriptionCart('7');
  expect(subscribed().state).toEqual(state);
  await Container.get(UserProvider).logout();
  expect(subscribed().state).toEqual({ items: [] });
});

test('products that have left the cart go, one on its way into it stays', async () => {
  await startApp();
  await putIntoCart(dipirona);
  await subscribed().createSubscriptionCart(dipirona);
  let added: Promise<unknown> | undefined;
  await subscribed()
    .saveItem(paracetamol)
    .then(() => {
      added = putIntoCart(paracetamol);
    });
  await subscribed().revalidateCart();
  expect(subscribed().state.items).toEqual([dipirona, paracetamol]);
  await added;
  await setUnits(dipirona.sku, 0);
  await subscribed().revalidateCart();
  expect(subscribed().state.items).toEqual([paracetamol]);
  // No more of it comes again than is bought now.
  await setUnits(paracetamol.sku, 1);
  await subscribed().revalidateCart();
  expect(subscribed().state.items).toEqual([{ ...paracetamol, quantity: 1 }]);
});

test('what could not be saved is sent before the order, as it was last set', async () => {
  await startApp();
  await putIntoCart({ ...dipirona, quantity: 3 });
  await subscribed().createSubscriptionCart({ ...dipirona, cpfPbm: '52998224725' });
  backend.misbehave({ operation: 'save-subscription-cart', kind: 'error', times: 3 });
  await subscribed().updateQuantity(dipirona.sku, 3);
  subscribed().handleDeactivatePbmDiscount(dipirona.sku);
  expect(await subscribed().settle()).toBe(false);
  expect(await subscribed().settle()).toBe(true);
  expect(saved().at(-1)?.variables.items).toEqual([{ ...dipirona, quantity: 3 }]);
  const count = saved().length;
  expect(await subscribed().settle()).toBe(true);
  expect(saved()).toHaveLength(count);
});
