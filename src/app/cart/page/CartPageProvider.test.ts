import { PrimeProvider } from '~/app/core/address';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { mutateOrThrow } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { CouponProvider, ZivoProvider } from '~/app/offers';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, startApp } from '~/testing';
import { AccessAvailabilityProvider } from '../region';
import { CartPageProvider } from './CartPageProvider';
import type { CartProduct } from './CartProduct';
import { CartQuotesProvider } from './freight/CartQuotesProvider';
import { CartLinesProvider } from './products/CartLinesProvider';

const dipirona = { sku: 101001, skuString: '101001' };
const paracetamol = { sku: 101011, skuString: '101011' };

const cart = () => Container.get(CartProvider);
const page = () => Container.get(CartPageProvider);
const quotes = () => Container.get(CartQuotesProvider);
const lines = () => Container.get(CartLinesProvider);
const changeQuantity = (product: CartProduct, qty: number) =>
  lines().changeQuantity(product, qty, page().handleProductQtyChange);
const remove = (product: CartProduct) => lines().remove(product, page().handleProductRemove);
const quantities = () => page().products.map(({ sku, qty }) => [sku, qty]);
const asked = (name: string) => backend.operations.filter(operation => operation.name === name);
const settle = () => new Promise(resolve => setTimeout(resolve, 100));
const firstProduct = () => {
  const [product] = page().products;
  if (!product) throw new Error('The cart is empty');
  return product;
};

async function openWith(...items: { sku: number; qty: number }[]) {
  await startApp();
  if (items.length) await cart().addItems(items);
  cart().changeZipcode('01310100');
  await page().open();
  await settle();
  backend.operations.length = 0;
}

test('an empty cart asks for no freight', async () => {
  await openWith();
  await page().open();
  expect(page().state.loadingFullScreen).toBe(false);
  expect(cart().state).toMatchObject({ hasCartFailed: false, cart: { products: [] } });
  expect(asked('ListShipping')).toEqual([]);
});

test.each([
  ['unchanged', undefined, 1],
  ['with something new in it', paracetamol, 0],
])(
  'a cart that is opened again %s has its quotes asked for once, with the cart if it can be',
  async (_case, added, quotesMeanwhile) => {
    await openWith({ ...dipirona, qty: 2 });
    await page().leave();
    if (added) await cart().addItems([{ ...added, qty: 1 }]);
    backend.operations.length = 0;
    backend.misbehave({ operation: 'cart', kind: 'late', delay: 200 });
    const opened = page().open();
    await settle();
    expect(asked('ListShipping')).toHaveLength(quotesMeanwhile);
    await opened;
    await settle();
    expect(asked('ListShipping')).toHaveLength(1);
    expect(quotes().state).toMatchObject({ loadingCep: false, shippings: {} });
  },
);

test('a cart that could not be loaded says so until it can', async () => {
  await openWith({ ...dipirona, qty: 2 });
  backend.misbehave({ operation: 'cart', kind: 'error' });
  await page().load();
  expect(page().state.loadingFullScreen).toBe(false);
  expect(cart().state.hasCartFailed).toBe(true);
  await page().load();
  expect(cart().state.hasCartFailed).toBe(false);
  expect(quantities()).toEqual([[dipirona.sku, 2]]);
});

describe('a quantity', () => {
  beforeEach(() => openWith({ ...dipirona, qty: 2 }));

  test('changes with one request and one reload, and the postal code stays', async () => {
    await changeQuantity(firstProduct(), 5);
    expect(quantities()).toEqual([[dipirona.sku, 5]]);
    expect(asked('UpdateCartProducts')).toMatchObject([{ variables: { products: [{ qty: 5 }] } }]);
    expect(asked('Cart')).toHaveLength(1);
    expect(cart().state).toMatchObject({
      zipCode: '01310-100',
      isSomeProductQuantityAboutToChange: false,
    });
    await settle();
    expect(quotes().state).toMatchObject({ loadingCep: false, shippings: {} });
    expect(asked('ListShipping')).toMatchObject([{ variables: { products: [{ qty: 5 }] } }]);
  });

  test('of a subscribed product also comes each time', async () => {
    await openWith({ sku: 101002, qty: 2 });
    const subscribed = Container.get(SubscriptionCartProvider);
    await subscribed.updateSubscriptionCart({ sku: '101002', quantity: 1, period: 1, frequency: 30 });
    await changeQuantity(firstProduct(), 5);
    await subscribed.revalidateCart();
    expect(subscribed.getItem('101002')).toMatchObject({ quantity: 5 });
  });

  test('that is asked for during a change is refused', async () => {
    const product = firstProduct();
    const first = changeQuantity(product, 5);
    expect(await lines().shouldAllowQtyChange(product, 3)).toBe(false);
    await Promise.all([first, changeQuantity(product, 3)]);
    expect(quantities()).toEqual([[dipirona.sku, 5]]);
    expect(await lines().shouldAllowQtyChange(product, 3)).toBe(true);
  });

  test('that could not be changed is shown as it is', async () => {
    backend.misbehave({ operation: 'update-cart-products', kind: 'error' });
    await changeQuantity(firstProduct(), 5);
    expect(quantities()).toEqual([[dipirona.sku, 2]]);
    expect(asked('Cart')).toHaveLength(1);
    expect(lines().state.changes).toEqual({});
  });
});

