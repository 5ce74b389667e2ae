import { startPackages } from '@zq-bc/ports/testing';
import type { SubscriptionBenefit, SubscriptionItem } from '../../contracts';
import main from '..';

const item: SubscriptionItem = {
  sku: '7',
  quantity: 1,
  period: 2,
  frequency: 30,
  isPbm: false,
  cpfPbm: '',
};
const marina = '52998224725';

function start({ stored = [] as SubscriptionItem[], isOn = true } = {}) {
  const app = startPackages('Calmitov', main);
  const kept = new Map<string, unknown>([['@subscription:cart', stored]]);
  const activatePbm = jest.fn();
  app.getFlag.mockReturnValue({ asBoolean: isOn, asNumber: 0, asString: '' });
  app.container
    .single('CacheStore', () => {
      const set = async (key: string, value: unknown) => void kept.set(key, value);
      return { set, get: async (key: string) => kept.get(key) } as never;
    })
    .single('BenefitsRepository', () => {
      const cards = [{ companyName: 'Aurora' }, { companyName: 'Vida Plena', cardDefault: true }];
      return { getBenefits: async () => ({ cards }) } as never;
    })
    .single('IPBMDiscountController', () => ({ activatePbm }) as never);
  return { ...app, kept, activatePbm, cart: app.container.inject('ISubscriptionPdp') };
}

it('adds to the products of an earlier run, one item for each', async () => {
  const { cart, container, kept } = start({ stored: [item] });
  await cart.add({ ...item, sku: '8' });
  await cart.add({ ...item, period: 4 });
  expect(kept.get('@subscription:cart')).toEqual([
    { ...item, period: 4 },
    { ...item, sku: '8' },
  ]);
  expect(container.inject('ISubscriptionCart').hasItem('8')).toBe(true);
  expect([await cart.deleteItem('9'), await cart.deleteItem('8')]).toEqual([false, true]);
  await expect(cart.updateQuantity('8', 2)).rejects.toThrow('Product with sku 8 not found');
});

it.each<[SubscriptionBenefit, SubscriptionItem[], boolean, string, object]>([
  ['default', [], true, 'onboarding', { isPbm: false, isBenvira: false }],
  ['benvira', [], true, 'onboarding-benvira', { isBenvira: true, activeBenefit: true }],
  ['benvira', [], false, 'onboarding', { isBenvira: false }],
  ['benvira', [item], true, 'customize', { isBenvira: true, activeBenefit: false }],
  ['pbm', [item], true, 'onboarding-pbm', { isPbm: true, activeBenefit: true }],
  ['pbm', [item], false, 'onboarding', { isPbm: false }],
])('with the discount %s, %j in the cart and the switches %s, opens %s', async (...row) => {
  const [benefit, stored, isOn, route, data] = row;
  const { cart, navigate } = start({ stored, isOn });
  const callback = jest.fn();
  await cart.addItemFromPdp('8', benefit, true, 2, undefined, callback);
  const expected = {
    origin: 'PDP',
    callback,
    data: expect.objectContaining({ sku: '8', quantity: 2, ...data }),
  };
  expect(navigate).toHaveBeenCalledWith(`subscription/${route}`, expected);
  expect(callback).not.toHaveBeenCalled();
});

it('opens nothing for a product that is in the cart already, or not there to be edited', async () => {
  const { cart, navigate } = start({ stored: [item] });
  const callback = jest.fn();
  await cart.addItemFromCart('7', 'default', false, 1, undefined, callback);
  cart.editItem('8', callback);
  expect(callback.mock.calls).toEqual([
    [{ ok: false, message: 'Product with sku 7 already exist in the cart' }],
    [{ ok: false, message: 'Product with sku 8 not found' }],
  ]);
  expect(navigate).not.toHaveBeenCalled();
});

it('has the back end subscribe all that the cart holds', async () => {
  const { cart, ask } = start({ stored: [item] });
  ask.mockRejectedValue(new Error('offline'));
  await cart.create('55', marina, '1001', 'a', 'x');
  const order = { orderId: '55', cpf: marina, customerId: '1001', addressId: 'a', walletId: 'x' };
  expect(ask).toHaveBeenCalledWith('SubscriptionRepository.createSubscriptionAndCart', {
    data: { ...order, items: [item] },
  });
});

const held = { ...item, isPbm: true, cpfPbm: marina };

it.each<[string, SubscriptionItem[], object, boolean]>([
  ['a new product without a frequency', [], { frequency: undefined }, false],
  ['a new product', [], {}, true],
  ['a discount without a valid CPF', [], { isPbm: true, cpfPbm: '529' }, false],
  ['the choice that is there already', [item], {}, false],
  ['another week', [item], { period: 3 }, true],
  ['another CPF', [held], { isPbm: true, cpfPbm: '11144477735' }, true],
  ['the same CPF', [held], { isPbm: true, cpfPbm: marina }, false],
])('takes %s: %#', async (_, stored, change, isValid) => {
  const { container, cart } = start({ stored });
  await cart.deleteItem('none');
  const controller = container.inject('ISubscriptionCustomizeController');
  expect(controller.validateSubmit({ ...item, ...change })).toBe(isValid);
});

it('knows the active benefit, the registered CPF and when a laboratory has to be asked', async () => {
  const { container, ask, activatePbm } = start();
  const authorization = { sku: '123', cpf: marina };
  ask.mockResolvedValue({ getPbmAuthorizationsForSubscriptionMonorepo: [authorization] });
  const controller = container.inject('ISubscriptionCustomizeController');
  expect(await controller.getBenefitName()).toBe('Vida Plena');
  expect(await controller.pbmAuthorizationForSubscription(123)).toBe(authorization);
  const activation = { sku: '123', quantity: 1, origin: 'CART' } as const;
  expect(controller.checkCPFforPBMApproval(activation)).toBe(false);
  expect(controller.checkCPFforPBMApproval({ ...activation, cpf: marina })).toBe(true);
  expect(activatePbm).toHaveBeenCalledTimes(1);
});

it.each([
  ['quor', '1p', 'ZQ'],
  ['45', '3p', 'Farma Boa'],
])('reports a product of seller %s as %s', (sellerId, kind, seller) => {
  const { container, logEvent } = start();
  const analytics = {
    name: 'Gel',
    category: 'Pele',
    subCategory: 'Rosto',
    sellerId,
    sellerName: 'Farma Boa',
  };
  const data = { ...item, analytics };
  container.inject('SubscriptionCustomizeAnalytics').send('customizeAddToCart', data);
  const product = { item_id: '7', item_category: 'Pele/Rosto', dimension4: 'Não', dimension16: kind };
  expect(logEvent).toHaveBeenCalledWith('interaction', {
    screenName: expect.any(String),
    items: [expect.objectContaining({ ...product, dimension10: seller, dimension17: seller })],
  });
});
