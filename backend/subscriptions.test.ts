import { backend, run } from './testing/runOperation';

let token: string;
beforeEach(async () => {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
});

const list = async () => (await run('list-subscription.query', { token })).listSubscriptions;
const find = async (name: string) => {
  const found = (await list()).find(({ subscriptionName }) => subscriptionName === name);
  if (!found) throw new Error(`There is no ${name}`);
  return found;
};
const change = async (id: number, data: object) =>
  (await run('update-subscription-details.mutation', { id, data, token })).updateSubscriptionData
    .hasBeenUpdated;

it('holds a subscription in every state', async () => {
  const states = (await list()).map(({ tracking }) => tracking?.scenary);
  expect(new Set(states)).toEqual(new Set([1, 2, 3, 4, 5, 6]));
});

it('makes the next order when its day comes, and follows it until it has arrived', async () => {
  const ordersBefore = (await run('list-order.query', { token })).listOrder.pagination.total;
  backend.state.settings.daysAhead = 45;
  const { subscriptionId, tracking } = await find('Remédios da mãe');
  expect(tracking).toMatchObject({ scenary: 1, progress: 1 });
  expect(await change(subscriptionId, { period: 1, frequency: 60 })).toBe(false);
  const { listOrder } = await run('list-order.query', { token });
  expect(listOrder.pagination.total).toBeGreaterThan(ordersBefore);
  expect(listOrder.orders[0]?.currentStatus.isPaid).toBe(true);

  const { orderStepTime } = backend.state.settings;
  const now = Date.now();
  const stateAfter = async (steps: number) => {
    jest.spyOn(Date, 'now').mockReturnValue(now + steps * orderStepTime + 1000);
    return (await find('Remédios da mãe')).tracking?.scenary;
  };
  expect([await stateAfter(2), await stateAfter(3), await stateAfter(4), await stateAfter(9)]).toEqual([
    2, 3, 4, 6,
  ]);
  jest.restoreAllMocks();
});

it('goes on after one of its orders was cancelled', async () => {
  backend.state.settings.daysAhead = 45;
  expect((await find('Remédios da mãe')).tracking).toMatchObject({ scenary: 1 });
  const { orders } = (await run('list-order.query', { token })).listOrder;
  const order = orders.find(({ products }) => products.some(({ sku }) => sku === 109013));
  const numberOrder = order?.idString ?? '';
  const cancelOrder = { numberOrder, reasonCancelId: 31, operatorId: 991, description: '' };
  expect((await run('cancel-order.mutation', { token, cancelOrder })).cancelOrder.statusCode).toBe(204);
  expect(await find('Remédios da mãe')).toMatchObject({ error: null, tracking: { scenary: 6 } });
});

it('comes back to life with another card', async () => {
  const { subscriptionId, error } = await find('Pressão');
  expect(error).toBe('PAYMENT_PROBLEM');
  expect(await change(subscriptionId, { walletIdMSWallet: 'cartao-of-somebody-else' })).toBe(false);
  expect(await change(subscriptionId, { walletIdMSWallet: 'cartao-10011' })).toBe(true);
  expect(await find('Pressão')).toMatchObject({ error: null, tracking: { scenary: 6 } });
});

it('keeps names apart, and products within bounds', async () => {
  const { subscriptionId } = await find('Remédios da mãe');
  expect(await change(subscriptionId, { subscriptionName: 'Casa ' })).toBe(false);
  expect(await change(subscriptionId, { subscriptionName: 'Mãe' })).toBe(true);

  const update = async (products: { productId: number; quantity: number }[]) => {
    const variables = { subscriptionId, products, token };
    const answer = await run('subscription-update-products.mutation', variables);
    return answer.subscriptionUpdateProducts.hasBeenUpdated;
  };
  expect(await update([])).toBe(false);
  expect(await update([{ productId: 109013, quantity: 31 }])).toBe(false);
  expect(await update([{ productId: 109013, quantity: 3 }])).toBe(true);
  expect(await find('Mãe')).toMatchObject({ quantityProducts: 1 });
});
