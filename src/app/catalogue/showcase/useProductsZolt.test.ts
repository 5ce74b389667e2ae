import { renderHook, waitFor } from '@testing-library/react-native';
import { backend, startApp } from '~/testing';
import { useProductsZolt } from './useProductsZolt';

const asked = () =>
  backend.operations
    .filter(({ name }) => name === 'GetZoltTagProduct')
    .map(({ variables }) => (variables as { skus: string[] }).skus.length);

test('asks only about the products that a further page brings, and about those of one that failed', async () => {
  await startApp();
  const page = (number: number) => Array.from({ length: 100 }, (_, index) => number * 100 + index);
  const first = page(1);
  const { result, rerender } = await renderHook(useProductsZolt, { initialProps: first });
  await waitFor(() => expect(result.current).not.toHaveLength(0));
  const earning = result.current;

  backend.misbehave({ operation: 'get-zolt-tag-product', kind: 'error' });
  await rerender([...first, ...page(2)]);
  await waitFor(() => expect(asked()).toEqual([100, 100]));
  expect(result.current).toEqual(earning);

  await rerender([...first, ...page(2), ...page(3)]);
  await waitFor(() => expect(result.current.some(sku => sku >= 300)).toBe(true));
  expect(asked()).toEqual([100, 100, 200]);
  expect(result.current.slice(0, earning.length)).toEqual(earning);
  expect(result.current.some(sku => sku >= 200 && sku < 300)).toBe(true);
});
