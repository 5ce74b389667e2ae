import { findNextOrder } from './subscriptions/calendar';
import { backend, run } from './testing/runOperation';

let token: string;
async function begin() {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
}
beforeEach(begin);
afterEach(() => jest.restoreAllMocks());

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

it('announces a week that is still to come', async () => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2027-03-16T12:00:00-03:00'));
  await begin();
  expect((await find('Remédios da mãe')).tracking?.append).toBe('de 8 a 14 de abril');
});

it.each([
  ['comes in February after an order of 31 January', '2027-01-31T22:00', 30, 1, '2027-02-01'],
  ['leaves a month out', '2027-04-01T09:00', 60, 1, '2027-06-01'],
  ['comes in the next year', '2027-11-20T09:00', 90, 4, '2028-02-22'],
  ['waits for the next week that is to come', '2026-10-05T09:00', 30, 2, '2027-02-08'],
])('%s', (_, last, frequency, period, day) => {
  const [lastOrder = 0, now = 0] = [last, '2027-01-31T23:00'].map(time => Date.parse(`${time}:00-03:00`));
  expect(findNextOrder(lastOrder, { frequency, period }, now)).toBe(Date.parse(`${day}T00:00:00-03:00`));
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
