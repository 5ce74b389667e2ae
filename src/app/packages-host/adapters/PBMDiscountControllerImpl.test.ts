import { waitFor } from '@testing-library/react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { PbmProvider } from '~/app/laboratory';
import { SubscriptionCartProvider, SubscriptionFlags } from '~/app/subscriptions';
import { PBMDiscountControllerImpl } from './PBMDiscountControllerImpl';

test.each([
  ['what the product’s page adds to the cart', 'PDP', true, 1, 3],
  ['the cart’s units, which that page subscribes', 'PDP', false, 2, 2],
  ['the cart’s units, of which only some come again', 'CART', true, 1, 2],
] as const)('a discount is for %s', async (_, origin, showPdpSubscriptionPrice, quantity, qty) => {
  Container.get(SubscriptionFlags).setState({ showPdpSubscriptionPrice });
  const answer = { status: 'sucesso' };
  const activate = jest.fn(async () => ({ data: { activatePbm: answer } }));
  Container.set(CartProvider, { state: { simpleProductList: [{ sku: 7, qty: 2 }] } } as never);
  Container.set(SubscriptionCartProvider, { handleActivatePbmDiscount() {} } as never);
  Container.set(PbmProvider, { handleActivatePbmDiscount() {}, activate } as never);
  const subscriber = { onLoad: jest.fn(), onSuccess: jest.fn(), onError: jest.fn() };
  const controller = new PBMDiscountControllerImpl();
  controller.subscribe(subscriber);
  const activation = { sku: '7', cpf: '529.982.247-25', quantity, origin };
  controller.activatePbm(activation);
  const units = { sku: 7, skuString: '7', cpf: '52998224725', qty };
  expect(activate).toHaveBeenCalledWith(units, 'SubscriptionCustomize');
  await waitFor(() => expect(subscriber.onSuccess).toHaveBeenCalledTimes(1));

  answer.status = 'cadastro';
  controller.activatePbm(activation);
  const refusal = expect.stringContaining('Desconto não aplicado');
  await waitFor(() => expect(subscriber.onError).toHaveBeenCalledWith(refusal));
  expect(subscriber.onSuccess).toHaveBeenCalledTimes(1);
});