describe('a removal', () => {
  beforeEach(() => openWith({ ...dipirona, qty: 2 }, { ...paracetamol, qty: 1 }));

  test('leaves the rest, and tells who counts', async () => {
    await remove(firstProduct());
    expect(quantities()).toEqual([[paracetamol.sku, 1]]);
    await settle();
    expect(asked('Tagging')).toMatchObject([
      {
        variables: {
          params: { events: [{ name: 'remove_from_cart', params: { items: [{ quantity: 2 }] } }] },
        },
      },
    ]);
  });

  test('that fails leaves the product as it was, free to be changed', async () => {
    backend.misbehave({ operation: 'update-cart-products', kind: 'error' });
    const product = firstProduct();
    await remove(product);
    expect(quantities()).toEqual([
      [dipirona.sku, 2],
      [paracetamol.sku, 1],
    ]);
    expect(asked('Tagging')).toEqual([]);
    expect(await lines().shouldAllowQtyChange(product, 3)).toBe(true);
  });
});

test.each([
  ['asks how products of some regions shall be delivered', false, 1],
  ['asks nobody who has left meanwhile', true, 0],
])('%s', async (_, leaves, sheets) => {
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockReset();
  await startApp();
  await cart().addItems([{ sku: 102400, qty: 1 }]);
  const opened = page().open();
  if (leaves) await page().leave();
  await opened;
  expect(showOverlay).toHaveBeenCalledTimes(sheets);
});

test('a tap on a card that reaches the cart after its page has opened counts there too', async () => {
  await openWith({ ...dipirona, qty: 1 });
  const total = () => cart().state.cart?.subtotal.value ?? 0;
  const single = total();
  const change = cart().setQuantities([{ ...dipirona, qty: 2 }]);
  expect(cart().state.isCartStale).toBe(true);
  await change;
  await settle();
  expect(quantities()).toEqual([[dipirona.sku, 2]]);
  expect(total()).toBeCloseTo(2 * single);
  expect(cart().state.isCartStale).toBe(false);
});

test('what open pages share goes with the last one', async () => {
  await openWith({ ...dipirona, qty: 1 });
  const region = Container.get(AccessAvailabilityProvider);
  await page().open();
  await region.setDeliveryAtHome(true);
  await page().leave();
  expect(region.state.deliveryAtHome).toBe(true);
  await page().leave();
  expect(region.state.deliveryAtHome).toBe(false);
});

test('what changed elsewhere shows when the page comes back', async () => {
  await openWith({ ...dipirona, qty: 2 });
  await cart().addItems([{ ...paracetamol, qty: 1 }]);
  await page().appear();
  expect(quantities()).toEqual([
    [dipirona.sku, 2],
    [paracetamol.sku, 1],
  ]);
});

test('a log-out takes the cart off the page', async () => {
  await openWith({ ...dipirona, qty: 2 });
  await Container.get(UserProvider).logout();
  expect(page().products).toEqual([]);
  expect(quotes().state.shippings).toBeUndefined();
});

describe('freight', () => {
  const ask = (code?: string) => page().getShippingListAndSellersMarketplace(code);

  test('is asked for once for each question, as the customer is', async () => {
    await openWith({ ...dipirona, qty: 1 });
    Container.get(PrimeProvider).setState({ isPrime: true });
    await Promise.all([ask(), ask()]);
    await ask();
    expect(asked('ListShipping')).toMatchObject([
      { variables: { zipCode: '01310-100', clientType: 'PRIME_101', validateWeight: true } },
    ]);
    await cart().setQuantities([paracetamol, { sku: 101021 }].map(item => ({ ...item, qty: 1 })));
    await settle();
    expect(asked('ListShipping')[1]?.variables).not.toHaveProperty('validateWeight');
  });

  test('is that of the code asked for last, also when it was typed during a request', async () => {
    await openWith({ ...dipirona, qty: 1 });
    backend.misbehave({ operation: 'list-shipping', kind: 'late', delay: 200 });
    const first = ask('20040-002');
    await settle();
    await Promise.all([first, ask('30110-000'), ask('69900-100')]);
    await settle();
    const codes = asked('ListShipping').map(({ variables }) => variables.zipCode);
    expect(codes).toEqual(['20040-002', '69900-100']);
    // Nothing is delivered there.
    expect(quotes().state).toMatchObject({ loadingCep: false, shippings: { listShipping: [] } });
  });

  test('that can not be had is asked for again only on demand', async () => {
    await openWith({ ...dipirona, qty: 1 });
    backend.misbehave({ operation: 'list-shipping', kind: 'error' });
    await ask('20040-002');
    await ask();
    expect(asked('ListShipping')).toHaveLength(1);
    expect(quotes().state).toMatchObject({ hasFailed: true, shippings: undefined });
    await quotes().retry(page().products);
    expect(quotes().state.hasFailed).toBe(false);
  });
});

