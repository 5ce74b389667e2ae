import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { backend, startApp } from '~/testing';
import { CartProvider, type ChosenShipping, type ChosenStore } from '.';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const dipirona = { sku: 101001, skuString: '101001' };
const paracetamol = { sku: 101011, skuString: '101011' };

const cart = () => Container.get(CartProvider);
const quantities = () => cart().state.simpleProductList.map(({ sku, qty }) => [sku, qty]);
const asked = () => backend.operations.map(({ name }) => name);

const wait = (time: number) => new Promise(resolve => setTimeout(resolve, time));

beforeEach(async () => {
  await startApp();
  backend.operations.length = 0;
});

test('adds units, sets totals, removes at 0, and keeps a copy on the phone', async () => {
  const store = new LocalDataSource();
  const session = Container.get(UserProvider);
  const sessionId = await session.getSessionId();
  await cart().addItems([{ ...dipirona, qty: 2 }]);
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  expect(quantities()).toEqual([[dipirona.sku, 3]]);
  expect(session.getTokenData()?.cartToken).toBeTruthy();

  await cart().setQuantities([{ ...dipirona, qty: 5 }]);
  expect(cart().state).toMatchObject({ productQuantity: 5, loading: false });
  expect(await store.get('cartStore-quantity')).toBe(5);
  expect(await store.get('cartStore-simpleProductList')).toMatchObject([{ ...dipirona, qty: 5 }]);
  expect(asked()).not.toContain('RemoveCartCoupon');

  await cart().setQuantities([{ ...dipirona, qty: 0 }]);
  expect(cart().state).toMatchObject({ productQuantity: 0, simpleProductList: [] });
  expect(await session.getSessionId()).not.toBe(sessionId);
});

describe('with a coupon', () => {
  beforeEach(async () => {
    await cart().addItems([{ ...dipirona, qty: 1 }]);
    await cart().applyCoupon('BEMVINDO10');
    await cart().queryCart();
    expect(cart().state.appliedCoupons).toHaveLength(1);
  });

  test.each([
    ['before the product', { operation: 'add-cart-products', kind: 'late', delay: 50 }],
    ['after the product', { operation: 'remove-cart-coupon', kind: 'late', delay: 50 }],
    ['with an error', { operation: 'remove-cart-coupon', kind: 'error' }],
  ] as const)('a change counts once when the coupon is removed %s', async (_when, rule) => {
    backend.misbehave(rule);
    const lists = new Set([cart().state.simpleProductList]);
    cart().subscribe(() => lists.add(cart().state.simpleProductList));
    const onSuccess = jest.fn();
    await cart().addProducts({ onSuccess })([{ ...dipirona, qty: 1 }]);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(lists.size).toBe(2);
    expect(cart().state).toMatchObject({ productQuantity: 2, appliedCoupons: [] });
  });

  test('a failed change costs neither the products nor the coupon; one that succeeds tells of its end', async () => {
    backend.misbehave({ operation: 'update-cart-products', kind: 'lost', times: 2 });
    const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
    await cart().updateProducts(callbacks)([{ ...dipirona, qty: 9 }]);
    expect(callbacks.onSuccess).not.toHaveBeenCalled();
    expect(callbacks.onError).toHaveBeenCalledWith(expect.objectContaining({ kind: 'noConnection' }));
    expect(cart().state).toMatchObject({ productQuantity: 1, loading: false });
    expect((await cart().queryCart())?.appliedCoupons).toHaveLength(1);

    const show = jest.spyOn(FlashMessageService, 'show');
    await cart().setQuantities([{ ...dipirona, qty: 2 }]);
    const message = expect.stringContaining('cupom BEMVINDO10 saiu');
    expect(show).toHaveBeenCalledWith(expect.objectContaining({ message }), true);
    expect((await cart().queryCart())?.appliedCoupons).toEqual([]);
  });
});

test('a coupon that a change has cost can be used again, or its customer hears why not', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  const tapLink = async () => {
    const [params] = show.mock.calls.findLast(([{ link }]) => link === 'Usar de novo') ?? [];
    show.mockClear();
    params?.onLinkTap?.();
  };
  show.mockClear();
  const alerzina = { sku: 106000, skuString: '106000' };
  await cart().addItems([{ ...alerzina, qty: 7 }]);
  await cart().applyCoupon('MENOS20');
  await cart().queryCart();
  await cart().setQuantities([{ ...alerzina, qty: 6 }]);
  await tapLink();
  await waitFor(() => expect(cart().state.appliedCoupons).toHaveLength(1));
  await cart().setQuantities([{ ...alerzina, qty: 1 }]);
  await tapLink();
  const message = expect.stringContaining('a partir de R$');
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.objectContaining({ message })));
  show.mockClear();
});

