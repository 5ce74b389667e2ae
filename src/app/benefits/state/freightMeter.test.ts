import { getCurrentFreightmeterProgress, isFreightmeterProgressCompleted } from './freightMeter';

const line = (value: number, qty = 1, id = 'quor') => ({ seller: { id }, price: { value }, qty });

test.each([
  ['counts in cents', [line(10.7, 3), line(17.65)], 50, 100],
  ['stays below until half a per cent is missing', [line(99.49)], 100, 99],
  ['goes beyond the value', [line(100)], 50, 200],
  ['leaves out marketplace sellers', [line(10), line(500, 1, '101')], 50, 20],
  ['needs a value to reach', [line(10)], 0, 0],
])('the meter %s', (_rule, products, basketValue, progress) => {
  expect(getCurrentFreightmeterProgress(products, basketValue)).toBe(progress);
  expect(isFreightmeterProgressCompleted(products, basketValue)).toBe(progress >= 100);
});
