/*
 * Drives the paging hook without a screen, counting requests to prove that a failed page is asked
 * for again and a running one is not.
 */
import { act, waitFor } from '@testing-library/react-native';
import { backend, renderProgrammeHook, requests } from '../../../testing/programme';
import { useGiftCards } from './useGiftCards';

const offsets = () => requests.filter(({ asked }) => asked.includes('products')).length;

test('gift cards come page by page, each asked for once, and a failed one again', async () => {
  const { result } = await renderProgrammeHook(useGiftCards);
  const load = () => act(() => result.current.getProducts('CT'));
  backend.misbehave({ operation: '/app/v3/zolt/products', kind: 'http', status: 500 });
  await load();
  expect(result.current).toMatchObject({ hasFailed: true, isFirstLoad: false, products: [] });

  // Both calls start before an answer arrives. The second finds the same offset in use and
  // returns, so the count is 2: the failed request and this one.
  await act(() => Promise.all([result.current.getProducts('CT'), result.current.getProducts('CT')]));
  await waitFor(() => expect(result.current.products).toHaveLength(10));
  expect(offsets()).toBe(2);
  // More calls than needed, for up to 60 partners; those made after the total is reached send
  // nothing.
  for (let page = 0; page < 5; page += 1) await load();
  const { products, total } = result.current;
  expect(products).toHaveLength(total ?? 0);
  expect(new Set(products.map(({ id }) => id)).size).toBe(total);
  // One failed request plus one per page: 25 partners would give 1 + 3 = 4.
  expect(offsets()).toBe(1 + Math.ceil((total ?? 0) / 10));
});
