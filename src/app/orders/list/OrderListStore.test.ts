import { waitFor } from '@testing-library/react-native';
import { backend, startApp } from '~/testing';
import { OrderListStore } from './OrderListStore';

test('a later page that fails can be asked for again, and a fresh look keeps them all', async () => {
  await startApp({ customer: { username: 'marina@exemplo.com', password: 'marina123' } });
  const store = new OrderListStore();
  await store.refresh();
  const [placed] = backend.state.orders;
  if (!placed) throw new Error('She has no order');
  backend.state.orders = Array.from({ length: 45 }, (_, index) => ({
    ...placed,
    order: { ...placed.order, id: index, idString: String(index) },
  }));

  async function countAfter(act: () => unknown): Promise<number | undefined> {
    act();
    await waitFor(() => expect(store.state.isLoading).toBe(false));
    return store.state.orders?.length;
  }
  expect(await countAfter(store.refresh)).toBe(20);
  expect(await countAfter(store.loadMore)).toBe(40);
  backend.misbehave({ operation: 'ListOrder', kind: 'error' });
  expect(await countAfter(store.loadMore)).toBe(40);
  expect(store.state.error).toBeDefined();
  expect(await countAfter(store.retry)).toBe(45);
  expect(await countAfter(store.refresh)).toBe(45);
});