describe("the brand's own coupon", () => {
  const minPrice = { value: 50, label: 'R$ 50,00' };
  const offer = { cds: 'ZQ50', savingPriceV2: { minPrice } };
  const coupon = { cds: 'ZQ50', savingPrice: { minPrice } };
  const isTold = () => page().state.showCouponZQfeedback;

  test.each([
    ['an offer', () => Container.set(ZivoProvider, { state: { activatedZivo: [offer] } } as never)],
    ['a coupon', () => Container.set(CouponProvider, { state: { coupons: [coupon] } } as never)],
  ])('that came with %s is missed once for every fall below its minimum', async (_, know) => {
    const show = jest.spyOn(FlashMessageService, 'show');
    await openWith({ ...dipirona, qty: 10 });
    know();
    const held = { cds: 'ZQ50', savingPercentage: null, savingCartValue: minPrice };
    const change = async (qty: number) => {
      show.mockClear();
      const { cart: record } = cart().state;
      if (record) cart().setState({ cart: { ...record, CouponZQ: held } });
      await changeQuantity(firstProduct(), qty);
      return show.mock.calls.length;
    };
    expect(await change(8)).toBe(1);
    expect(await change(7)).toBe(0);
    expect(await change(10)).toBe(0);
    expect(await change(8)).toBe(1);
    await cart().setQuantities([{ ...dipirona, qty: 10 }]);
    await page().load();
    expect(await change(8)).toBe(1);
  });

  test('is told of while it holds, also when it comes back', async () => {
    await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
    await Container.get(CouponProvider).activateCoupon({ cds: 'CASA30' });
    await cart().addItems([{ sku: 313001, qty: 2 }]);
    await page().open();
    expect(isTold()).toBe(true);
    await changeQuantity(firstProduct(), 1);
    expect(isTold()).toBe(false);
    await changeQuantity(firstProduct(), 2);
    expect(isTold()).toBe(true);
  });

  test('is told of on the return to the page, once, when it came back on another', async () => {
    await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
    await Container.get(CouponProvider).activateCoupon({ cds: 'CASA30' });
    await cart().addItems([{ sku: 313001, qty: 1 }]);
    await page().open();
    page().disappear();
    await cart().setQuantities([{ sku: 313001, qty: 2 }]);
    await cart().queryCart();
    expect(isTold()).toBe(false);
    await page().appear();
    expect(isTold()).toBe(true);
    page().closeCouponFeedback();
    page().disappear();
    await page().appear();
    expect(isTold()).toBe(false);
  });

  test('is missed together with what has sold out', async () => {
    const show = jest.spyOn(FlashMessageService, 'show');
    await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
    await Container.get(CouponProvider).activateCoupon({ cds: 'CASA30' });
    await cart().addItems([
      { sku: 313001, qty: 2 },
      { ...dipirona, qty: 1 },
    ]);
    await page().open();
    backend.state.settings.soldOut = [313001];
    await cart().queryCart();
    const message =
      /^Esgotou e saiu da sua cesta: Whey.+ O cupom vale para compras a partir de R\$ 150,00\.$/;
    expect(show).toHaveBeenLastCalledWith(
      expect.objectContaining({ message: expect.stringMatching(message) }),
    );
  });

  test("isn't missed by the next customer, who never had it", async () => {
    const show = jest.spyOn(FlashMessageService, 'show');
    const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
    await startApp({ customer: lia });
    await cart().addItems([{ sku: 313001, qty: 1 }]);
    await startApp({ customer: { username: 'joaquim@exemplo.com', password: 'joaquim1' } });
    await Container.get(CouponProvider).activateCoupon({ cds: 'CASA30' });
    await cart().addItems([{ sku: 313001, qty: 2 }]);
    await page().open();
    show.mockClear();
    const { login } = await mutateOrThrow('login', { ...lia, rcToken: '' });
    await Container.get(UserProvider).login(login.user, login, () => true);
    await Container.get(CouponProvider).fetchCoupons();
    await cart().queryCart();
    expect(quantities()).toEqual([[313001, 1]]);
    expect(show).not.toHaveBeenCalled();
  });
});
