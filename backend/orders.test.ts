import { products, stockIn } from './data/products';
import { regions } from './data/regions';
import { OWN_SELLER } from './data/sellers';
import { toCents, toPrice } from './money';
import { backend, run } from './testing/runOperation';

const cartToken = 'cesta';
const findSku = (isOwn: boolean) =>
  products.find(product => (product.sellerId === OWN_SELLER) === isOwn && stockIn(product, regions[0]) > 5)
    ?.sku;

let token: string;
beforeEach(async () => {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
  const bought = [true, false].map(isOwn => ({ sku: findSku(isOwn), qty: 2 }));
  await run('add-cart-products.mutation', { cartToken, products: bought });
});

async function quote() {
  const { cart } = (await run('cart.query', { cartToken })).cart;
  const asked = cart.products.map(({ sku, qty }) => ({ sku, qty }));
  const { listShipping } = await run('list-shipping.query', { products: asked, zipCode: '01310-100' });
  const chosen = listShipping.filter(({ type }) => type === 'Normal');
  return { cart, chosen, shippings: chosen.map(({ id }) => ({ id, addressIdString: '10011' })) };
}

it('delivers from two sellers, charges the freight of both and empties the cart', async () => {
  const { cart, chosen, shippings } = await quote();
  const { order } = (
    await run('create-order.mutation', { token, cartToken, order: { shippings, payment: { id: 'pix' } } })
  ).createOrder;
  const freight = chosen.reduce((sum, { price }) => sum + price.value, 0);
  expect(chosen).toHaveLength(2);
  expect(order.total.value).toBeCloseTo(cart.subtotal.value + freight, 2);
  expect((await run('cart.query', { cartToken })).cart.cart.products).toEqual([]);
  const { orders } = (await run('list-order.query', { token })).listOrder;
  expect(orders[0]).toMatchObject({ idString: order.idString, childrenOrder: [{}, {}] });
});

it('takes an activated coupon off one order', async () => {
  await run('new-activate-coupon.mutation', { token, cds: 'APP15' });
  const { shippings } = await quote();
  const { cart } = (await run('cart.query', { token, cartToken })).cart;
  expect(cart.CouponZQ).toMatchObject({ cds: 'APP15' });
  await run('create-order.mutation', { token, cartToken, order: { shippings, payment: { id: 'pix' } } });
  const { coupons } = (await run('list-coupons.query', { token })).listCoupons;
  expect(coupons.map(({ cds }) => cds)).not.toContain('APP15');
  const { associateCoupon } = await run('associate-coupon.mutation', { token, cdCoupon: 'APP15' });
  expect(associateCoupon.active).toBeFalsy();
});

it('delivers a booked order on its day, counted in working days', async () => {
  const friday = Date.parse('2027-01-08T15:00:00Z');
  jest.useFakeTimers({ now: friday, doNotFake: ['setTimeout', 'setImmediate', 'nextTick'] });
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  const products = [{ sku: findSku(true), qty: 1 }];
  const { listShipping } = await run('list-shipping.query', { products, zipCode: '01310-100' });
  const [booked] = listShipping.filter(({ scheduleOptions }) => scheduleOptions);
  const deadlines: Record<string, number | undefined> = {};
  for (const date of booked?.scheduleOptions?.availableDates ?? []) {
    await run('add-cart-products.mutation', { cartToken: date, products });
    const shippings = [{ id: booked?.id, addressIdString: '10011', schedule: { date } }];
    const order = { shippings, payment: { id: 'pix' } };
    const placed = await run('create-order.mutation', { token: login.token, cartToken: date, order });
    deadlines[date] = placed.createOrder.order.shipping?.deadline;
  }
  jest.useRealTimers();
  expect(deadlines).toEqual({
    '09/01/2027': 1,
    '10/01/2027': 1,
    '11/01/2027': 1,
    '12/01/2027': 2,
    '13/01/2027': 3,
  });
});

it('offers instalments of all that is to be paid', async () => {
  const { cart, chosen } = await quote();
  const label = async (deliveries: typeof chosen) => {
    const shippings = deliveries.map(({ sellerId, type }) => ({ sellerId, deliveryMode: type }));
    const { listPaymentV3 } = await run('list-payment-v3.query', { cartToken, shippings, pixEnabled: true });
    return listPaymentV3.find(({ type }) => type === 'esmart_creditcard')?.installments[0]?.label;
  };
  const freight = chosen.reduce((sum, { price }) => sum + price.value, 0);
  expect(await label([])).toBe(`1x de ${toPrice(toCents(cart.subtotal.value)).label}`);
  expect(await label(chosen)).toBe(`1x de ${toPrice(toCents(cart.subtotal.value + freight)).label}`);
});

it('takes what payroll debit pays off the subtotal', async () => {
  const before = (await quote()).cart.subtotal.value;
  const { login } = await run('login.mutation', { username: 'joaquim@exemplo.com', password: 'joaquim1' });
  const infos = await run('get-benvira-user-infos.query', { token: login.token });
  const benviraCartToken = infos.getBenviraUserInfos?.customerData?.tokenCart;
  await run('benvira-debit.mutation', { cartToken, benviraCartToken, tokenApp: '123456' });
  const { subtotal, benviraDebit } = (await quote()).cart;
  const { subtotalValue = 0, limitUsed = 0 } = benviraDebit?.debit ?? {};
  expect(limitUsed).toBeGreaterThan(0);
  expect(subtotalValue).toBe(before);
  expect(subtotal.value + limitUsed).toBeCloseTo(before, 2);
});

