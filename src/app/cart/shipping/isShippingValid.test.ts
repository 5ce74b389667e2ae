import { isShippingValid } from './isShippingValid';

test.each([
  [{ deadline: 1, type: 'Normal', value: 0 }, true],
  [{ deadline: 1, type: 'Normal', value: 0.01 }, false],
  [{ deadline: 2, type: 'Normal', value: 0 }, false],
  [{ deadline: 1, type: 'Expressa', value: 0 }, false],
])('the option %j may be free by the benefit: %p', ({ value, ...option }, isValid) => {
  expect(isShippingValid({ ...option, price: { value, label: '' } })).toBe(isValid);
});
