import { verifyProductIsNotPbm } from './verifyProductIsNotPbm';

test.each([
  [{}, true, true],
  [{ pbm: null }, true, true],
  [{ pbm: {} }, true, true],
  [{ pbm: { id: 7 } }, true, false],
  [{ pbm: { id: 7 } }, false, true],
])('%j without a laboratory programme, where it matters %p: %p', (product, matters, expected) => {
  expect(verifyProductIsNotPbm(product, matters)).toBe(expected);
});
