import { startPackages } from '@zq-bc/ports/testing';
import main from '..';

const list = [
  { id: 1, subscriptionName: 'Casa', quantityProducts: 2, addressId: 'a', walletId: 'x' },
  { id: 2, subscriptionName: 'Mãe', quantityProducts: null, addressId: 'b', walletId: 'x' },
];
const products = [
  { productId: 7, quantity: 2, cpfPbm: null },
  { productId: 8, quantity: 1, cpfPbm: '52998224725' },
];

type Answers = Record<string, (variables: { subscriptionId?: number }) => unknown>;

function start(answers: Answers = {}) {
  const app = startPackages('Calmitov', main);
  const answerOf: Answers = {
    getSubscriptions: () => ({ listSubscriptionsMonorepo: list }),
    getSubscriptionById: ({ subscriptionId: id }) => ({ subscriptionDetailsMonorepo: { id, products } }),
    ...answers,
  };
  app.ask.mockImplementation(async (key, variables) =>
    answerOf[String(key).replace('SubscriptionRepository.', '')]?.(variables as object),
  );
  app.container.single('UserRepository', () => {
    return { getCurrentUser: async () => ({ name: 'Marina Teles Brandão' }) } as never;
  });
  return app;
}

it('keeps the last list when another one fails to load', async () => {
  const answers: Answers = {};
  const { container, ask } = start(answers);
  const controller = container.inject('IListSubscriptionController');
  expect([await controller.onPageInit(), controller.getUserName()]).toEqual(['SUCCESS', 'Marina']);
  ask.mockRejectedValue(new Error('offline'));
  expect(await controller.onPageInit()).toBe('ERROR');
  expect(controller.getSubscriptions().map(({ name, quantity }) => [name, quantity])).toEqual([
    ['Casa', 2],
    ['Mãe', 0],
  ]);
  ask.mockResolvedValue({ listSubscriptionsMonorepo: [] });
  expect(await controller.onPageInit()).toBe('EMPTY_LIST');
});

it('drops the details of a subscription when another one has been opened since', async () => {
  let answerFirst = (_answer: unknown) => {};
  const first = new Promise(resolve => {
    answerFirst = resolve;
  });
  const { container } = start({
    getSubscriptionById: ({ subscriptionId: id }) => {
      const answer = { subscriptionDetailsMonorepo: { id, products, address: {} } };
      return id === 1 ? first.then(() => answer) : answer;
    },
  });
  const controller = container.inject('ISubscriptionDetailsController');
  const opening = controller.onPageInit(1);
  await controller.onPageInit(2);
  answerFirst(undefined);
  await opening;
  expect(controller.getSubscription()).toMatchObject({
    id: 2,
    isAddressValid: true,
    isCreditCardValid: false,
    isValid: false,
  });
});

it('sends the products as the customer has changed them', async () => {
  let answer: boolean | null = null;
  const now = [...products];
  const { container, ask } = start({
    getSubscriptionById: ({ subscriptionId: id }) => ({
      subscriptionDetailsMonorepo: { id, products: [...now] },
    }),
    updateProducts: () => ({ subscriptionUpdateProductsMonorepo: answer }),
  });
  const editing = container.inject('IEditProductController');
  await expect(editing.updateProducts()).rejects.toThrow('ERROR');
  await container.inject('ISubscriptionDetailsController').onPageInit(1);
  expect([editing.isProductsChanged(), editing.changeProductQuantity(9, 3)]).toEqual([false, 'ERROR_UPDATE']);

  const [held, other] = editing.getProducts();
  if (!held || !other) throw new Error('No products');
  editing.addProduct({ ...held, quantity: 1 });
  editing.removeProduct(other.id);
  editing.addProduct({ ...other, id: 9, productId: 9, cpfPbm: null, quantity: 4 });
  expect(editing.isProductsChanged()).toBe(true);
  expect(await editing.updateProducts()).toBe('ERROR_UPDATE');
  answer = true;
  now.push({ productId: 10, quantity: 5, cpfPbm: null });
  expect(await editing.updateProducts()).toBe('SUCCESS');
  expect(ask).toHaveBeenLastCalledWith('SubscriptionRepository.updateProducts', {
    subscriptionId: 1,
    products: [
      { productId: 7, quantity: 3, cpfPbm: null },
      { productId: 9, quantity: 1, cpfPbm: null },
      { productId: 10, quantity: 5, cpfPbm: null },
    ],
  });

  ask.mockRejectedValueOnce(new Error('offline'));
  const asked = ask.mock.calls.length;
  await expect(editing.updateProducts()).rejects.toThrow('ERROR');
  expect(ask).toHaveBeenCalledTimes(asked + 1);
});