test('a change whose answer got lost is made once, and is no failure', async () => {
  const callbacks = { onError: jest.fn(), onSuccess: jest.fn() };
  const show = jest.spyOn(FlashMessageService, 'show');
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  backend.misbehave({ operation: 'update-cart-products', kind: 'cut' });
  await cart().updateProducts(callbacks)([{ ...dipirona, qty: 4 }]);
  backend.misbehave({ operation: 'add-cart-products', kind: 'cut' });
  await cart().addProducts(callbacks)([{ ...dipirona, qty: 2 }]);
  expect(cart().state).toMatchObject({ productQuantity: 6, loading: false });
  expect(callbacks.onSuccess).toHaveBeenCalledTimes(2);
  const failure = expect.objectContaining({ type: FlashMessageType.Error });
  expect(show).not.toHaveBeenCalledWith(failure);
});

test('an addition in doubt is not made again by another tap, unless the customer was told that it is there', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  const isTold = expect.objectContaining({ type: FlashMessageType.Success });
  const add = () => cart().addItems([{ ...dipirona, qty: 1 }]);
  await add();
  const loseAnswer = () => {
    backend.misbehave({ operation: 'add-cart-products', kind: 'cut' });
    backend.misbehave({ operation: 'cart', kind: 'lost', times: 2 });
  };
  loseAnswer();
  await add();
  await waitFor(() => expect(cart().state.hasCartFailed).toBe(true));
  await add();
  expect(cart().state.productQuantity).toBe(2);
  await cart().queryCart();
  expect(show).not.toHaveBeenCalledWith(isTold);

  loseAnswer();
  await add();
  await waitFor(() => expect(cart().state.hasCartFailed).toBe(true));
  const settle = jest.spyOn(FlashMessageService, 'settle');
  await cart().queryCart();
  expect(cart().state.productQuantity).toBe(3);
  expect(show).toHaveBeenLastCalledWith(isTold);
  expect(settle).toHaveBeenCalledWith('AddCartProducts');
  await add();
  expect(cart().state.productQuantity).toBe(4);
});

test('changes in quick succession end in what the back end holds, however late it answers', async () => {
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  backend.misbehave({ operation: 'update-cart-products', kind: 'late', delay: 60 });
  const update = cart().setQuantities([{ ...dipirona, qty: 4 }]);
  const add = cart().addItems([{ ...paracetamol, qty: 2 }]);
  await update;
  expect(cart().state.loading).toBe(true);
  await add;
  expect(quantities()).toEqual([
    [dipirona.sku, 4],
    [paracetamol.sku, 2],
  ]);
  expect(cart().state.loading).toBe(false);
});

test('an answer to "cart" that a change has overtaken is asked for again', async () => {
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  backend.misbehave({ operation: 'cart', kind: 'late', delay: 60 });
  const loaded = cart().queryCart();
  await cart().setQuantities([{ ...dipirona, qty: 3 }]);
  await loaded;
  expect(quantities()).toEqual([[dipirona.sku, 3]]);
  expect(cart().state.simpleProductList[0]).toMatchObject({ unitPrice: 5.49, sellerId: '1' });
});

test('a record that was asked for ahead counts once, and while nothing has changed the cart', async () => {
  await Container.get(PriceProvider).getUserLocation();
  const add = () => cart().addItems([{ ...dipirona, qty: 1 }]);
  const countQuestions = () => asked().filter(name => name === 'Cart').length;
  const added = add();
  await cart().askAhead();
  await added;
  await cart().queryCart();
  expect([quantities(), countQuestions()]).toEqual([[[dipirona.sku, 1]], 1]);
  await cart().queryCart();
  expect(countQuestions()).toBe(2);

  await cart().askAhead();
  await add();
  await cart().queryCart();
  expect([quantities(), countQuestions()]).toEqual([[[dipirona.sku, 2]], 4]);
});

