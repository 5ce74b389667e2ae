import { CartProvider, findCartItem } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { backend, startApp } from '~/testing';
import { SubscriptionCartProvider, SubscriptionFlags, type SubscriptionFlowParams } from '.';
import { subscribe } from './subscribe';

const codes = { sku: 101002, skuString: '101002' };
const rhythm = { period: 2, frequency: 60 };

async function confirm(change: Pick<SubscriptionFlowParams, 'from'> & { qty: number }) {
  const { product } = dataOf(await query('product', codes));
  if (!product) throw new Error('The product is gone');
  const successMessage = jest.fn();
  const onError = jest.fn();
  const params = {
    product: { ...product, qty: change.qty },
    from: change.from,
    navigationPage: () => {},
    successMessage,
  };
  const item = { sku: codes.skuString, quantity: change.qty, ...rhythm };
  await subscribe(item, { params, origin: 'ORIGIN_PDP', onError });
  return { successMessage, onError };
}

const getUnits = () => findCartItem(Container.get(CartProvider).state.simpleProductList, codes)?.qty;
const getEntries = () => Container.get(SubscriptionCartProvider).state.items;

test.each([
  ['adds what was chosen on the product’s page', 'PDP', true, 2, 1, 3],
  ['takes the cart’s units where none can be chosen', 'PDP', false, 3, 3, 3],
  ['buys a product that isn’t in the cart yet', 'PDP', false, 0, 1, 1],
  ['leaves the cart as it is when it begins there', 'CartPage', true, 2, 2, 2],
] as const)('a subscription %s', async (_, from, showPdpSubscriptionPrice, inCart, qty, expected) => {
  await startApp();
  Container.get(SubscriptionFlags).setState({ showPdpSubscriptionPrice });
  if (inCart) await Container.get(CartProvider).addItems([{ ...codes, qty: inCart }]);
  await confirm({ from, qty });
  expect(getUnits()).toBe(expected);
  expect(getEntries()).toEqual([{ sku: '101002', quantity: qty, ...rhythm }]);
});

test('what can’t be bought now doesn’t come again either', async () => {
  await startApp();
  backend.misbehave({ operation: 'add-cart-products', kind: 'error' });
  const { successMessage, onError } = await confirm({ from: 'PDP', qty: 1 });
  expect([successMessage, onError].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await Container.get(SubscriptionCartProvider).revalidateCart();
  expect(getEntries()).toEqual([]);
});