it('changes the week of a subscription, and leaves the days as another phone has set them', async () => {
  const rhythm = { period: 2, frequency: 60 };
  const { container, ask } = start({
    getSubscriptionById: ({ subscriptionId: id }) => ({
      subscriptionDetailsMonorepo: { id, products, ...rhythm },
    }),
    updateSubscription: () => ({ updateSubscriptionMonorepo: true }),
  });
  const controller = container.inject('ISubscriptionDetailsController');
  expect(await controller.changeRhythm(1, { period: 3 })).toBe('SUCCESS');
  expect(ask).toHaveBeenLastCalledWith(
    'SubscriptionRepository.updateSubscription',
    expect.objectContaining({ data: { period: 3, frequency: 60 } }),
  );
});

it.each([
  ['Casa', false],
  ['C', false],
  ['', false],
  ['Mãe', false],
  ['Sítio', true],
])('lets a subscription be called "%s": %s', async (name, isValid) => {
  const { container } = start();
  await container.inject('IListSubscriptionController').onPageInit();
  const controller = container.inject('ISubscriptionPersonalizationController');
  controller.setName('Casa');
  expect(controller.validateName(name)).toBe(isValid);
});

it('counts a new name as taken once the back end has taken it', async () => {
  let answer = false;
  const { container } = start({ updateSubscription: () => ({ updateSubscriptionMonorepo: answer }) });
  await container.inject('IListSubscriptionController').onPageInit();
  const controller = container.inject('ISubscriptionPersonalizationController');
  controller.setName('Casa');
  expect(await controller.save(1, 'Sítio')).toBe('ERROR_UPDATE');
  expect(controller.nameAlreadyExists('Sítio')).toBe(false);
  answer = true;
  expect(await controller.save(1, 'Sítio')).toBe('SUCCESS');
  expect(container.inject('IListSubscriptionProvider').getSubscriptionsNames()).toEqual(['Mãe', 'Sítio']);
});

it('takes an address or a card out of the subscriptions that use it, and asks nothing when none does', async () => {
  const { container, ask } = start({
    disassociate: () => ({ disassociateFromSubscriptionMonorepo: true }),
  });
  const repository = container.inject('ISubscriptionRepository');
  expect(await repository.removeSubscriptionAddress('a')).toEqual({ ok: true, message: '' });
  expect(ask).not.toHaveBeenCalled();

  await container.inject('IListSubscriptionController').onPageInit();
  await repository.removeSubscriptionCreditCard('x');
  expect(ask).toHaveBeenLastCalledWith('SubscriptionRepository.disassociate', {
    subscriptionIds: [1, 2],
    subscriptionUpdate: { walletIdMSWallet: '' },
  });
  ask.mockRejectedValue(new Error('offline'));
  const { ok, message } = await repository.removeSubscriptionAddress('b');
  expect([ok, message]).toEqual([false, expect.stringContaining('endereço')]);
});

it('takes a subscription for cancelled when only the answer got lost', async () => {
  const answers: Answers = {
    cancelSubscription: () => {
      throw new Error('lost');
    },
  };
  const controller = start(answers).container.inject('ISubscriptionCancelController');
  const cancel = (subscriptionId: number) => controller.cancel({ subscriptionId, rating: 4 } as never);
  await expect(cancel(1)).rejects.toThrow('ERROR');
  expect(await cancel(3)).toBe('SUCCESS');
  // Sent again, it finds nothing to cancel.
  answers.cancelSubscription = () => ({ subscriptionCancelMonorepo: false });
  const again = start(answers).container.inject('ISubscriptionCancelController');
  expect(await again.cancel({ subscriptionId: 1, rating: 4 } as never)).toBe('ERROR_UPDATE');
  expect(await again.cancel({ subscriptionId: 3, rating: 4 } as never)).toBe('SUCCESS');
});
