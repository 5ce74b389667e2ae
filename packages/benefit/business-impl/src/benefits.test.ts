import { startPackages } from '@zq-bc/ports/testing';
import business from '.';

function start() {
  const app = startPackages('Calmitov', business);
  const kept = new Map<string, string>();
  const cache = {
    get: async (key: string) => kept.get(key),
    set: async (key: string, value: string) => void kept.set(key, value),
  };
  app.container.single('CacheStore', () => cache as never);
  return app;
}

it('asks for the discounts at the prices that the products have', async () => {
  const { container, ask } = start();
  const price = { value: 20 };
  await container.inject('BenefitsRepository').getBenefitListDiscount([
    { sku: '1', qty: 2, price },
    { sku: '2', qty: 1, price, oldPrice: { value: 30 }, bestPrice: { totalPrice: 15 } },
  ]);
  expect(ask.mock.lastCall?.[1]).toEqual({
    products: [
      { sku: '1', qty: 2, valueFrom: 20, valueTo: 20 },
      { sku: '2', qty: 1, valueFrom: 30, valueTo: 15 },
    ],
  });
});

it.each([
  ['works', { disabledBenviraCard: true }, ['onSuccess', 'startLoading']],
  ['fails', { disabledBenviraCard: false }, ['onError']],
])("a switch on a card's own screen that %s is told there, and to the list", async (_, answer, told) => {
  jest.spyOn(console, 'error').mockImplementation();
  const { container, ask } = start();
  ask.mockResolvedValue(answer);
  const calls: string[] = [];
  const observer = (names: string[]) =>
    Object.fromEntries(
      ['startLoading', 'onSuccess', 'onError'].map(name => [
        name,
        () => names.includes(name) && calls.push(name),
      ]),
    ) as never;
  container.inject('BenefitController').subscribeToggle(7, observer(['startLoading']));
  const detail = container.inject('BenefitDetailController');
  detail.subscribeToggle(observer(['onSuccess', 'onError']));
  await detail.toggle(7, true);
  expect(calls).toEqual(told);
});
