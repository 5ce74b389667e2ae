import type { SubscriptionItem } from '@zq-bc-subscription/business-impl/contracts';
import { Container } from '~/app/core/container';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, startApp } from '~/testing';
import { HostSubscriptionCart } from './HostSubscriptionCart';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const item: SubscriptionItem = {
  sku: '101002',
  quantity: 1,
  period: 1,
  frequency: 30,
  isPbm: false,
  cpfPbm: '',
};

test('app and package have one subscription cart', async () => {
  await startApp({ customer: marina });
  const [cart, host] = [new HostSubscriptionCart(), Container.get(SubscriptionCartProvider)];
  await cart.save(item);
  expect(host.getItem(item.sku)).toMatchObject({ period: 1, frequency: 30 });
  expect(host.getAddress()?.zipCode).toBeTruthy();
  await host.updateSubscriptionCart({ sku: item.sku, quantity: 2, period: 3, frequency: 60 });
  expect(cart.getItems()).toEqual([{ ...item, quantity: 2, period: 3, frequency: 60 }]);

  backend.misbehave({ operation: 'save-subscription-cart', kind: 'error', times: 2 });
  await expect(cart.save({ ...item, sku: '101101' })).rejects.toThrow();
  await expect(cart.remove(item.sku)).rejects.toThrow();
  expect(cart.getItems()).toHaveLength(1);
});
