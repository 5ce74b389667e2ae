import { waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { PriceProvider } from '~/app/core/region';
import { LocalDataSource } from '~/app/core/storage';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, startApp } from '~/testing';
import { chooseShipping, chooseStore } from '../delivery/deliveryChoice';
import { seeCart } from '../gate/checkSeenCart';
import { createOrder } from './createOrder';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };
const card = {
  cardNumber: '4111 1111 1111 1111',
  ownerName: 'Marina Sá',
  expirationMonth: '08',
  expirationYear: '2031',
  code: '123',
};
const payWithCard = (change: object = {}) => ({
  payment: 'esmart_creditcard',
  installments: '1',
  card: { ...card, ...change },
});
/** What a tap on the button sends. */
const order = (data: object) => createOrder({ form: { data, other: {}, error: {} }, seen: seeCart() });
const countOrders = () => backend.operations.filter(({ name }) => name === 'CreateOrder').length;

async function fillCart(sku = 106000) {
  await startApp({ customer });
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku, skuString: String(sku), qty: 1 }]);
  await cart.queryCart();
  const products = cart.state.simpleProductList;
  const quotes = dataOf(await query('list-shipping', { products, zipCode: '01310-100' }));
  const quote = quotes.listShipping[0];
  if (!quote) throw new Error('Nothing is delivered there');
  chooseShipping(quote);
}

test('an order is created once, also when its answer got lost', async () => {
  await fillCart();
  backend.misbehave({ operation: 'create-order', kind: 'cut' });
  const outcome = await order({ payment: 'pix' });
  expect(outcome).toMatchObject({ order: { payment: { type: 'pix' } } });
  expect(countOrders()).toBe(1);
  const sent = backend.operations.find(({ name }) => name === 'CreateOrder');
  expect(sent?.variables.subscription).toEqual({ signedItems: [], subscriptionTokenCart: '' });
  // Its cart is over: a second tap creates nothing.
  expect(await order({ payment: 'pix' })).toEqual({});
  expect(countOrders()).toBe(1);
});

test('an order goes out though the phone has no room to remember it', async () => {
  await fillCart();
  const memory = jest
    .spyOn(LocalDataSource.prototype, 'set')
    .mockRejectedValue(new Error('The disk is full'));
  backend.misbehave({ operation: 'create-order', kind: 'cut' });
  expect(await order({ payment: 'pix' })).toMatchObject({ order: { payment: { type: 'pix' } } });
  expect(countOrders()).toBe(1);
  memory.mockRestore();
});

test('an order waits for a region that is looked up meanwhile, which changes nothing', async () => {
  await fillCart();
  backend.misbehave({ operation: 'list-order', kind: 'late', delay: 100 });
  backend.misbehave({ operation: 'branch-id-branch-stock-id-user-address', kind: 'late', delay: 300 });
  const outcome = order({ payment: 'pix' });
  await waitFor(() => expect(backend.operations.at(-1)?.name).toBe('ListOrder'));
  void Container.get(PriceProvider).getBranchIdAndBranchStockIdByUserAddress();
  expect(await outcome).toMatchObject({ order: { payment: { type: 'pix' } } });
});

test('what the customer has not seen is not ordered', async () => {
  await fillCart();
  const cart = Container.get(CartProvider);
  await cart.applyCoupon('BEMVINDO10');
  await cart.queryCart();
  const purchase = { form: { data: { payment: 'pix' }, other: {}, error: {} }, seen: seeCart() };
  // Another window takes the coupon off.
  await mutate('remove-cart-coupon', { coupon: 'BEMVINDO10' });
  expect(await createOrder(purchase)).toMatchObject({
    objection: { message: expect.stringContaining('O cupom BEMVINDO10 não vale mais') },
  });
  expect(countOrders()).toBe(0);
});

test.each([
  ['a new card', payWithCard(), true],
  ['an expired card', payWithCard({ expirationYear: '2020' }), false],
])('%s goes to the gateway; the order never has its number', async (_, fields, isPlaced) => {
  await fillCart();
  const outcome = await order(fields);
  expect('order' in outcome).toBe(isPlaced);
  expect(countOrders()).toBe(isPlaced ? 1 : 0);
  if (!isPlaced) expect(outcome).toMatchObject({ failure: { message: expect.stringContaining('cartão') } });
  expect(JSON.stringify(backend.operations)).not.toMatch(/4111.?1111|"123"/);
});

test('what comes again goes to the main address when its first order waits in a store', async () => {
  await fillCart();
  const item = { sku: '106000', quantity: 1, period: 1, frequency: 30 };
  await Container.get(SubscriptionCartProvider).saveItem(item);
  const cart = Container.get(CartProvider);
  await cart.queryCart();
  const asked = { location: { zipCode: '01310-100' }, products: cart.state.simpleProductList };
  const { nearestStores } = dataOf(await query('nearest-stores', asked));
  const [store] = nearestStores.storesWithCompleteStock ?? [];
  if (store) chooseStore(store);
  expect(await order(payWithCard())).toMatchObject({ order: { buyAndPickUp: { store: { id: store?.id } } } });
  const [home] = backend.state.customers.find(({ user }) => user.id === 1001)?.addresses ?? [];
  expect(backend.state.subscriptions.at(-1)).toMatchObject({ addressId: home?.id });
});

const saved = { payment: 'esmart_creditcard', card: { id: 'cartao-10011', code: '123' } };
test.each([
  ['it reads the card', payWithCard(), { order: { payment: { creditCard: { lastNumbers: '1111' } } } }],
  ['it is not there', payWithCard(), { failure: { message: expect.stringContaining('cartão') } }],
  ['it knows no saved card', saved, { failure: { message: expect.stringContaining('cartão') } }],
])(
  'partners’ products are ordered only with what their gateway reads: %s',
  async (gateway, fields, result) => {
    backend.setRemoteConfig({ enable_card_order_3p: false });
    await fillCart(201001);
    if (gateway === 'it is not there') backend.misbehave({ operation: '/partner-cards/', kind: 'http' });
    expect(await order(fields)).toMatchObject(result);
    expect(countOrders()).toBe('order' in result ? 1 : 0);
    expect(JSON.stringify(backend.operations)).not.toMatch(/4111.?1111|"123"/);
  },
);