test('an answer for another region is asked for again, and all questions leave the coupon out that one did', async () => {
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  await cart().queryCart({ removeCoupon: true });
  const before = cart().state.cart?.subtotal.value ?? 0;
  backend.misbehave({ operation: 'cart', kind: 'late', delay: 60 });
  const asking = cart().queryCart();
  await wait(20);
  const pair = { branchId: 4, branchStockId: 401 };
  Container.get(PriceProvider).setState({ branchIdBranchStockIdWhenUserOpenApp: pair });
  expect(cart().state.isCartStale).toBe(true);
  expect((await asking)?.subtotal.value).toBeGreaterThan(before);
  expect(cart().state.isCartStale).toBe(false);

  // Neither a change whose answer gets lost nor what follows brings it back.
  backend.misbehave({ operation: 'update-cart-products', kind: 'cut' });
  await cart().setQuantities([{ ...dipirona, qty: 2 }]);
  await cart().queryCart();
  const questions = backend.operations.filter(({ name }) => name === 'Cart');
  expect(questions).toHaveLength(4);
  for (const { variables } of questions) expect(variables.removeCoupon).toBe(true);

  const withCoupon = cart().queryCart({ removeCoupon: false });
  expect(cart().state.isCartStale).toBe(true);
  await withCoupon;
  expect(cart().state.isCartStale).toBe(false);
});

describe('an order has its turn', () => {
  test.each([
    ['that is placed refuses what was still to come', { id: 1 }, 1, 3],
    ['that fails lets it through', undefined, 0, 4],
  ])('one %s', async (_which, outcome, refusals, quantity) => {
    const stopReading = cart().read();
    await cart().addItems([{ ...dipirona, qty: 1 }]);
    backend.misbehave({ operation: 'update-cart-products', kind: 'late', delay: 40 });
    const before = cart().setQuantities([{ ...dipirona, qty: 3 }]);
    const ordered = cart().placeOrder(async () => {
      expect(quantities()).toEqual([[dipirona.sku, 3]]);
      backend.operations.length = 0;
      await wait(60);
      expect(asked()).toEqual([]);
      return outcome;
    });
    const onError = jest.fn();
    const after = cart().updateProducts({ onError })([{ ...dipirona, qty: 4 }]);
    expect(await ordered).toBe(outcome);
    await Promise.all([before, after]);
    expect(onError).toHaveBeenCalledTimes(refusals);
    expect(cart().state).toMatchObject({ productQuantity: quantity, loading: false });
    stopReading();
  });

  test('and its cart stays as it was ordered until the next one begins', async () => {
    await cart().addItems([{ ...dipirona, qty: 2 }]);
    const questions = () => asked().filter(name => name === 'Cart').length;
    await cart().queryCart();
    await cart().placeOrder(async () => ({ id: 1 }));
    await cart().queryCart();
    expect([questions(), cart().state.cart?.products.length]).toEqual([1, 1]);
    cart().resetProviderState();
    await cart().queryCart();
    expect(questions()).toBe(2);
  });
});

test('a change keeps the postal code, and a changed quantity the kinds of delivery; the rest is chosen anew', async () => {
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  const deliveries = [{ id: '1', delivery: { type: 'receba_em_casa', title: 'Receber em casa' } }];
  cart().changeZipcode('01310100');
  cart().setState({ deliveries, isStockPartial: true });
  await cart().setQuantities([{ ...dipirona, qty: 2 }]);
  expect(cart().state).toMatchObject({ zipCode: '01310-100', deliveries, isStockPartial: false });
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  expect(cart().state).toMatchObject({ zipCode: '01310-100', deliveries: [] });
});

test('another place takes the delivery back that was chosen for the last one', async () => {
  cart().changeZipcode('01310100');
  cart().setState({ shippings: [{ id: '1-padrao' } as ChosenShipping] });
  cart().changeZipcode('20040002');
  expect(cart().state).toMatchObject({ zipCode: '20040-002', shippings: [] });
});

test('a store hands out what it was chosen for, and nothing that another window puts in', async () => {
  await cart().addItems([{ ...dipirona, qty: 2 }]);
  await cart().queryCart();
  const store = { name: 'Centro', products: cart().state.simpleProductList } as unknown as ChosenStore;
  cart().setState({ store });
  await mutate('update-cart-products', { products: [{ ...dipirona, qty: 1 }] });
  await cart().queryCart();
  expect(cart().state.store).toBe(store);
  await mutate('add-cart-products', { products: [{ sku: 106000, skuString: '106000', qty: 1 }] });
  await cart().queryCart();
  expect(cart().state.store).toBeUndefined();
});

