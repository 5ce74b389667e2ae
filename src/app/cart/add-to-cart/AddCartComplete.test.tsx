import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import type { Product } from '~/app/catalogue';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, query } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { LinxImpulseService } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { backend, startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { AccessAvailabilityProvider } from '../region';
import { AddCartComplete } from './AddCartComplete';
import type { AddToCart } from './AddToCart';
import type { AddCartCompleteProps } from './addToCartTypes';

const IN_STOCK = 101011;
/** Out of the regular stock; São Paulo can get five. */
const REGIONAL = 101123;
const CONTROLLED = 112001;

const cart = () => Container.get(CartProvider);
const button = () => screen.getByRole('button', { name: /^Adicionar à cesta/ });
const plus = () => fireEvent.press(screen.getByLabelText('Aumentar quantidade'));
const minus = () => fireEvent.press(screen.getByLabelText('Diminuir quantidade'));
const shown = () => screen.getByTestId('product-productQtd').props.children;
const sent = () =>
  backend.operations
    .filter(({ name }) => /CartProducts$/.test(name))
    .map(({ name, variables }) => [name, (variables.products as { qty: number }[])[0]?.qty]);

async function getProduct(sku: number): Promise<Product> {
  const answer = dataOf(await query('product', { sku }));
  if (!answer.product) throw new Error('No such product');
  return answer.product;
}

async function show(sku: number, inCart: number, props: Partial<AddCartCompleteProps> = {}) {
  const product = await getProduct(sku);
  if (inCart) await cart().addItems([{ sku, skuString: String(sku), qty: inCart }]);
  backend.operations.length = 0;
  return renderComponent(<AddCartComplete product={product} screenName="/home" {...props} />);
}

beforeEach(async () => {
  await startApp();
  await act(async () => Container.get(AccessAvailabilityProvider).setZipcode('01310-100'));
});

test('the button adds one unit, and the stepper takes its place', async () => {
  await show(IN_STOCK, 0);
  await fireEvent.press(button());
  await waitFor(() => expect(shown()).toBe('1'));
  expect(sent()).toEqual([['AddCartProducts', 1]]);
});

test('an owner who asks twice at once adds once', async () => {
  const ref = createRef<AddToCart>();
  await show(REGIONAL, 0, { ref });
  const add = () => ref.current?.handleAddProducts([{ sku: REGIONAL, qty: 2 }]);
  await act(async () => {
    await Promise.all([add(), add()]);
  });
  expect(ref.current?.getCartQty()).toBe(2);
});

test.each([
  ["the product page's ways to buy", undefined, 1],
  ['the bar at its foot', 0, 0],
])('of what %s sells the search service hears as it should', async (_place, fixedFooterHeight, reports) => {
  const post = jest.spyOn(Container.get(LinxImpulseService), 'postLinx');
  const ref = createRef<AddToCart>();
  await show(IN_STOCK, 0, { ref, screenName: '/produto', fixedFooterHeight });
  await act(async () => ref.current?.handleAddProducts([{ sku: IN_STOCK, qty: 2 }]));
  expect(post.mock.calls.filter(([path]) => path === 'cart')).toHaveLength(reports);
});

test('taps in quick succession are one change to the last number', async () => {
  await show(IN_STOCK, 1);
  for (const expected of ['2', '3', '4']) {
    await plus();
    expect(shown()).toBe(expected);
  }
  await waitFor(() => expect(cart().state.productQuantity).toBe(4));
  expect(sent()).toEqual([['UpdateCartProducts', 4]]);
});

test('a stepper that comes down to nothing removes the product', async () => {
  await show(IN_STOCK, 2);
  await minus();
  await minus();
  await waitFor(() => expect(button()).toBeTruthy());
  expect(sent()).toEqual([['UpdateCartProducts', 0]]);
});

test('a number that ends where it began changes nothing', async () => {
  await show(IN_STOCK, 2);
  await plus();
  await minus();
  await act(async () => new Promise(resolve => setTimeout(resolve, 600)));
  expect(shown()).toBe('2');
  expect(sent()).toEqual([]);
});

test.each([
  ['the change fails', () => backend.misbehave({ operation: 'update-cart-products', kind: 'error' }), 1],
  ['the cart is busy', () => cart().setState({ loading: true }), 0],
])("shows the cart's quantity again when %s", async (_case, spoil, requests) => {
  await show(IN_STOCK, 2);
  await plus();
  await plus();
  expect(shown()).toBe('4');
  await act(async () => spoil());
  await waitFor(() => expect(shown()).toBe('2'));
  expect(sent()).toHaveLength(requests);
});

describe('a product that only some regions get', () => {
  test("is counted once where the stepper shows the cart's own quantity", async () => {
    await show(REGIONAL, 3);
    await plus();
    await waitFor(() => expect(cart().state.productQuantity).toBe(4));
  });

  test("comes on top of the cart's where the owner has a quantity of his own", async () => {
    const message = jest.spyOn(FlashMessageService, 'show');
    await show(REGIONAL, 3, { qtyCart: 2 });
    await plus();
    await waitFor(() =>
      expect(message).toHaveBeenCalledWith(
        expect.objectContaining({ message: Localized.strings.accessAvailability.unavailableQuantity }),
      ),
    );
    expect(shown()).toBe('2');
  });
});

test('a controlled medicine opens its page, where the prescription is asked for', async () => {
  const redirectToPdp = jest.fn();
  await show(CONTROLLED, 0, { redirectToPdp });
  await fireEvent.press(button());
  expect(redirectToPdp).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual([]);
});

test('a row that a list uses again forgets what was tapped for the product before', async () => {
  const { rerender } = await show(IN_STOCK, 2);
  await plus();
  await rerender(<AddCartComplete showStepper product={await getProduct(REGIONAL)} screenName="/home" />);
  expect(shown()).toBe('0');
  await waitFor(() => expect(cart().state.simpleProductList).toMatchObject([{ sku: IN_STOCK, qty: 3 }]));
});