it('keeps in the order what payroll debit paid, takes it from the limit and gives it back', async () => {
  const { login } = await run('login.mutation', { username: 'joaquim@exemplo.com', password: 'joaquim1' });
  const customer = backend.state.customers.find(({ user }) => user.id === login.user.id);
  const { shippings } = await quote();
  const place = async (limitUsed: number) => {
    const payment = {
      id: 'esmart_creditcard',
      creditCardIdString: customer?.cards[0]?.idString,
      benviraDebit: { limitUsed },
    };
    const chosen = shippings.map(({ id }) => ({ id, addressIdString: customer?.addresses[0]?.id }));
    const asked = { token: login.token, cartToken, order: { shippings: chosen, payment } };
    return (await run('create-order.mutation', asked)).createOrder.order;
  };
  const limit = async () =>
    (await run('get-benvira-user-infos.query', { token: login.token })).getBenviraUserInfos?.customerData
      ?.creditLimit;

  await expect(place(150.01)).rejects.toThrow('limite');
  const { idString, payment } = await place(150);
  expect(payment).toMatchObject({
    creditCard: {},
    benviraDebit: { title: 'Débito em folha', limitUsed: 150 },
  });
  expect(await limit()).toBe(0);
  const cancelOrder = { numberOrder: idString, reasonCancelId: 31, operatorId: 991, description: '' };
  for (const _ of ['once', 'and again'])
    await run('cancel-order.mutation', { token: login.token, cancelOrder });
  expect(await limit()).toBe(150);
});

it('takes no money for an order whose time to be paid is over', async () => {
  const { shippings } = await quote();
  backend.state.settings.pixTime = -1;
  const asked = { token, cartToken, order: { shippings, payment: { id: 'pix' } } };
  const { idString } = (await run('create-order.mutation', asked)).createOrder.order;
  await backend.fetch(`/payments/${idString}`, { method: 'POST' });
  const { orders } = (await run('list-order.query', { token })).listOrder;
  expect(orders[0]).toMatchObject({ idString, currentStatus: { isPaid: false } });
});

it('lets the group’s own articles be picked up while another seller delivers', async () => {
  const { shippings } = await quote();
  const place = (chosen: typeof shippings) =>
    run('create-order.mutation', {
      token,
      cartToken,
      order: { shippings: chosen, buyAndPickUp: { storeId: 1001 }, payment: { id: 'pix' } },
    });
  await expect(place([])).rejects.toThrow('como receber');
  const { order } = (await place(shippings.slice(1))).createOrder;
  expect(order.shipping?.price.value).toBeGreaterThan(0);
});

it('keeps the cart when the card is refused', async () => {
  const { shippings } = await quote();
  const card = { number: '4000000000000002', holder_name: 'MARINA', exp_month: '12', exp_year: '99' };
  const answer = await backend.fetch('/cards/tokens', {
    method: 'POST',
    body: JSON.stringify({ type: 'card', card }),
  });
  const { id: cardToken } = await answer.json();
  const payment = { id: 'esmart_creditcard', creditCard: { cardToken } };
  const placing = run('create-order.mutation', { token, cartToken, order: { shippings, payment } });
  await expect(placing).rejects.toThrow('Revise os dados do cartão de crédito');
  expect((await quote()).cart.products).toHaveLength(2);
});

it('makes what is marked come again: one subscription for each rhythm, paid with the card of the order', async () => {
  const skus = ['101002', '101003', '101101'];
  const monthly = { quantity: 2, period: 1, frequency: 30 };
  const items = [{ sku: '101002' }, { sku: '101003', frequency: 90 }, { sku: '101101' }, { sku: '102000' }];
  const { subscriptionTokenCart } = (
    await run('save-subscription-cart.mutation', { items: items.map(item => ({ ...monthly, ...item })) })
  ).saveSubscriptionCart;
  await run('add-cart-products.mutation', { cartToken, products: skus.map(sku => ({ sku: Number(sku) })) });
  const { shippings, cart } = await quote();
  const { listSubscriptions: before } = await run('list-subscription.query', { token });
  await run('create-order.mutation', {
    token,
    cartToken,
    order: { shippings, payment: { id: 'esmart_creditcard', creditCardIdString: 'cartao-10011' } },
    // One of the marked products isn't bought.
    subscription: { signedItems: [...skus, '102000'], subscriptionTokenCart, subscriptionAddressId: '10012' },
  });
  const { listSubscriptions } = await run('list-subscription.query', { token });
  const begun = listSubscriptions.slice(before.length);
  expect(begun).toMatchObject([
    { quantityProducts: 2, period: 1, frequency: 30, error: null, tracking: { scenary: 1 } },
    { quantityProducts: 1, period: 1, frequency: 90 },
  ]);
  const { subscriptionId = 0 } = begun[0] ?? {};
  const { subscriptionDetails } = await run('subscription-details.query', { token, subscriptionId });
  expect(subscriptionDetails).toMatchObject({
    products: [{ productId: 101002, quantity: 2 }, { productId: 101101 }],
    address: { id: '10012' },
    creditCard: { walletIdMSWallet: 'cartao-10011' },
  });
  // The first order has the subscription's prices already.
  expect(subscriptionDetails?.products.map(({ priceAt }) => priceAt)).toEqual(
    ['101002', '101101'].map(sku => cart.products.find(({ skuString }) => skuString === sku)?.price.value),
  );
});