test.each([
  ['logged in', marina],
  ['unknown', undefined],
])(
  'the cart of a customer who was %s is gone after the log-out, late answers included',
  async (_who, customer) => {
    await startApp({ customer });
    await cart().addItems([{ ...dipirona, qty: 1 }]);
    backend.misbehave({ operation: 'add-cart-products', kind: 'late', delay: 60 });
    const callbacks = { onSuccess: jest.fn(), onError: jest.fn() };
    const late = cart().addProducts(callbacks)([{ ...dipirona, qty: 1 }]);
    const waiting = cart().updateProducts(callbacks)([{ ...paracetamol, qty: 1 }]);
    await new Promise(resolve => setTimeout(resolve, 20));
    await Container.get(UserProvider).logout();
    await Promise.all([late, waiting]);
    expect(callbacks.onSuccess).not.toHaveBeenCalled();
    expect(callbacks.onError).toHaveBeenCalledTimes(2);
    expect(cart().state).toMatchObject({ productQuantity: 0, simpleProductList: [], loading: false });
    expect(await new LocalDataSource().get('cartStore-simpleProductList')).toBeNull();
    await cart().queryCart();
    expect(quantities()).toEqual([]);
  },
);

test('a customer whose session ended finds their cart again, though an empty one was shown meanwhile', async () => {
  await startApp({ customer: marina });
  await cart().addItems([{ ...dipirona, qty: 2 }]);
  await cart().queryCart();
  const session = Container.get(UserProvider);
  await session.logout();
  await cart().queryCart();
  expect(quantities()).toEqual([]);
  const answer = await mutate('login', { ...marina, rcToken: '' });
  if (answer) await session.login(answer.login.user, answer.login, () => true);
  await cart().queryCart();
  expect(quantities()).toEqual([[dipirona.sku, 2]]);
});

test('shows the copy of the last run until the back end tells more', async () => {
  await cart().addItems([{ ...dipirona, qty: 2 }]);
  await startApp({ keepStorage: true });
  expect(cart().state.productQuantity).toBe(0);
  await cart().loadLocalSimpleProductList();
  expect(cart().state).toMatchObject({ productQuantity: 2, simpleProductList: [{ ...dipirona, qty: 2 }] });
});

test('knows which laboratory programme the cart has its discount from', async () => {
  const record = await cart().queryCart();
  const programme = (idPbm: string, name: string, isApplied = true) => ({ idPbm, name, isApplied });
  const products = [
    { sku: 1, qty: 1, pbm: programme('7', 'A') },
    { sku: 2, qty: 1, pbm: programme('9', 'B') },
    { sku: 3, qty: 1, pbm: programme('9', 'B') },
    { sku: 4, qty: 1, pbm: programme('8', 'C', false) },
  ];
  const show = jest.spyOn(FlashMessageService, 'show');
  const answer = { message: 'Um preço mudou', cart: { ...record, products } };
  cart().handleCartQuerySuccess({ cart: answer } as never);
  expect(cart().state.pbmData).toEqual({ idPbm: '9', programs: ['A', 'B'], skus: [1, 2, 3] });
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ message: 'Um preço mudou' }));
});

test.each<[string, () => unknown]>([
  ['the quantity', () => cart().setQuantities([{ ...dipirona, qty: 2 }])],
  ['the place', () => cart().changeZipcode('04538-132')],
  ['the question', () => cart().queryCart({ removeCoupon: true })],
])('a failed reading that cost nothing is over when %s changes', async (_what, change) => {
  const stopReading = cart().read();
  await cart().addItems([{ ...dipirona, qty: 1 }]);
  await cart().queryCart();
  backend.misbehave({ operation: 'cart', kind: 'lost' });
  await cart().queryCart();
  expect(cart().state).toMatchObject({ hasCartFailed: true, isCartStale: false });
  const seen = new Set<string>();
  cart().subscribe(() => {
    const { isCartStale, hasCartFailed } = cart().state;
    if (isCartStale) seen.add(hasCartFailed ? 'failed' : 'loading');
  });
  await change();
  await waitFor(() => expect([...seen]).toEqual(['loading']));
  stopReading();
});
